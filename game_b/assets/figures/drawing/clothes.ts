/*
 * Describes how each garment covers a person's trunk and arms, as colours and art computed from a
 * set of cloth colours. A garment's function paints `inside` from the skin and shirt outwards, so
 * the order of its parts decides what covers what. Collars and hoods go to `over`, because they
 * have outlines of their own and may extend past the trunk. Small helpers provide the repeated
 * details: mirrored fronts, necklines, buttons, belts, patches and flowers.
 */
import { box } from "#art/kit";
import { at, both, type Drawn, disc, dot, fill, form, INK, line, lit, shade, skinShade } from "./paint";
import type { SkirtName } from "./skirts";

/** The hip is at 0, 0, the neck at y -256. `inside` is clipped to the body. */
export interface Wear {
  /**
   * Whatever `inside` leaves uncovered shows this colour. It is the shirt for garments worn open,
   * such as the jacket and the vest.
   */
  base: string;
  sleeve: string;
  /**
   * Each garment below sets either this or `bare`, never both.
   */
  cuff?: string;
  /** The part of the arm that isn't covered. */
  bare?: "fore" | "all";
  /** Draws an outline between the sleeve and the trunk, for sleeves of a different material. */
  seam?: boolean;
  /**
   * Parts are joined as text, and later ones are painted over earlier ones.
   */
  inside: string;
  over?: Drawn[];
  skirt?: SkirtName;
  /**
   * Only the apron needs this, since its `base` is the shirt. The other garments with a skirt have
   * their own colour as `base`.
   */
  skirtColour?: string;
}
/**
 * The colours that a garment may draw on. Each function takes just those it needs; `pants` is read
 * by the singlet alone.
 */
export interface Cloth {
  colour: string;
  skin: string;
  shirt: string;
  trim: string;
  pants: string;
}

/**
 * Draws the art a second time, mirrored at x 0, so `make` describes the side with positive x. It
 * joins text for `inside`; `both` does the like for the outlined shapes in `over`.
 */
const halves = (make: () => string) => [-1, 1].map((side) => at(0, 0, make(), 0, side, 1)).join("");
/**
 * Turns around its centre at x, y. The stitches of length 8 straddle the upper and lower edges:
 * with a height of 32, the lower ones go from y 12 to 20 across the edge at 16.
 */
export const patch = (x: number, y: number, w: number, h: number, turn: number, c: string) =>
  at(
    x,
    y,
    fill(box(-w / 2, -h / 2, w, h, 5), c, { stroke: shade(c, 0.5), strokeWidth: 3 }) +
      line(
        [-1, 1].map((e) => [-0.35, -0.12, 0.12, 0.35].map((k) => `M${w * k},${(e * h) / 2 - 4}v8`).join("")).join(""),
        "#fff3d6",
        3,
      ),
    turn,
  );
/**
 * `y` is the lowest point of the opening. A curve reaches halfway to its control point, hence the
 * doubling: for -222 the control point is -182, and (-262 - 182) / 2 = -222. The shadow under the
 * chin uses 244 and ends 9 higher, so a strip of lit skin remains.
 */
const neckhole = (skin: string, w = 34, y = -222) =>
  fill(`M${-w},-262Q0,${y * 2 + 262} ${w},-262Z`, skin) +
  fill(`M${-w},-262Q0,${y * 2 + 244} ${w},-262Z`, skinShade(skin));
const button = (x: number, y: number) => dot(x, y, 7, "#f3b63f", { stroke: INK, strokeWidth: 3 });
/**
 * Far wider than the trunk, to reach both sides. The buckle is 24 high on a band of 18, so it
 * sticks out by 3 above and below.
 */
const belt = (c: string, y = -14) =>
  fill(`M-170,${y}H170V${y + 18}H-170Z`, c) +
  fill(box(-12, y - 3, 24, 24, 4), "#f3b63f", { stroke: INK, strokeWidth: 3 });
/**
 * Every petal is drawn straight above 0, 0 and then rotated around that point, so the move to x, y
 * must come last. With r 6, petals sit 8.1 from the centre and the white middle has radius 4.5.
 */
export const blossom = (x: number, y: number, c: string, r = 6) =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => dot(0, -r * 1.35, r, c, { transform: `rotate(${turn})` })).join("") +
      dot(0, 0, r * 0.75, "#fff"),
  );

export const WEAR = {
  // The star belongs to the shirt and is painted before the fronts, which may cover it. The patch
  // comes last and stands outside `halves`, so it appears on one side only.
  jacket: ({ colour: c, skin, shirt }) => ({
    base: shirt,
    sleeve: c,
    cuff: shade(c, 0.35),
    inside:
      neckhole(skin, 30, -226) +
      line("M-30,-254Q0,-190 30,-254", shade(shirt, 0.25), 5) +
      fill("M-8,-146l9,-18 9,18 20,2 -15,13 5,20 -19,-10 -18,10 4,-20 -15,-13Z", "#f2a33c") +
      halves(
        () =>
          fill("M170,-270H40C30,-220 34,-120 44,30H170Z", c) +
          fill("M34,-262C20,-200 22,-100 34,30H46C36,-100 34,-200 46,-262Z", shade(c, 0.42)) +
          line("M48,-250C40,-180 42,-80 50,14", shade(c, 0.2), 3, { strokeDasharray: "8 7" }),
      ) +
      fill("M-170,-6H-38V30H-170ZM170,-6H38V30H170Z", shade(c, 0.35)) +
      patch(-62, -110, 34, 32, -8, "#e58b3a"),
    over: [
      both(() =>
        form("M22,-262C50,-268 66,-250 70,-232L44,-204C36,-226 26,-240 14,-246Z", lit(c, 0.18), {
          sh: 0.3,
          by: [-3, -5],
          inside: line("M28,-254Q52,-248 58,-228", shade(c, 0.2), 3, { strokeDasharray: "7 6" }),
        }),
      ),
    ],
  }),
  // The chain is painted before the fronts, so that the lapels can cover its ends. The buttons and
  // the closing line aren't mirrored, since one front lies over the other.
  blazer: ({ colour: c, skin, shirt, trim }) => ({
    base: shirt,
    sleeve: c,
    cuff: trim,
    inside:
      fill("M-40,-266C-34,-216 -16,-200 0,-198C16,-200 34,-216 40,-266Z", skin) +
      fill("M-32,-266Q0,-224 32,-266Z", skinShade(skin)) +
      line("M-34,-238Q0,-198 34,-238", "#ffc93c", 4) +
      dot(0, -212, 7, "#4fd0c0", { stroke: INK, strokeWidth: 3 }) +
      halves(
        () =>
          fill("M170,-270H42C38,-214 24,-150 2,-96C2,-50 8,0 20,40H170Z", c) +
          fill("M42,-266C38,-214 24,-150 2,-96L38,-134L34,-160L58,-162Q64,-214 62,-266Z", lit(c, 0.5), {
            stroke: trim,
            strokeWidth: 4.5,
            strokeLinejoin: "round",
          }),
      ) +
      line("M2,-94Q0,-40 14,30", shade(c, 0.4), 4) +
      button(14, -70) +
      button(16, -38) +
      line("M40,-36L70,-42M-40,-36L-70,-42", trim, 6),
  }),
  tee: ({ colour: c, skin }) => ({
    base: c,
    sleeve: c,
    bare: "fore",
    inside:
      neckhole(skin) +
      line("M-34,-254Q0,-186 34,-254", shade(c, 0.35), 6) +
      fill("M-180,-150H180V-118H-180Z", lit(c, 0.6)),
  }),
  // The cords start at y -212, above the hood's lowest edge at -184, and so seem to come out from
  // under it.
  hoodie: ({ colour: c, skin }) => ({
    base: c,
    sleeve: c,
    cuff: shade(c, 0.3),
    inside:
      neckhole(skin, 28, -232) +
      line("M-12,-212V-160M14,-212V-166", "#fff3d6", 5) +
      fill("M-46,-70H46L60,-14H-60Z", shade(c, 0.22)) +
      fill("M-180,-2H180V30H-180Z", shade(c, 0.35)),
    over: [
      form(
        "M-30,-262C-84,-262 -80,-214 -40,-206L0,-184L40,-206C82,-214 84,-262 30,-262C40,-232 14,-214 0,-210C-14,-214 -40,-232 -30,-262Z",
        lit(c, 0.15),
        { by: [-4, -5] },
      ),
    ],
  }),
  // The shirt is the base and `colour` is the apron itself. The waistband comes after the bib and
  // hides the seam at y -90, where it widens.
  apron: ({ colour: c, skin, shirt }) => ({
    base: shirt,
    sleeve: shirt,
    bare: "fore",
    skirt: "apron",
    skirtColour: c,
    inside:
      neckhole(skin, 32, -224) +
      line("M-44,-256L-40,-170M44,-256L40,-170", c, 12) +
      fill("M-50,-176H50L72,-90H190V40H-190V-90H-72Z", c) +
      fill("M-190,-96H190V-78H-190Z", shade(c, 0.3)) +
      fill("M-34,-62H34V-22Q0,-10 -34,-22Z", shade(c, 0.22)) +
      line("M-34,-60H34", lit(c, 0.5), 5),
  }),
  // The tie is painted first and the fronts close over it: at y -84 they are 6 apart, which hides
  // its lower end.
  suit: ({ colour: c, skin, trim }) => ({
    base: "#ffffff",
    sleeve: c,
    cuff: "#ffffff",
    inside:
      neckhole(skin, 26, -240) +
      fill("M-9,-226H9L14,-206L18,-90L0,-70L-18,-90L-14,-206Z", trim) +
      halves(
        () =>
          fill("M190,-270H34C30,-200 18,-130 3,-84V40H190Z", c) +
          fill("M34,-264C30,-200 18,-130 3,-84L40,-130L32,-160L54,-164L56,-260Z", lit(c, 0.22), {
            stroke: shade(c, 0.5),
            strokeWidth: 3.5,
            strokeLinejoin: "round",
          }),
      ) +
      fill("M46,-156l26,-6 2,18 -24,4Z", "#fff3d6") +
      button(4, -62) +
      button(4, -30),
    over: [both(() => form("M4,-236L24,-266L40,-246L26,-216Z", "#ffffff", { w: 3.6, by: [-2, -3] }))],
  }),
  // The fronts keep 16 away from the middle at y -20, so a strip of shirt 32 wide stays visible.
  // Pockets are drawn within `halves` and appear on both sides.
  vest: ({ colour: c, skin, shirt }) => ({
    base: shirt,
    sleeve: shirt,
    bare: "fore",
    seam: true,
    inside:
      neckhole(skin, 32, -222) +
      halves(
        () =>
          fill("M170,-270H36C30,-200 18,-150 16,-20L30,40H170Z", c) +
          line("M36,-262C30,-200 18,-150 16,-20", shade(c, 0.45), 6) +
          fill("M36,-116H74V-76H36ZM38,-56H82V-10H38Z", shade(c, 0.2), { stroke: shade(c, 0.5), strokeWidth: 3 }),
      ),
  }),
  // The flowers have hand-set, uneven places instead of mirrored ones, so the cloth looks printed.
  // The closing line is painted over them.
  padded: ({ colour: c, trim }) => ({
    base: c,
    sleeve: c,
    cuff: "#fff3d6",
    inside:
      [-190, -140, -90, -40].map((y) => line(`M-170,${y}Q0,${y + 14} 170,${y}`, shade(c, 0.35), 4)).join("") +
      [
        [-50, -168],
        [40, -120],
        [-40, -70],
        [54, -30],
        [48, -200],
        [-62, -16],
        [92, -74],
        [-92, -116],
      ]
        .map(([x, y]) => blossom(x, y, trim))
        .join("") +
      line("M0,-220V30", shade(c, 0.5), 5),
    over: [form("M-48,-250Q0,-278 48,-250L40,-216Q0,-234 -40,-216Z", "#fff3d6", { by: [-3, -4] })],
  }),
  dress: ({ colour: c, skin }) => ({
    base: c,
    sleeve: c,
    bare: "fore",
    skirt: "flare",
    inside:
      fill("M-40,-268C-36,-210 -14,-196 0,-196C14,-196 36,-210 40,-268Z", skin) +
      fill("M-30,-268Q0,-222 30,-268Z", skinShade(skin)) +
      blossom(-36, -150, lit(c, 0.7)) +
      blossom(30, -120, lit(c, 0.7)),
  }),
  // It paints no skin, because the standing collar in `over` closes the neck. The diagonal closing
  // with its two knots is on one side only.
  qipao: ({ colour: c, trim }) => ({
    base: c,
    sleeve: c,
    bare: "fore",
    skirt: "slim",
    inside:
      line("M0,-236Q24,-196 66,-186", trim, 6) +
      dot(14, -214, 6, trim) +
      dot(44, -192, 6, trim) +
      blossom(-24, -120, lit(c, 0.6), 10),
    over: [
      form("M-30,-264Q0,-280 30,-264L32,-232Q0,-218 -32,-232Z", lit(c, 0.12), {
        by: [-3, -4],
        inside: line("M-32,-240Q0,-226 32,-240", trim, 4),
      }),
    ],
  }),
  // The sleeves have the colour of the trim, not of the trunk, which is why `seam` is set. The
  // pearls sink towards the middle, from y -232 to -218, to follow the neckline.
  gown: ({ colour: c, skin, trim }) => ({
    base: c,
    sleeve: trim,
    cuff: trim,
    skirt: "gown",
    seam: true,
    inside:
      fill("M-56,-268C-50,-214 -20,-196 0,-190C20,-196 50,-214 56,-268Z", skin) +
      fill("M-30,-268Q0,-222 30,-268Z", skinShade(skin)) +
      [
        [-26, -232],
        [-14, -222],
        [0, -218],
        [14, -222],
        [26, -232],
      ]
        .map(([x, y]) => dot(x, y, 6.5, "#fffaf0", { stroke: INK, strokeWidth: 2.4 }))
        .join("") +
      line("M-40,-190Q0,-160 40,-190", lit(c, 0.5), 5),
  }),
  // One edge runs down to the hem, and the other stops at y -178 where it meets the first, so one
  // side appears to overlap the other.
  robe: ({ colour: c, skin, trim }) => ({
    base: c,
    sleeve: c,
    cuff: trim,
    skirt: "robe",
    inside: neckhole(skin, 26, -230) + line("M-34,-262L16,-120V40M34,-262L4,-178", trim, 13),
  }),
  fur: ({ colour: c, trim }) => ({
    base: c,
    sleeve: c,
    cuff: trim,
    skirt: "coat",
    inside: line("M0,-230V40", shade(c, 0.5), 5) + button(16, -130) + button(16, -84) + button(16, -38),
    over: [
      form(
        "M-66,-236Q-84,-262 -48,-272Q-20,-290 0,-272Q20,-290 48,-272Q84,-262 66,-236Q76,-206 40,-208Q22,-186 0,-204Q-22,-186 -40,-208Q-76,-206 -66,-236Z",
        trim,
        {
          by: [-5, -7],
          inside: line("M-40,-244l-8,16M-10,-250l-4,18M20,-250l4,18M46,-240l8,14", shade(trim, 0.35), 4),
        },
      ),
    ],
  }),
  // The arms are bare, so the sleeve is skin, and the mirrored shapes cut the armholes out of the
  // cloth. The trousers start at y -12 and the belt at -14, which hides their upper edge.
  singlet: ({ colour: c, skin, pants }) => ({
    base: c,
    sleeve: skin,
    bare: "all",
    seam: true,
    inside:
      fill("M-42,-270C-40,-196 -22,-176 0,-176C22,-176 40,-196 42,-270Z", skin) +
      halves(() => fill("M66,-270C58,-220 70,-180 180,-160V-280Z", skin)) +
      line("M-42,-262C-40,-196 -22,-176 0,-176C22,-176 40,-196 42,-262", shade(c, 0.3), 5) +
      fill("M-190,-12H190V40H-190Z", pants) +
      belt("#7a4a35") +
      disc(0, -66, 5, 7, shade(c, 0.25)),
  }),
  rags: ({ colour: c, skin, trim }) => ({
    base: c,
    sleeve: c,
    bare: "fore",
    skirt: "rags",
    inside:
      fill("M-34,-264L-10,-190L6,-204L34,-264Z", skin) +
      fill("M-30,-264Q0,-226 30,-264Z", skinShade(skin)) +
      line("M-34,-260L-10,-190L6,-204L34,-260", shade(c, 0.45), 5) +
      patch(-44, -120, 44, 40, -9, trim) +
      patch(40, -60, 38, 36, 12, lit(c, 0.4)) +
      line("M50,-170l10,14 -8,4 12,16", shade(c, 0.5), 4),
  }),
  // The shirt's stripes must come before the straps and the bib, or they would run across them.
  // The buttons at x -38 and 38 cover the lower ends of the straps.
  dungarees: ({ colour: c, skin, shirt }) => ({
    base: shirt,
    sleeve: shirt,
    bare: "fore",
    inside:
      neckhole(skin, 30, -226) +
      [-214, -178, -142, -106].map((y) => line(`M-180,${y}Q0,${y + 10} 180,${y}`, shade(shirt, 0.45), 10)).join("") +
      line("M-46,-260L-36,-150M46,-260L36,-150", c, 17) +
      fill("M-50,-160H50L62,-84H190V40H-190V-84H-62Z", c) +
      fill("M-28,-132H28V-92Q0,-82 -28,-92Z", shade(c, 0.2)) +
      button(-38, -150) +
      button(38, -150),
  }),
  // The sash is painted after the pockets because it crosses one of them. The belt sits at y -40
  // instead of the usual -14, still clear of the lowest button at -76.
  uniform: ({ colour: c, trim }) => ({
    base: c,
    sleeve: c,
    cuff: trim,
    inside:
      line("M0,-230V40", shade(c, 0.5), 4) +
      button(13, -196) +
      button(13, -156) +
      button(13, -116) +
      button(13, -76) +
      halves(() =>
        fill("M34,-176H74V-138L54,-130L34,-138Z", shade(c, 0.16), { stroke: shade(c, 0.5), strokeWidth: 3 }),
      ) +
      line("M-170,-60L60,-260", trim, 13) +
      belt(INK, -40),
    over: [
      form("M-34,-256Q0,-272 34,-256L30,-226Q0,-212 -30,-226Z", trim, { by: [-3, -4] }),
      both(() => form("M40,-252Q84,-250 98,-224L70,-214Q58,-232 40,-236Z", trim, { w: 4, by: [-2, -3] })),
    ],
  }),
} satisfies Record<string, (cloth: Cloth) => Wear>;
/**
 * `satisfies` leaves the keys of `WEAR` exact, so a new garment there extends this type by itself.
 */
export type WearName = keyof typeof WEAR;
