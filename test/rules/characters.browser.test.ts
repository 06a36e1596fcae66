import { holdRules } from "./rules";

await holdRules("sz");
