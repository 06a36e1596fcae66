import { holdRules } from "./rules";

await holdRules("zm");
