/**
 * How a look is combined with what is behind it. "add" adds the colours, "erase" reduces the alpha of a render texture.
 */
export type Blend = "normal" | "add" | "multiply" | "screen" | "erase";
