/*
 * Lays out the farm page: the scenery and nine plot places above, the seed machine's panel below,
 * and the navigation, gold, order and secretary controls at the top. Sibling order matters,
 * because later entries are drawn over earlier ones: the dusk and gloom layers come after the
 * field, and the machine comes after the rain. `FarmPage` finds nodes by the names given here, so
 * renaming one means changing the code that looks it up.
 */
import { PICTURE } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { asset, at, box, FILL, mask, middle, part, picture, use } from "#engine/layout";
import {
  ABOVE,
  BELOW,
  mainButton,
  page,
  panel,
  rays,
  ribbon,
  signKey,
  sparks,
  videoButton,
} from "../../../assets/pieces";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { BUILDING_ID } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { openDusk } from "../prefabs/street/night.layout";
import { Stroll } from "../prefabs/street/stroll";
import { Sway } from "../prefabs/street/sway";
import { darkSky, gloom, openRain } from "../prefabs/street/weather.layout";
import { FarmPage } from "./farm-page";
import { Field } from "./field";
import { SeedMachine } from "./seed-machine";

/** Upper edge of the seed machine. */
const TOP = 1008;
const WINDOW = { w: 98, h: 112 };
/**
 * The opening is 82 by 96, which leaves a rim of 8 on each side for the frame picture drawn over
 * it.
 */
const HOLE = { w: WINDOW.w - 16, h: WINDOW.h - 16 };
const WINDOWS = [1, 2, 3, 4, 5, 6];

/**
 * Horizontal middle of a window, counted from 1. Window 1 is at 87 and window 6 at 87 + 5 * 106.4
 * = 619, equally far from both edges of the 706 wide panel. Neighbours are 8.4 apart, as each
 * window is 98 wide.
 */
const across = (number: number) => 87 + (number - 1) * 106.4;
const pictures = (name: string, numbers: number[]) =>
  numbers.map((number) => asset(PICTURE, `farm://${name}/${number}`));

/** A window of the machine. The strip of symbols is attached to its middle. */
const glass = (number: number) =>
  mask(`glass_${number}`, middle(across(number), 98, HOLE.w, HOLE.h), [
    picture("drum", "farm://drum", { w: HOLE.w, h: HOLE.h }),
    box(`$window${number}Layout`, middle(HOLE.w / 2, HOLE.h / 2)),
    picture("rush", "farm://rush", { ...at(0, 0, HOLE.w, 2 * HOLE.h), hidden: true }),
  ]);

/**
 * Belongs on `$windowLayer`, because `FarmPage` fetches the machine with `getComponent` from
 * exactly that node.
 */
const machine = part(SeedMachine, {
  itemSpFrArr: pictures("symbol", [0, 1, 2]),
  frameSpFrArr: pictures("frame", [0, 1, 2, 3, 4]),
});

/**
 * The boxes `farm_1` to `farm_9` are only places: `FarmPage` pairs them with the plot records by
 * number and loads the plots as their siblings. `$lightNd` starts hidden and is shown for a moment
 * after a draw of better quality.
 */
export const farmPage = page("FarmPage", { parts: [part(FarmPage)] }, [
  picture("field", "farm://field", { w: 750, h: 1760, ...ABOVE }),
  darkSky(270, { w: 750, h: 1760, ...ABOVE }),
  picture("scarecrow", "farm://scarecrow", {
    x: 462,
    y: 318,
    pivot: [0.5, 0.93],
    scale: 0.72,
    ...ABOVE,
    parts: [part(Sway, { degrees: 2.4 })],
  }),
  skeleton("rooster", "farm://skel/rooster", {
    x: 540,
    y: 336,
    scale: 0.8,
    ...ABOVE,
    parts: [part(Stroll, { distance: 120, speed: 26, rest: 5.7, rests: "eat" })],
  }),
  rays("$lightNd", { ...middle(375, TOP + 130, 1200, 1200), ...BELOW, hidden: true }),
  // The plots have the colour of the hour too, but their buttons don't.
  openDusk,
  gloom,
  box("$farmLayer", { w: 750, h: TOP, follow: FILL, parts: [part(Field)] }, [
    Array.from({ length: 9 }, (_, index) => box(`farm_${index + 1}`, { z: 30 })),
  ]),
  openRain,
  panel("machine", { x: 22, y: TOP, w: 706, h: 306, ...BELOW }, [
    ribbon("获取种子", 190, -2),
    box("$windowLayer", { w: 706, h: 180, parts: [machine] }, [
      WINDOWS.map(glass),
      WINDOWS.map((number) =>
        picture(`window_${number}`, "farm://frame/0", middle(across(number), 98, WINDOW.w, WINDOW.h)),
      ),
      sparks("sparks", { x: 353, y: 98 }),
    ]),
    videoButton("$adGetSeedBtn", "五连摇", { x: 36, y: 172, w: 292, h: 92, size: 40 }),
    taskPromise(BUILDING_ID.farm, { x: 182, y: 270 }),
    mainButton("$getSeedBtn", "摇一下", { x: 344, y: 166, w: 326, h: 108, size: 48 }),
    videoButton("$oneKeyHarvestBtn", "一键收获", { ...middle(556, -8), w: 268, h: 84, size: 35 }),
  ]),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  box("$orderNd", { x: 22, y: 124, scale: 0.82, ...ABOVE }),
  // The place beside the list, which is smaller here, would be on the title of a finished task.
  box("toasts", { ...middle(518, 300, 436, 120), ...ABOVE, parts: [part(ToastPlace)] }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
]);
