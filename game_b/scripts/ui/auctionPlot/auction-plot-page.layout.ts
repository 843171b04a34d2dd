/*
 * Builds the node tree for a story scene that is played on a stage. The page class fetches nodes
 * with a leading $ by their name without it, and finds the characters by the number at the end of
 * their names, which must match its role enum. Silhouettes and figures lie in two layers with the
 * same offset, so that one spot puts both in the same place. Nodes marked as hidden wait for the
 * page to show them.
 */
import { skeleton } from "#engine/figures";
import { at, box, middle, part, picture, text } from "#engine/layout";
import { coloured, page, SIGN, sized } from "../../../assets/pieces";
import { face } from "../prefabs/stage/face";
import { backdrop, blackCover, clickLayer, FIGURE, figure, guests, night, SCREEN } from "../prefabs/stage/set";
import { speech } from "../prefabs/stage/speech";
import { AuctionPlotPage } from "./auction-plot-page";

const skel = (name: string) => `auctionPlot://skel/${name}`;
const scene = (name: string) => `auctionPlot://scene/${name}`;

/** Relative to the middle of the screen, with space for three lines above the highest speech bubble. */
const STAGE_Y = -80;

/** The area in which a character can be tapped. */
const scope = (x = 0, y = 0, w = 230, h = 600) => box("scopeNd", at(x, y, w, h));

type Spot = readonly [x: number, y: number];
/**
 * Places within the two role layers. HERO and COOK have the same values as the first entries of
 * `heroPosArr` and `wyxPosArr` in the page class.
 */
const [ACTOR, HERO, COOK]: Spot[] = [
  [-240, -10],
  [-112, -160],
  [240, -24],
];

/** A silhouette for a character who hasn't been identified yet. */
const shadow = (id: number, name: string, [x, y]: Spot, isTurned = false) =>
  skeleton(`roleSp_${id}`, skel(name), {
    ...at(x, y - FIGURE.feet),
    scale: [isTurned ? -FIGURE.size : FIGURE.size, FIGURE.size],
  });

/**
 * The position of the finger here is only a start, since the page moves it into the tap area of
 * the awaited character. Each figure needs a child "scopeNd" for its taps. The gun is placed
 * relative to the hand, because the page attaches it there.
 */
export const auctionPlotPage = page("AuctionPlotPage", { parts: [part(AuctionPlotPage)] }, [
  night,
  box("$stageNd", SCREEN, [
    backdrop(scene("stage")),
    picture("valance", scene("valance"), { w: 750, h: 110, follow: { y: 0 } }),
    picture("$hushNd", scene("hush"), { ...at(0, 0, 900, 1900), hidden: true }),
    box("$roleSpLayer", at(0, STAGE_Y), [
      shadow(1, "wmy", ACTOR),
      shadow(3, "wyx", COOK, true),
      shadow(2, "hero", HERO),
    ]),
    box("$roleSkelLayer", at(0, STAGE_Y), [
      figure("roleSkel_1", skel("wmy"), ACTOR, [
        speech("dialogNd", "dialogLb", { x: 20, y: 430, share: 0.34 }),
        scope(),
      ]),
      figure(
        "roleSkel_4",
        skel("swq"),
        [130, 40],
        [speech("dialogNd", "dialogLb", { x: 0, y: 420, share: 0.5 }), scope()],
        true,
      ),
      figure(
        "roleSkel_3",
        skel("wyx"),
        COOK,
        [speech("dialogNd", "dialogLb", { x: -55, y: 500, share: 0.57, reach: 100 }), scope(-30, 40, 260, 950)],
        true,
      ),
      box("$gunNd", { ...at(0, 0), hidden: true }, [
        picture("", scene("gun"), { ...at(0, 0), pivot: [0.66, 0.62], turn: 90, scale: 0.9 }),
      ]),
      figure("roleSkel_2", skel("hero"), HERO, [
        speech("dialogNd", "dialogLb", { x: 60, y: 570, share: 0.5, reach: 170 }),
        scope(),
      ]),
      picture("$hitNd", scene("hit"), { ...at(0, 0), z: 100, hidden: true }),
      picture("$monitorNd", scene("monitor"), { ...at(-290, -240), hidden: true }),
    ]),
    guests(scene("guests")),
  ]),
  clickLayer,
  box("$roleIconLayer", { ...middle(375, 1190), follow: { y: 1 } }, [
    face("auctionPlot://face", 1, -222),
    face("auctionPlot://face", 2, 0),
    face("auctionPlot://face", 3, 222),
  ]),
  picture("$fingerNd", scene("finger"), { ...at(0, 0), pivot: [0.23, 0.08], hidden: true }),
  box("$wyxFlyNd", { ...SCREEN, hidden: true }, [
    picture("", scene("flight"), at(0, 0, 800, 1732)),
    skeleton("$wyxFlySkel", skel("wyxFly"), { ...at(0, -920), scale: 1.9 }),
    text("$wyxFlyLb", "", sized(coloured(SIGN, "#fff3c4"), 110), at(0, 470, 700, 160)),
  ]),
  blackCover,
]);
