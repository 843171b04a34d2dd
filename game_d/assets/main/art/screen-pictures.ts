/*
 * Builds the recipes for pictures that belong to single screens: loading, finish, sign-in week,
 * missions, special skins and store. Simple pictures are drawn here and the others come from the
 * neighbouring modules. Pictures of the sign-in week and the missions go into the atlas `daily`
 * instead of `ui`. Two store pictures reuse recipes of `interfacePictures` by path, so renaming
 * those paths breaks them.
 */
import { box, emoji, fill, moved, oval, radial, scaled, stroke, svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { gear, shortcut, speaker, vibration } from "./icons";
import { logo, saw } from "./knife";
import { calendar, coin, film, SIGNS, sign } from "./marks";
import { blueShadow, drawing, OVERHANG } from "./palette";
import { interfacePictures, piece } from "./pictures";
import { goldDay, medallion, missionGround, pip, skinDay, todayFrame } from "./prizes";
import { wheel } from "./wheel";

/** The pegboard wall of the workshop. Square, so that it can cover any window. */
function wall(size: number): string {
  const pitch = 84;
  // Rounded up so that the holes reach the far edges: 1624 / 84 gives 20 rows of 20.
  const count = Math.ceil(size / pitch);
  // `i` runs row by row, so hole 21 is in column 1 of row 1, at 98, 114. The white set is drawn 2
  // lower and first, which leaves a bright lower edge under each blue hole.
  const holes = (drop: number) =>
    Array.from({ length: count * count }, (_, i) =>
      oval((i % count) * pitch + 14, Math.floor(i / count) * pitch + 30 + drop, 6),
    );
  return svg(
    size,
    size,
    fill(box(0, 0, size, size), radial("#DCEFFF #B2D7FF", [0.5, 0.42, 0.66])),
    fill(holes(2).join(""), "#fff", { opacity: 0.6 }),
    fill(holes(0).join(""), "#A3C9F3"),
  );
}

const twinkle = () => svg(64, 64, fill("M32 0Q36 28 64 32Q36 36 32 64Q28 36 0 32Q28 28 32 0Z", "#fff"));
const glow = () => svg(256, 256, fill(oval(128, 128, 127), radial("#fff@0@.8 #fff@.3@.5 #fff@.65@.13 #fff@1@0")));

function toast(): string {
  // The corner is half the height, so the ends are half circles. Slices of 48 on both sides leave
  // 24 of the 120 to stretch.
  const pill = box(0, 0, 120, 96, 48);
  return drawing(120, 96, blueShadow(pill, 7, 9), fill(pill, "#1B4A8F"), stroke(pill, "#fff", 6));
}

/** Places a complete drawing, including its margin, inside another. */
const inset = (whole: string) => moved(-OVERHANG, -OVERHANG, whole);

/**
 * Each icon has to suit the 80 x 80 area that `medallion` expects. The film of 72 x 54 is
 * therefore moved by 4 and 13, half of what remains. The wheel of 90 is moved by -5 to stay
 * centred and needs no `inset`, as it has no margin. The keys become file names, so their spelling
 * matters.
 */
const MISSION_ICONS = {
  sign: () => inset(calendar(80)),
  vedio: () => moved(4, 13, inset(film())),
  skip: () => scaled(0.8, stroke("M18 22L46 50L18 78M54 22L82 50L54 78", "#fff", 17)),
  zhuanpan: () => moved(-5, -5, wheel(90, { coins: false })),
  box: () => emoji("wrapped-gift", 80),
};

/**
 * `atlas` has to follow the spread, or the `ui` of `piece` would win.
 */
const inAtlas = (atlas: string, draw: () => string, slices?: number) => ({ ...piece(draw, slices), atlas });

/**
 * Days 3 to 6 show the same heap of three coins, because `goldDay` stops at its largest small
 * heap. Day 7 has its own wide card.
 */
export const screenPictures: Pictures = {
  "load/bj.png": { draw: () => wall(1624), density: 0.75, alone: true },
  "load/logo.png": { draw: logo, density: 1.5, alone: true },
  "load/loading.png": { draw: () => saw(92), density: 1.5, atlas: "ui" },

  "ui/twinkle.png": { draw: twinkle },
  "ui/glow.png": { draw: glow, quality: 100, alone: true },
  "ui/toast.png": piece(toast, [48, 0, 48, 0]),
  "ui/icon-gear.png": { draw: gear, density: 1.5 },
  "ui/icon-phone.png": { draw: shortcut, density: 1.5 },
  "ui/icon-speaker.png": { draw: speaker, density: 1.5 },
  "ui/icon-vibration.png": { draw: vibration, density: 1.5 },

  "texturl/finish/vedioskip.png": piece(film),
  "texturl/finish/goldskip.png": piece(() => coin(64)),

  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map((day) => [`texturl/sign/${day}.png`, inAtlas("daily", () => goldDay(day))]),
  ),
  "texturl/sign/6skin.png": inAtlas("daily", skinDay),
  "texturl/sign/today.png": inAtlas("daily", todayFrame, 44),

  ...Object.fromEntries(
    Object.entries(MISSION_ICONS).map(([key, draw]) => [
      `texturl/mission/${key}.png`,
      inAtlas("daily", () => medallion(draw())),
    ]),
  ),
  "texturl/mission/row.png": inAtlas("daily", () => missionGround(false), 40),
  "texturl/mission/row-ready.png": inAtlas("daily", () => missionGround(true), 40),

  "texturl/spskin/1.png": piece(() => pip(true)),
  "texturl/spskin/2.png": piece(() => pip(false)),
  "texturl/store/lock.png": interfacePictures["ui/hollow.png"],
  "texturl/store/unlock.png": interfacePictures["ui/cell-white.png"],
  "texturl/store/mm.png": piece(() => sign(SIGNS.mystery, 100)),
};
