/*
 * Exports what `voicesOf` makes for the chat as its sounds.
 */
import { voicesOf } from "../sound/voices";

export default voicesOf("chat");
