export { Color } from "./color";
export { Mat4 } from "./mat4";
export { clamp, lerp, toDegrees, toRadians } from "./numbers";
export { Quat } from "./quat";
export { Rect, type Size } from "./rect";
export { type Point, Vec2 } from "./vec2";
export { type Point3, Vec3 } from "./vec3";
