/*
 * Shuffles a list of one and expects an equal list back.
 */
import { expect, test } from "vitest";
import { Utils } from "../../core/Utils";

test("x", () => expect(Utils.shuffle([1])).toEqual([1]));
