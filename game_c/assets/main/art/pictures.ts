/*
 * Maps the path of each interface picture to a recipe: how to draw it, at which density, with
 * which slices and in which atlas. `piece` gives the common settings, `icon` raises the density
 * for the scale at which it is shown, and `inDialogs` changes only the atlas. Recipes state an
 * overhang where the drawing has that margin; those from the lights and the cabinet have none and
 * leave it out. Drawing functions are wrapped, so nothing is drawn until a recipe is used.
 */
import type { PictureRecipe, Pictures } from "#art/recipe";
import { filling, groove } from "./bar";
import { button, LACQUERS, type Lacquer } from "./button";
import { board, cornice, fret, niche, nicheBack } from "./cabinet";
import { coin, crown, hand, padlock, plus, sawBlade, star, starBed, video } from "./icons";
import { glow, rays, ring, sparkle } from "./lights";
import { moonWindow, shade } from "./load";
import { finding, roundButton } from "./marks";
import { OVERHANG } from "./materials";
import { counter, panel, plate } from "./panel";
import { blade, bladeGleam, jewelledCrown } from "./prizes";

type Draw = PictureRecipe["draw"];

/** All pictures are packed into one atlas, which every screen uses. */
const piece = (draw: Draw, slices?: PictureRecipe["slices"]): PictureRecipe => ({
  draw,
  slices,
  trim: true,
  overhang: OVERHANG,
  density: 1.5,
  atlas: "ui",
});

/** Icons are drawn at a small size; `times` is the largest scale at which they are shown. */
const icon = (draw: Draw, times = 1.5): PictureRecipe => ({ ...piece(draw), density: times * 1.5 });

/** Pictures that the first screens don't need, so that they can load later. */
const inDialogs = (recipe: PictureRecipe): PictureRecipe => ({ ...recipe, atlas: "dialogs" });

/**
 * Gives seven pictures: a normal and a pressed one for each lacquer except "off", which can't be
 * pressed. Gold becomes `ui/button-gold.png` and `ui/button-gold-down.png`. The slices of 40
 * contain the round corners of 37, and the lower one is 4 larger for the lip on which the button
 * stands.
 */
const buttons = (Object.keys(LACQUERS) as Lacquer[]).flatMap((lacquer) =>
  (lacquer === "off" ? [false] : [false, true]).map((pressed) => [
    `ui/button-${lacquer}${pressed ? "-down" : ""}.png`,
    piece(() => button(104, 96, lacquer, pressed), [40, 40, 40, 44]),
  ]),
);

/**
 * Slices are in the order left, top, right, bottom. The 8 of the cabinet's top and foot thus keep
 * the brass line and its dark strip, 7 thick together, from being stretched. An icon's density is
 * 1.5 times its scale: the large coin with 3 gets 4.5, and the star with 2/3 gets 1.
 */
export const interfacePictures: Pictures = {
  ...Object.fromEntries(buttons),

  "ui/panel.png": piece(() => panel(674, 360), 46),
  "ui/dialog.png": inDialogs(piece(() => panel(570, 680))),
  "ui/plate.png": piece(() => plate(60, 60), 14),
  "ui/counter.png": piece(() => counter(88, 60), [30, 0, 30, 0]),
  "ui/groove.png": piece(() => groove(), [24, 0, 24, 0]),
  "ui/filling.png": piece(() => filling(), [24, 0, 24, 0]),

  "ui/close.png": icon(() => roundButton("close")),
  "ui/back.png": icon(() => roundButton("back")),
  "ui/saw.png": icon(() => sawBlade()),
  "ui/lock.png": icon(() => padlock()),
  "ui/plus.png": icon(() => plus()),
  "ui/crown.png": icon(() => crown()),
  "ui/video.png": icon(() => video()),
  "ui/coin-large.png": inDialogs(icon(() => coin(), 3)),
  "ui/star-large.png": icon(() => star(), 2),
  "ui/crown-large.png": inDialogs(piece(() => jewelledCrown())),
  "ui/blade.png": inDialogs(piece(() => blade())),
  "ui/blade-gleam.png": inDialogs(piece(() => bladeGleam())),

  "ui/glow.png": { draw: () => glow() },
  "ui/sparkle.png": { draw: () => sparkle(), density: 1.5 },
  "ui/rays.png": inDialogs({ draw: () => rays() }),
  "ui/ring.png": { draw: () => ring(), density: 1.5 },

  "cabinet/shade.png": { draw: () => shade(), alone: true },
  "load/moon-window.png": { draw: () => moonWindow(), overhang: OVERHANG, density: 1.25, quality: 70 },

  "resources/basic/hand.png": icon(() => hand()),
  "resources/basic/img_icon_coin.png": icon(() => coin(), 4 / 3),
  "resources/goodsview/img_goods_star.png": icon(() => star(), 2 / 3),
  "resources/goodsview/img_goods_star_off.png": icon(() => starBed(), 2 / 3),
  "resources/gameview/img_cut_0.png": icon(() => finding("uncut"), 1),
  "resources/gameview/img_cut_1.png": icon(() => finding("jade"), 1),
  "resources/gameview/img_cut_2.png": icon(() => finding("nothing"), 1),

  "cabinet/niche.png": { draw: () => niche(240, 340, 222), density: 1.5 },
  "cabinet/niche-back.png": { draw: () => nicheBack(214, 212) },
  "cabinet/fret.png": { draw: () => fret(750, 120), density: 1.5 },
  "cabinet/wall.png": { draw: () => board(750, 1624), quality: 80 },
  "cabinet/top.png": { draw: () => cornice(750, 260, "top"), slices: [0, 0, 0, 8] },
  "cabinet/foot.png": { draw: () => cornice(750, 520, "foot"), slices: [0, 8, 0, 0] },
};
