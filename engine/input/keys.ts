import { Emitter } from "../events";

/** Keys pressed anywhere on the page, by their `code`: "Space", "KeyA". */
export const keys = new Emitter<{ down: [code: string] }>();
