// What both sides draw: a finger scrapes a window into a stone's mask. A soft brush is stamped into a render texture,
// cut to the stone's shape; that texture is shown, and read back whole ten times a second.
// A frame of this bench is a tenth of a second of play, so that every frame has its one reading.

export const WIDTH = 750;
export const HEIGHT = 1334;
export const BACKGROUND = "#3a1b12";
/** The engine may take this many times as long. */
export const LIMIT = 1.5;

/** In each: move the finger, stamp, draw the screen. After the last, read the texture back. */
export const TICKS_PER_FRAME = 6;
/** The texture is cleared before every frame whose number is a multiple of this. */
export const FRAMES_PER_STONE = 60;

/** Of the square texture, in pixels. It is shown in the middle of the screen, at `SCALE`. */
export const SIDE = 360;
export const SCALE = 1.8;

/** The brush is a white disc of 128 pixels, whose alpha falls as (1 - distance / radius) ^ 1.6. */
export const BRUSH = { radius: 15, alpha: 0.5 } as const;
/** From the last place to the new one, stamps stand evenly and at most this far apart; the last is on the new place. */
export const SPACING = 0.4 * BRUSH.radius;

/** White where paint may land, clear elsewhere. */
export function paintShape(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement("canvas"), { width: SIDE, height: SIDE });
  const pen = canvas.getContext("2d")!;
  pen.fillStyle = "#fff";
  pen.ellipse(SIDE / 2, SIDE / 2, 0.46 * SIDE, 0.4 * SIDE, 0, 0, 2 * Math.PI);
  pen.fill();
  return canvas;
}

/** In pixels from the texture's middle, y up. Ticks count on from frame to frame. */
export const finger = (tick: number) => ({ x: 150 * Math.sin(tick / 9), y: 120 * Math.sin(tick / 70) });
