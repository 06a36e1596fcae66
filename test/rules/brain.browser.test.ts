import { holdRules } from "./rules";

await holdRules("nl");
