// The picture that both sides draw: three blanks with 200 instanced boxes each, which rotate together like a finished
// tool. 50 spark emitters exist but emit nothing. In scene units, y up.

export const WIDTH = 750;
export const HEIGHT = 1624;
export const BACKGROUND = "#c8e3ff";
/** The engine may take this many times as long. */
export const LIMIT = 1.3;

/** The camera looks along +z. */
export const CAMERA = { at: [0, 1.15, -9.5], fov: 29 } as const;
/** A white directional light that points to the origin, without shadows. */
export const LIGHT = { at: [2.8, 6, -5.4], intensity: 2.5 } as const;
/** A standard lit material, used for everything. */
export const WOOD = { color: "#e6b070", roughness: 0.6 } as const;

export const BLANKS = 3;
export const SLICES = 200;
export const EMITTERS = 50;

/** Each blank is one instanced mesh of unit boxes. */
export const blankZ = (blank: number) => (blank - 1) * 0.4;
export const sliceSize = (slice: number) => [2 / SLICES, 0.3 + 0.15 * Math.sin(slice / 15), 0.3] as const;
export const sliceMiddle = (slice: number) => [1 - (2 * slice) / SLICES, 1 + sliceSize(slice)[1] / 2, 0] as const;
export const emitterX = (emitter: number) => emitter / 25 - 1;

/** Rotation of the group with the blanks about y, in degrees. */
export const turn = (frame: number) => -frame;
