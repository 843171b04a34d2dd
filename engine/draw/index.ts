import "./passes";

export type { Blend } from "./blend";
export { ALL_LAYERS, Camera } from "./camera";
export { Canvas } from "./canvas";
export { Grey } from "./grey";
export { GuestLook } from "./guest-look";
export { Look } from "./look";
export { Mask, type MaskShape } from "./mask";
export { type ScreenOptions, screen } from "./screen";
export { ShaderLook } from "./shader/shader-look";
export { ShaderProgram, type Uniforms } from "./shader/shader-program";
export type { Fill } from "./sprite/fill";
export { type Sizing, Sprite } from "./sprite/sprite";
export { Frame, type FrameOptions } from "./textures/frame";
export { PICTURE, SHEET } from "./textures/picture";
export { reverseRows } from "./textures/read-back";
export { RenderTexture } from "./textures/render-texture";
export { Texture, type TextureImage, type TextureOptions } from "./textures/texture";
