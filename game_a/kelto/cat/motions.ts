/** Rotation in degrees clockwise, offsets in units of the drawing, or scales as fractions of the size. */
export type Way = "turn" | "right" | "down" | "wide" | "tall";

/** Keyframe values by joint: evenly spaced in time, smoothly interpolated, and added to the rest pose. */
export interface Motion {
  seconds: number;
  joints: Record<string, Partial<Record<Way, number[]>>>;
}

const held = (value: number) => [0, value, value, 0];

const lids = (upper: [number, number], lower: [number, number]) => ({
  lidL: { down: held(upper[0]) },
  lidR: { down: held(upper[1]) },
  lowL: { down: held(lower[0]) },
  lowR: { down: held(lower[1]) },
});

export const BREATH: Motion = {
  seconds: 4,
  joints: {
    body: { tall: [0, 0.014, 0] },
    head: { turn: [0, -0.6, 0] },
    restingArm: { down: [0, -4, 0] },
    arm: { turn: [0, -1.5, 0] },
    tail: { turn: [0, 3, 0, -2, 0] },
    pendant: { turn: [0, 2, 0, -2, 0] },
  },
};

export const BLINK: Motion = { seconds: 0.28, joints: lids([92, 102], [-16, -38]) };

export const WAVE: Motion = {
  seconds: 1.8,
  joints: {
    arm: { turn: [0, -7, 3, -7, 3, 0] },
    paw: { turn: [0, -18, 22, -18, 22, 0] },
    head: { turn: [0, -3, 2, -3, 2, 0] },
    jaw: { tall: [0, 1, 1, 1, 1, 0] },
    pendant: { turn: [0, 5, -5, 5, -4, 0] },
  },
};

export const GLANCE: Motion = {
  seconds: 2.4,
  joints: {
    pupilL: { right: [0, -24, -24, 18, 18, 0] },
    pupilR: { right: [0, -26, -26, 22, 22, 0] },
    head: { turn: [0, -2, -2, 3, 3, 0] },
    browL: { down: [0, 6, 6, -8, -8, 0] },
  },
};

export const FLICK: Motion = {
  seconds: 0.8,
  joints: { tail: { turn: [0, 9, -4, 5, 0] }, earR: { turn: [0, 0, 12, 0, 0] } },
};

/** Looks down at the stone under his paw. */
export const PEEK: Motion = {
  seconds: 1.5,
  joints: {
    pupilL: { right: held(-24), down: held(20) },
    pupilR: { right: held(-32), down: held(28) },
    head: { turn: held(-5), down: held(8) },
    restingArm: { turn: [0, 0, 3, 0, 3, 0, 0] },
  },
};

export const SURPRISE: Motion = {
  seconds: 1.2,
  joints: {
    lidL: { down: held(-24), tall: held(-0.5) },
    lidR: { down: held(-30), tall: held(-0.5) },
    lowL: { down: held(16) },
    pupilL: { wide: held(-0.25), tall: held(-0.25) },
    pupilR: { wide: held(-0.25), tall: held(-0.25) },
    browL: { down: [0, -26, -22, 0] },
    browR: { down: [0, -14, -12, 0] },
    cap: { down: [0, -40, 0, 0], turn: [0, -9, 3, 0] },
    jaw: { wide: held(-0.4), tall: [0, 0.8, 0.7, 0] },
    body: { tall: [0, 0.03, 0.02, 0] },
    tail: { turn: [0, 7, 5, 0] },
  },
};

export const DELIGHT: Motion = {
  seconds: 1.6,
  joints: {
    // The lower lids rise above the upper ones and hide their lashes, so only two arcs remain visible.
    ...lids([66, 74], [-84, -116]),
    jaw: { tall: held(1.1) },
    head: { turn: held(-5), down: [0, 8, 4, 0] },
    browL: { down: held(-12) },
    earL: { turn: held(-10) },
    earR: { turn: held(10) },
  },
};
