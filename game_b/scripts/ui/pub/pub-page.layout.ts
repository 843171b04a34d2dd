/*
 * Lays out the pub as two layers, the room and the buttons over it, which the page hides together
 * during dialogues. Names with a $ are those the page looks up, without the $, so a change of name
 * must be made on both sides. Later children cover earlier ones: the hosts stand behind the table,
 * and the cup comes after the dice it has to hide. The button groups share one area at the bottom,
 * and the page shows them in turn.
 */
import { skeleton } from "#engine/figures";
import { at, box, FILL, middle, part, picture, text } from "#engine/layout";
import {
  ABOVE,
  BELOW,
  bubble,
  mainButton,
  page,
  SIGN,
  signKey,
  sized,
  sparks,
  turningButton,
  videoButton,
  wanted,
} from "../../../assets/pieces";
import { BAR, TRAY } from "../../../assets/pub/dice";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { SCENE } from "../prefabs/finds/finds.layout";
import { Sway } from "../prefabs/street/sway";
import { PubPage } from "./pub-page";

const WHOLE = { w: 750, h: 1334, follow: FILL };

/**
 * Hung by its top edge, about which it swings. The delay is in seconds of a swing that takes 3 by
 * default, so 0.7 puts a lamp almost a quarter of a swing behind the first.
 */
const lamp = (x: number, delay: number) =>
  picture("", "pub://lamp", { x, y: -14, pivot: [0.5, 0], ...ABOVE, parts: [part(Sway, { degrees: 1.6, delay })] });

/**
 * Both hosts get the same place, since the page activates just one of them.
 */
const host = (name: string, who: string) =>
  skeleton(name, `pub://skel/${who}`, { x: 268, y: BAR + 300, pivot: [0.5, 1], scale: 1.8, plays: "idle" });

/**
 * Holds a still picture and a rolling figure, of which the page shows one at a time. Their names
 * repeat in each die, so the page searches for them within the die. The six centres run from x =
 * 92 to 92 + 5 * 113 = 657.
 */
const hostDie = (_: unknown, i: number) =>
  box(`dice_${i + 1}`, { x: 92 + i * 113, y: BAR + 144, pivot: [0.5, 0.5], w: 90, h: 90 }, [
    picture("diceSp", null, { ...at(0, 0, 94, 94), turn: [-6, 4, -3, 7, -5, 3][i] }),
    skeleton("diceSkel", "pub://skel/die", at(0, -45)),
  ]);

/** Seven positions for the player's six dice. */
const OWN = [
  [-160, -46, 3, 8],
  [-54, -50, 5, -12],
  [54, -46, 2, 16],
  [160, -50, 1, -5],
  [-108, 52, 6, -7],
  [0, 48, 4, 5],
  [108, 52, 4, -14],
];
/**
 * The value is only a first look: the page clones the whole layer, hides one die at random, shifts
 * the other six and loads new pictures for them.
 */
const ownDie = ([x, y, value, turn]: number[], i: number) =>
  picture(`dice_${i + 1}`, `pub://img/dice/icon_${value}`, { ...middle(x, y, 90, 90), turn });

export const pubPage = page("PubPage", { parts: [part(PubPage)] }, [
  box("$view", WHOLE, [
    box("", SCENE, [picture("wall", "pub://wall")]),
    lamp(320, 0),
    lamp(490, 0.7),
    lamp(660, 1.3),
    box("scene", SCENE, [
      host("$roleSkel_1", "host1"),
      host("$roleSkel_2", "host2"),
      picture("table", "pub://table", { y: BAR }),
      box("$itemNd", { x: 570, y: BAR - 6, pivot: [0.5, 0.5] }, [
        picture("cushion", "pub://cushion", at(0, 0)),
        picture("$itemIconSp", null, at(0, 70, 132, 132)),
        picture("$itemPlateNd", "publicRes://ui/tag-red", at(0, -44, 200, 48), [
          text("$itemNameLb", "", sized(SIGN, 28), { ...middle(100, 23), follow: { x: 0.5 } }),
        ]),
        wanted("$taskSignNd", 66, 122, { from: "anchor" }),
      ]),
      sparks("$sparksNd", middle(570, BAR - 70)),
      box("$bankerDiceLayer", {}, Array.from({ length: 6 }, hostDie)),
      picture("$diceBase", "pub://tray", middle(375, TRAY)),
      box("$selfDiceLayer", { x: 375, y: TRAY }, OWN.map(ownDie)),
      skeleton("$diceLidSkel", "pub://skel/cup", { x: 375, y: TRAY + 130, pivot: [0.5, 1] }),
      box("$flyLayer", { x: 375, y: TRAY }),
      bubble("$dialogNd", "", { x: 340, y: BAR - 530, w: 390, h: 124, size: 33, wordsName: "$dialogLb" }),
    ]),
  ]),
  box("$ui", WHOLE, [
    box("$btnLayer1", WHOLE, [
      videoButton("$changeBtn", "换一个", { x: 22, y: 1174, w: 316, h: 102, size: 42, ...BELOW }),
      mainButton("$playBtn", "开始", { x: 354, y: 1162, w: 374, h: 118, size: 50, ...BELOW }),
    ]),
    box("$btnLayer2", WHOLE, [
      turningButton("$play3Btn", {
        ...{ x: 22, y: 1174, w: 316, h: 102, size: 42, title: "摇最大", videoName: "$play3BtnAdIcon" },
        ...BELOW,
      }),
      mainButton("$play2Btn", "摇骰子", { x: 354, y: 1162, w: 374, h: 118, size: 50, ...BELOW }),
    ]),
    mainButton("$sureBtn", "确定", { x: 188, y: 1162, w: 374, h: 118, size: 50, ...BELOW }),
    signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
    box("$orderNd", { x: 22, y: 136, ...ABOVE }),
    // Elsewhere the result would cover what the host says.
    box("toasts", { ...middle(375, 1084, 720, 90), ...BELOW, parts: [part(ToastPlace)] }),
  ]),
]);
