import { clipped, fill, group, type Ink, type Markup, type Paint, rimmed } from "#art/kit";
import { INK, lit, shade } from "./colours";

/**
 * A shape in two layers: `ink` is the outline, `body` the colour. `join` draws the outlines of all parts first and then
 * their
 * bodies, so that there are no lines at the joints.
 */
export interface Drawn {
  ink: string;
  body: string;
}

export interface FormOptions {
  /** Offset between the tones for light and shade. Large shapes need more. */
  by?: readonly [x: number, y: number];
  /** Width of the outline; 0 for none. */
  w?: number;
  ink?: string;
  /** Strength of the shade at the lower right and of the bright edge at the upper left. */
  sh?: number;
  rim?: number;
  /** Drawn on the body, and clipped to it. */
  inside?: Markup;
}

/**
 * Draws an outline in three tones. A copy that is shifted towards the light leaves the shade at the lower right, and
 * one
 * that is shifted away from it leaves a bright edge at the upper left. With a gradient there is no bright edge.
 */
export function form(outline: string, colour: Ink, options: FormOptions = {}): Drawn {
  const { by = [-7, -8], w = 5, ink = INK, sh = 0.26, rim = 0.42, inside } = options;
  const flat = typeof colour === "string" && colour.startsWith("#") ? colour : undefined;
  const moved = (share: number) => ({
    transform: `translate(${+(by[0] * share).toFixed(1)} ${+(by[1] * share).toFixed(1)})`,
  });
  const toLight = moved(1);
  const lights =
    flat && rim && sh
      ? group(toLight, clipped(outline, fill(outline, lit(flat, rim)), fill(outline, flat, moved(-1.55))))
      : fill(outline, colour, toLight);
  return {
    ink: w ? rimmed(outline, ink, ink, w * 2) : "",
    body: clipped(outline, fill(outline, flat ? shade(flat, sh) : colour), lights, inside),
  };
}

export const NOTHING: Drawn = { ink: "", body: "" };

export const join = (...parts: readonly Drawn[]): Drawn => ({
  ink: parts.map(({ ink }) => ink).join(""),
  body: parts.map(({ body }) => body).join(""),
});

export const draw = (...parts: readonly Drawn[]) => parts.map(({ ink, body }) => ink + body).join("");

/** Moves a drawing to x, y, rotated clockwise in degrees, and scaled. */
export function at(x: number, y: number, body: Markup, turn = 0, scale = 1, scaleY = scale): string {
  const steps = [
    `translate(${x} ${y})`,
    turn && `rotate(${turn})`,
    (scale !== 1 || scaleY !== 1) && `scale(${scale} ${scaleY})`,
  ];
  return group({ transform: steps.filter(Boolean).join(" ") }, body);
}

export const put = (x: number, y: number, turn: number, { ink, body }: Drawn, scale = 1, scaleY = scale): Drawn => ({
  ink: at(x, y, ink, turn, scale, scaleY),
  body: at(x, y, body, turn, scale, scaleY),
});

/** A line with round ends, in the outline's colour by default. */
export const line = (outline: string, colour: Ink = INK, width = 4, paint: Paint = {}) =>
  fill(outline, "none", {
    stroke: colour,
    strokeWidth: width,
    strokeLinecap: "round",
    strokeLinejoin: "round",
    ...paint,
  });
