/*
 * Draws three cheering passers-by as one piece of markup. The list gives each one's place and
 * colours, `fan` draws a figure around its own shoulders, and `fans` moves it to its place.
 */
import { fill, type Markup, oval } from "#art/kit";
import { at, draw, form, INK, line, shade } from "../art/kit";

/**
 * `x` and `y` place the shoulders within the whole picture, not the head or the feet.
 */
interface Fan {
  x: number;
  y: number;
  coat: string;
  hair: string;
  skin: string;
  /** Some have long hair. */
  isLong?: boolean;
}

/**
 * Later figures cover earlier ones, so the one standing furthest in front, with y 178, comes last.
 * Its legs end at 178 + 132 = 310, just inside the height of 320.
 */
const FANS: Fan[] = [
  { x: 58, y: 150, coat: "#5f8f6a", hair: "#6b4a3a", skin: "#f3c39a" },
  { x: 210, y: 156, coat: "#5b7fb0", hair: "#3f3a4f", skin: "#d99f78", isLong: true },
  { x: 132, y: 178, coat: "#c9637a", hair: "#8a5a3a", skin: "#ffd3ac" },
];

/** A passer-by with raised arms. The drawing starts at the shoulders, which are at 0, 0. */
const fan = ({ coat, hair, skin, isLong }: Fan): Markup => [
  draw(form("M-46,8L-74,-74L-52,-82L-20,-6ZM46,8L74,-74L52,-82L20,-6Z", coat, { by: [-4, -5] })),
  draw(form(oval(-66, -88, 16, 16) + oval(66, -88, 16, 16), skin, { by: [-3, -4] })),
  isLong ? draw(form("M-40,-70Q-46,0 -34,20H34Q46,0 40,-70Z", hair)) : "",
  draw(form("M-34,60L-32,132H-4L0,80L4,132H32L34,60Z", "#4f4560", { by: [-3, -4] })),
  draw(
    form("M-46,84L-46,12Q-44,-8 -18,-8H18Q44,-8 46,12L46,84Z", coat, {
      inside: line("M0,-8V90", shade(coat, 0.25), 4),
    }),
  ),
  draw(form(oval(0, -48, 36, 38), skin, { by: [-4, -5] })),
  draw(form("M-40,-46Q-42,-94 0,-94Q42,-94 40,-46Q24,-66 0,-66Q-24,-66 -40,-46Z", hair, { by: [-4, -5] })),
  fill(oval(-13, -46, 4.5, 6) + oval(13, -46, 4.5, 6), INK),
  fill("M-14,-34Q0,-38 14,-34Q12,-14 0,-14Q-12,-14 -14,-34Z", "#8f2f42"),
];

/** Cheering passers-by, 270 x 320. */
export const fans = (): Markup => FANS.map((one) => at(one.x, one.y, fan(one)));
