// The picture that both sides draw: a finger scrapes a window into a stone's mask. A soft brush is stamped into a
// render texture, masked by the stone's shape. The texture is displayed, and read back ten times a second. One frame of
// this benchmark is a tenth of a second of play, so that each frame has one readback.

export const WIDTH = 750;
export const HEIGHT = 1334;
export const BACKGROUND = "#3a1b12";
/** The engine may take this many times as long. */
export const LIMIT = 1.5;

/** In each tick: move the finger, stamp, draw the screen. After the last one, read the texture back. */
export const TICKS_PER_FRAME = 6;
/** The texture is cleared before every frame whose number is a multiple of this. */
export const FRAMES_PER_STONE = 60;

/** Size of the square texture in pixels. It is shown in the middle of the screen, scaled by `SCALE`. */
export const SIDE = 360;
export const SCALE = 1.8;

/** The brush is a white disc of 128 pixels with alpha (1 - distance / radius) ^ 1.6. */
export const BRUSH = { radius: 15, alpha: 0.5 } as const;
/** Maximum distance between two stamps. They are spaced evenly, and the last one is at the new position. */
export const SPACING = 0.4 * BRUSH.radius;

/** White where painting is allowed, transparent elsewhere. */
export function paintShape(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement("canvas"), { width: SIDE, height: SIDE });
  const pen = canvas.getContext("2d")!;
  pen.fillStyle = "#fff";
  pen.ellipse(SIDE / 2, SIDE / 2, 0.46 * SIDE, 0.4 * SIDE, 0, 0, 2 * Math.PI);
  pen.fill();
  return canvas;
}

/** In pixels from the texture's middle, y up. Ticks are numbered continuously over all frames. */
export const finger = (tick: number) => ({ x: 150 * Math.sin(tick / 9), y: 120 * Math.sin(tick / 70) });
