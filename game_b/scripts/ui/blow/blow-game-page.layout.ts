import { skeleton } from "#engine/figures";
import { at, box, middle, part, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import {
  ABOVE,
  AMOUNT,
  BELOW,
  backdrop,
  bubble,
  coloured,
  ENOUGH,
  mainButton,
  page,
  SIGN,
  signKey,
  sized,
  sparks,
  TALK,
  ui,
  videoButton,
} from "../../../assets/pieces";
import { openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { BlowGamePage } from "./blow-game-page";

/** Position of the table's edge relative to the middle of the screen. */
const TABLE = 60;
const FEET = TABLE - 350;
/** Position of the characters' mouths. */
const BREATH = { y: TABLE + 14, x: 100, turn: 12 };
/** Origin of the track, to which the cockroach's position refers. */
const TRACK_X = 303 - 375;

const digit = (id: number, x: number) => text(`digit_${id}`, "0", sized(TALK, 56), middle(173 + x, 58));

const key = (name: string, colour: string, on: Parameters<typeof picture>[3] = [], hidden = false) =>
  picture(name, `blow://key/${colour}`, { ...middle(138, 145), hidden }, on);

export const blowGamePage = page("BlowGamePage", { parts: [part(BlowGamePage)] }, [
  backdrop("blow://beach"),
  darkSky(600, at(0, 0, 750, 1624)),
  skeleton("$girlSkel", "blow://skel/girl", { ...at(-232, FEET), scale: 1.8 }),
  skeleton("$boySkel", "blow://skel/boy", { ...at(238, FEET), scale: [-1.8, 1.8] }),
  picture("table", "blow://table", at(0, TABLE + 40 - 165)),
  box("track", at(TRACK_X, TABLE - 14), [picture("$cockroach", "blow://cockroach", at(255, 4, 118, 118))]),
  skeleton("$boyWindSkel", "blow://skel/boyWind", { ...at(BREATH.x, BREATH.y), turn: -BREATH.turn }),
  skeleton("$girlWindSkel", "blow://skel/girlWind", { ...at(-BREATH.x, BREATH.y), turn: BREATH.turn }),
  sparks("$sparksNd", at(TRACK_X - 110, TABLE)),
  openAir,
  bubble("$dialogNd", "", {
    x: -128,
    y: TABLE + 400,
    from: "anchor",
    w: 270,
    h: 116,
    size: 29,
    wordsName: "$dialogLb",
    hidden: true,
  }),
  picture("$countDown", "blow://clock", { ...middle(520, 84), ...ABOVE, hidden: true }, [
    box("$countDownLbLayer", {}, [digit(1, -122), digit(2, -52), digit(3, 52), digit(4, 122)]),
  ]),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  box("$gaugeNd", { x: 0, y: 0, hidden: true, ...BELOW }, [
    ui("groove", { x: 205, y: 952, w: 340, h: 46 }),
    picture("$clickProgressSp", "publicRes://ui/filling-sky", {
      x: 212,
      y: 959,
      w: 326,
      h: 32,
      fill: "horizontal",
      fillRange: 1,
    }),
    picture("bubbles", "blow://bubbles", middle(205, 974)),
    box("numbers", middle(604, 974), [text("$hpDeltaLb", "", sized(AMOUNT, 50), at(0, 0))]),
    text("$clickBtnTimeLb", "", coloured(sized(AMOUNT, 56), ENOUGH), { ...middle(375, 914), hidden: true }),
  ]),
  button("$clickBtn", { x: 237, y: 1012, w: 276, h: 290, hidden: true, ...BELOW }, [
    key("off", "off"),
    key("$clickLayer1", "sun"),
    key(
      "$clickLayer2",
      "leaf",
      [skeleton("$clickSkel", "blow://skel/click", { ...at(0, -24), scale: 0.86, plays: "idle" })],
      true,
    ),
    picture("$clickIcon", "blow://puff", middle(138, 110)),
    text("title", "吹！", coloured(sized(SIGN, 58), "#ffffff"), middle(138, 212)),
  ]),
  videoButton("$keepSlowBtn", "无限氧气", { x: 526, y: 1196, w: 212, h: 96, size: 31, hidden: true, ...BELOW }),
  mainButton("$startBtn", "开始挑战", { x: 175, y: 1116, w: 400, h: 128, size: 58, ...BELOW }),
]);
