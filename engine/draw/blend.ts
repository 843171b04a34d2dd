/** How a look meets what lies under it. "add" is source alpha + one; "erase" takes alpha out of a render texture. */
export type Blend = "normal" | "add" | "multiply" | "screen" | "erase";
