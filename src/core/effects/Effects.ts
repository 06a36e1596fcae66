import { Utils } from "../Utils";

/** Motions that may go on for ever. */
export const Effects = { floatUpdown: Utils.floatUpdown, rotate: Utils.rotate };
