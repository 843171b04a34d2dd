import { Emitter } from "../events";

/** Emits the `code` of each pressed key, like "Space" or "KeyA". */
export const keys = new Emitter<{ down: [code: string] }>();
