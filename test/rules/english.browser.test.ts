import { holdRules } from "./rules";

await holdRules("en");
