import { at, box, middle, part, picture, shape, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { mainButton, page, panel, SIGN, sized, sparks, TALK, veil, wanted } from "../../../assets/pieces";
import { JadeSlicingResultPage } from "./jade-slicing-result-page";

const badge = (name: "kind" | "color", colour: string, x: number) =>
  picture(`$${name}Bg`, `publicRes://ui/tag-${colour}`, at(x, 246, 120, 58), [
    text(`$${name}Lb`, "", sized(SIGN, 34), { ...middle(60, 28), follow: { x: 0.5 } }),
  ]);

/** A coin with an amount, which is set by a script. */
const amount = (name: string, size: number, x: number, y: number) =>
  autoLayout("goldLayer", { x, y, pivot: [0, 0.5], h: size * 1.4, runs: "row", gap: 10, align: "center" }, [
    picture("coin", "publicRes://ui/coin", { w: size * 1.3, h: size * 1.3 }),
    text(name, "", sized(TALK, size)),
  ]);

const row = (words: string, wordsName: string, amountName: string) => [
  text(wordsName, words, sized(TALK, 31), { x: 66, y: 26, pivot: [0, 0.5] }),
  amount(amountName, 31, 412, 26),
];

const affix = (name: string, y: number) =>
  box(name, middle(345, y, 690, 52), [box("layout", { w: 690, h: 52 }, row("", "descLb", "goldLb"))]);

const rule = (y: number) => shape("", { ...middle(345, y, 602, 3), fill: "#e0b070a0" });

export const jadeSlicingResultPage = page("JadeSlicingResultPage", { parts: [part(JadeSlicingResultPage)] }, [
  veil(),
  shape("dusk", { ...at(0, 0, 4000, 4000), fill: "#2a1638a0" }),
  picture("$lightSp", null, at(0, 300, 980, 980)),
  sparks("$sparksNd", at(0, 300)),
  box("$jadeNd", at(0, 300, 0, 0), [
    picture("$iconSp", null, at(0, 0, 462, 392)),
    wanted("$taskSignNd", 160, 150, { from: "anchor", hidden: true }),
  ]),
  box("", at(0, 300, 0, 0), [badge("kind", "blue", -182), badge("color", "violet", 182)]),
  picture("$descSp", null, { ...at(0, 34, 400, 66), fill: "horizontal" }),
  box("$panelNd", at(0, -206, 690, 392), [
    panel("panel", { w: 690, h: 392 }, [
      text("$descLb", "", sized(TALK, 27), middle(345, 56, 620, 50)),
      rule(90),
      box("cost", middle(345, 126, 690, 52), row("原石", "", "$costGoldLb")),
      box("$affixLayer", { w: 690, h: 392 }, [affix("affix_1", 180), affix("affix_2", 234)]),
      rule(276),
      box("$earningNd", middle(345, 322, 690, 60), [amount("$earningGoldLb", 40, 400, 30)]),
    ]),
  ]),
  mainButton("$sureBtn", "收下", { ...at(0, -490, 420, 112), w: 420, h: 112, size: 48 }),
  shape("$flashNd", { ...at(0, 0, 4000, 4000), fill: "#fff6e0" }),
]);
