import { box, middle, picture, shape, text } from "#engine/layout";
import { component } from "#engine/ui";
import { CAPTION, GOLDEN, ON_WOOD, sized, slate } from "../../pieces";

const SIZE = { w: 710, h: 230 };
const NAME = sized(CAPTION, 25);
const AMOUNT = sized(ON_WOOD, 38);
/** Distance above the finger, which would otherwise hide the marks. */
const ABOVE_FINGER = 64;

const nameAt = (right: number, name: string) =>
  text("", name, NAME, { x: right - 120, y: 152, w: 120, h: 44, align: "right" });
const amountAt = (left: number) => ({ x: left, y: 146, w: 180, h: 54, align: "left" as const });

/** Shows the current value of the stone on the workbench, its price, and the difference, which the game colours. */
const panel = (name: string) =>
  component(name, { ...SIZE, opaque: true }, [
    slate(SIZE),
    picture("_glow", "kelto://shop/price-glow", { ...middle(355, 94, 660, 170), alpha: 0 }),
    shape("", { x: 40, y: 142, w: 630, h: 2, fill: "#b47d3166" }),
    box("_names", {}, [
      // The caption of the large number: the value of the stone, or of its carvings.
      text("stone", "现价", NAME, middle(355, 36)),
      text("carvings", "玉件总价", NAME, { ...middle(355, 36), hidden: true }),
      nameAt(156, "买入价"),
      nameAt(480, "盈亏"),
    ]),
    text("buy_price", "0", AMOUNT, amountAt(170)),
    text("cur_price", "0", sized(GOLDEN, 80), middle(355, 93)),
    text("profit", "0", { ...AMOUNT, outline: { color: "#140803", width: 0.1 } }, amountAt(494)),
  ]);

export const pricing = panel("pricing");
export const pricingSp = panel("pricing_sp");

const mark = (name: string, side: number) =>
  component(name, { w: side, h: side, touchable: false, bound: false }, [
    picture("", `kelto://shop/price-${name}`, { y: -ABOVE_FINGER, w: side, h: side }),
  ]);

// Rising prices show many marks at once, a crack only one.
export const up = mark("up", 50);
export const down = mark("down", 58);
