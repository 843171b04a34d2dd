export { blob, curve, stalk, symmetric, tufted, walk } from "./curves";
export { emoji } from "./emoji";
export { blur, filter, lamp, type Relief, relief, type Shadow, shadow } from "./filters";
export { linear, radial, stopsOf } from "./gradients";
export { type Dice, dice, layered, type Noise, noise, smoothstep, softMin } from "./noise";
export { around, box, mirrored, oval, polygon, polyline, ring, type Spot, starSpots, turned } from "./outlines";
export { rasterise } from "./rasterise";
export { clipped, fill, group, moved, rimmed, scaled, stroke } from "./shapes";
export { type Definition, define, type Ink, type Markup, overhung, type Paint, svg } from "./svg";
