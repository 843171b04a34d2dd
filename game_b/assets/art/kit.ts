/** The basic functions for all drawings of this game. Outlines, gradients etc. are in "#art/kit". */
export { INK, lit, mix, shade } from "./colours";
export { at, type Drawn, draw, type FormOptions, form, join, line, NOTHING, put } from "./form";
export { cast, glint, glow, rays, soft } from "./glow";
export { type IconOptions, icon, ringed } from "./icon";
export { bend, type Corners, flow } from "./outlines";
