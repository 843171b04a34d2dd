// An example of each kind of asset for which the gallery has a viewer.
import { Canvas } from "#engine/draw";
import { box, middle, PREFAB, part, picture, SCENE, text } from "#engine/layout";
import { VIEW } from "#engine/stage";
import { ease } from "#engine/time";
import { component, timeline, UI_PACKAGE, uiPackage } from "#engine/ui";

const WORDS = { font: "Noto Sans SC", size: 44, fill: "#ffffff" };
const PAGE = { w: 750, h: 1334 };

/**
 * Each sample gets its own copy. On a page 750 wide, an x of 155 centres it: 155 + 440 + 155 =
 * 750.
 */
const plate = (words: string, x = 0, y = 0) =>
  picture("plate", "harness://pad", { x, y, w: 440, h: 200, tint: "#2f8a64" }, [
    text("words", words, WORDS, middle(220, 100)),
  ]);

/**
 * The key is the name of the node that moves, so it must match the one given in `plate`.
 */
const pop = timeline({
  plate: [
    [0, { scale: 0.5 }],
    [0.4, { scale: 1 }, ease.backOut],
  ],
});

/**
 * The height of 300 leaves 100 below the plate for the text centred at 260, which appears only in
 * the state `sold`.
 */
const card = component("Card", { w: 440, h: 300, controllers: { state: ["plain", "sold"] }, transitions: { pop } }, [
  plate("A component"),
  text("sold", "Sold", WORDS, { ...middle(220, 260), shownOn: { state: "sold" } }),
]);

export default [
  SCENE.at({
    sample: box("sample", {}, [box("Canvas", { ...PAGE, parts: [part(Canvas)] }, [plate("A scene", 155, 560)])]),
  }),
  PREFAB.at({ sample: plate("A prefab") }),
  VIEW.at({ sample: box("sample", PAGE, [plate("A stage scene", 155, 560)]) }),
  UI_PACKAGE.at({ "ui/Sample": uiPackage("Sample", "sample00", { card }) }),
];
