import { box, clipped, fill, linear, oval, radial, relief, ring, stroke } from "#art/kit";
import { brass, drawing, shade } from "./materials";
import { paper } from "./paper";
import { wood } from "./wood";

/** Gold is for the main action, red for risky ones, wood for going back. */
export const FINISHES = {
  gold: { face: "#f3c766 #dd9c38 #b8741f", side: "#6d3a0e", shine: "#fff2c2" },
  red: { face: "#c9472f #a52d1b #7c1a10", side: "#3f0c06", shine: "#ffb493" },
  wood: { face: "#94633b #754a2a #543319", side: "#2a150a", shine: "#e9c08f" },
  off: { face: "#8f8272 #7a6c5c #665948", side: "#3d3328", shine: "#cbbfae" },
};
export type Finish = keyof typeof FINISHES;

/** How far the face and its text move down when pressed. */
const SINK = 7;
const CORNER = 34;

/** A thick button face in a brass frame. */
export function button(width: number, height: number, finish: Finish, pressed: boolean): string {
  const { face, side, shine } = FINISHES[finish];
  const down = pressed ? SINK : 0;
  const faceAt = (y: number) => box(8, y, width - 16, height - 24, CORNER);
  return drawing(
    width,
    height,
    shade(box(8, 18, width - 16, height - 28, CORNER), 4, [0, pressed ? 3 : 8], 0.7),
    fill(box(3, 5 + down, width - 6, height - 10 - down, CORNER + 5), "#1c0b04"),
    fill(box(5, 7 + down, width - 10, height - 14 - down, CORNER + 3), linear("#fbe3a6 #b47d31 #7b4b17")),
    fill(faceAt(14), side),
    relief(faceAt(6 + down), linear(face), { bevel: 4, height: 5, shine: 0.5, sharpness: 40 }),
    fill(box(17, 11 + down, width - 34, 36, 18), linear(`${shine}@0@.32 ${shine}@1@.02`)),
  );
}

/** A round button of dark wood with a brass ring. A sign or an icon is drawn above it. */
export function knob(size: number): string {
  const half = size / 2;
  const inner = half - 13;
  return drawing(
    size,
    size,
    shade(oval(half, half, half - 7), 3.4, [1, 7], 0.8),
    fill(oval(half, half, half - 8), radial("#6d4428 #472815@.7 #2a150a", [0.42, 0.36, 0.62])),
    brass(ring(half, half, half - 4, inner), { bevel: 2 }),
    stroke(oval(half, half, inner), "#1a0a03", 2.4, { opacity: 0.65 }),
  );
}

/** A tab at the lower edge of the page. The selected one is of paper, the others of wood. */
export function tab(width: number, height: number, chosen: boolean): string {
  const inset = (by: number, corner: number) => box(by, by, width - 2 * by, height + corner, corner);
  const face = inset(10, 20);
  const tint = chosen ? "#fff@0@.4 #ffe7b0@.4@.1 #a8661c@1@.42" : "#8a5632@0@.6 #5a331b@.5@.5 #2c1509@1@.7";
  return drawing(
    width,
    height,
    clipped(
      box(-20, -20, width + 40, height + 20),
      shade(inset(6, 24), 6, [0, 0], 0.6),
      fill(inset(6, 24), linear("#ffe7ad #b47d31 #6d4212")),
      chosen ? paper(face, 5) : clipped(face, wood(10, 10, width - 20, height, { seed: 5, ring: 9 })),
      fill(face, linear(tint)),
    ),
  );
}
