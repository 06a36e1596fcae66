import { holdRules } from "./rules";

await holdRules("py");
