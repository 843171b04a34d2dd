import { box, fill, group, linear, moved, oval, stroke } from "#art/kit";
import { blueShadow, drawing, TONES, type Tone } from "./palette";

export interface TileForm {
  width: number;
  height: number;
  corner: number;
  /** Height of the visible lower edge. When pressed, the face moves down by this minus 3. */
  lip: number;
  shiny?: boolean;
}

/** The common look of buttons, cells and panels: shadow, lower edge, face, bright border and one curved highlight. */
export function tile(form: TileForm, tone: Tone, pressed = false): string {
  const { width, height, corner, lip, shiny } = form;
  const colours = TONES[tone];
  const drop = pressed ? lip - 3 : 0;
  const face = height - lip;
  const rim = linear(`${colours.rim} ${colours.rim}@.6@.35 ${colours.rim}@1@.1`);
  return drawing(
    width,
    height,
    blueShadow(box(4, drop, width - 8, height - 2 - drop, corner), pressed ? 3 : 7, pressed ? 5 : 11),
    fill(box(0, drop, width, height - drop, corner), colours.lip),
    moved(
      0,
      drop,
      fill(box(0, 0, width, face, corner), linear(`${colours.top} ${colours.middle} ${colours.low}`)),
      stroke(box(2, 2, width - 4, face - 4, corner - 2), rim, 4),
      shiny && tone !== "off" && tone !== "white" && glint(corner, face),
    ),
  );
}

function glint(corner: number, face: number): string {
  const bend = `M${corner * 0.42} ${corner * 0.78}Q${corner * 0.5} 12 ${corner + 4} 11H${corner + face * 0.55}`;
  const spot = oval(corner + face * 0.72, 11, face * 0.036);
  return group({ opacity: 0.9 }, stroke(bend, "#fff", face * 0.065), fill(spot, "#fff"));
}

/** Nine-slice borders that keep corners, lower edge and highlight from being stretched. */
export function slicesOf({ height, corner, lip, shiny }: TileForm): [number, number, number, number] {
  const left = shiny ? Math.ceil(corner + (height - lip) * 0.78) : corner;
  return [left, corner, corner, corner + lip];
}
