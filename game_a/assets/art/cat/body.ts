/*
 * Describes the trunk, tail and collar of the cat, and the shadow that it casts. The first three
 * return a `CatPart`, which `drawPart` turns into pixels, while the shadow is returned as markup.
 * The outlines of back and tail are shared with the shadow, so it follows when they are changed.
 */
import { blob, blur, fill, oval, shadow, stalk, stroke } from "#art/kit";
import { band, CREAM, crease, DARK, GINGER, hollow, within } from "./coat";
import type { CatPart } from "./part";

const BACK = [
  -100, -540, 20, -560, 140, -540, 214, -440, 258, -310, 290, -170, 276, -56, 190, -14, 0, -16, -190, -14, -276, -56,
  -292, -160, -252, -300, -184, -430,
];
/**
 * Triples of x, y and thickness along the tail, starting at its joint.
 */
const TAIL = [0, 0, 46, 130, 44, 50, 240, 24, 51, 296, -58, 49, 276, -146, 45, 290, -220, 39, 346, -246, 29];

/** The body with both feet. */
export function trunk(): CatPart {
  const back = blob(BACK);
  // Three toes around each foot's middle: the left foot has them at x -218, -164 and -110. The
  // outer ones lie 6 lower than the middle one.
  const toes = [-164, 164].flatMap((foot) =>
    [-1, 0, 1].map((toe) => oval(foot + toe * 54, -36 + Math.abs(toe) * 6, 44)),
  );
  // Each line lies halfway between two toes, such as -191 between -218 and -164. Moving the toes
  // means moving these too.
  const betweenToes = [-191, -137, 137, 191].map((x) => `M${x} 4V-34`).join("");
  return {
    reach: 600,
    pelt: {
      comb: [20, -900, 0, 0],
      hairLength: 22,
      coat: [
        fill(back, CREAM),
        within(back, fill(oval(318, -250, 130, 180), GINGER), fill(oval(-330, -150, 130), DARK)),
        toes.map((toe) => fill(toe, CREAM)),
      ],
      forms: [[back, 0.75], [oval(6, -226, 190, 176), 0.24], ...toes.map((toe) => [toe, 0.7] as const)],
      shade: [
        hollow(oval(0, -540, 240, 84), 30, 1),
        hollow(oval(0, -8, 84, 26), 16, 0.7),
        crease(betweenToes, 8, 4, 0.8),
        crease("M-276 -62Q-170 -116 -66 -50M276 -62Q170 -116 66 -50", 14, 12, 0.55),
        crease("M-96 -80Q-100 -180 -200 -204M96 -80Q100 -180 200 -204", 12, 12, 0.3),
        crease("M96 -318Q190 -290 300 -330", 40, 18, 0.75),
      ],
    },
  };
}

export function tail(): CatPart {
  const hook = stalk(TAIL);
  return {
    reach: 420,
    pelt: {
      comb: [-160, 260, 0.2, -0.5],
      hairLength: 30,
      coat: [fill(hook, GINGER), within(hook, fill(oval(366, -266, 110, 84), CREAM))],
      forms: [[hook, 0.95]],
      shade: hollow(oval(0, 0, 90), 30, 1),
    },
  };
}

export function collar(): CatPart {
  const round = "M-150 -100Q-120 2 12 6Q150 2 176 -100";
  const underIt = stroke(round, "#6b2a0c", 30, { transform: "translate(4 14)", opacity: 0.6, filter: blur(7) });
  return { reach: 220, over: [underIt, band(round, 25, "M-128 -56Q-96 -8 -6 -4")] };
}

/** The shadow on the wall behind the cat and on the counter below it, relative to the middle between its feet. */
export function catShadow(): string[] {
  // The last outline stands for the raised arm. Its first two points match points of `arm` in
  // limbs.ts moved by (200, -392), so a new pose must be repeated here.
  const silhouette = [blob(BACK), oval(-30, -720, 340, 270), stalk([200, -392, 76, 424, -418, 60, 470, -640, 90])];
  // Moves x and y to where the tail is attached and leaves each third number, the thickness, as it
  // is.
  const tailOnWood = stalk(TAIL.map((value, i) => value + [190, -70, 0][i % 3]));
  // The outlines are joined into one shape, so that the shadow doesn't get darker where they
  // overlap.
  return [
    shadow([...silhouette, tailOnWood].join(""), "#120703", { blur: 30, x: 44, y: 46, opacity: 0.55 }),
    shadow(oval(70, -6, 390, 40), "#120703", { blur: 16, opacity: 0.75 }),
  ];
}
