import { holdRules } from "./rules";

await holdRules("sx");
