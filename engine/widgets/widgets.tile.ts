/*
 * Shows the widgets in four tiles: single controls, a long list, pages to swipe and a map to
 * pinch. Each tile first builds a layout, then adds it, and only then attaches listeners, since
 * these need the nodes that `add` returns. The helpers at the top give the tiles a common look.
 * State such as a count or the distance between fingers lives in the closure of its tile.
 */
import { tile } from "#tools/tile";
import { WARES } from "../../tools/gallery/assets/ui-demo/wares";
import { Label } from "../draw";
import { capturing, type Finger, type Touch, TouchArea } from "../input";
import { at, box, mask, middle, type Place, picture, shape, text } from "../layout";
import { clamp } from "../math";
import type { Node } from "../node";
import {
  autoLayout,
  Button,
  button,
  type EditBox,
  editBox,
  PageView,
  ProgressBar,
  pageDots,
  pageView,
  progressBar,
  ScrollView,
  type Slider,
  scrollView,
  slider,
  type Toggle,
  toggle,
} from ".";

const DARK = { font: "Noto Sans SC", weight: 700, size: 34, fill: "#4a2612" };
const LIGHT = { ...DARK, fill: "#ffe9bd" };
const art = (name: string) => `ui-demo://${name}`;

const paper = (place: Place) => picture("", art("ui/paper"), place);
/**
 * `place` may replace the height of the button, but the picture stays 92 high and the title stays
 * at y 44. Without a width in `place` the title would be centred on the left edge.
 */
const key = (name: string, title: string, place: Place) =>
  button(name, { h: 92, ...place }, [
    picture("", art("ui/gold"), { w: place.w, h: 92 }),
    text("title", title, DARK, middle((place.w ?? 0) / 2, 44)),
  ]);
/**
 * The picture sticks out by 6 on each side of the bar, hence w + 12 and 20 + 12 = 32.
 */
const groove = (w: number) => [
  picture("", art("ui/groove"), { x: -6, y: -6, w: w + 12, h: 32 }),
  shape("bar", { w, h: 20, radius: 10, fill: "#f2b84a" }),
];

/**
 * Gives the first label below a node. Called with a whole page, it depends on the order of the
 * children, so a label that should be found this way must come before the others.
 */
const labelOf = (node: Node | null) => node!.getComponentInChildren(Label)!;

export const controls = tile("Button, toggle, slider, progress bar and edit box", async ({ add }) => {
  const page = await add(
    box("page", { w: 750, h: 1334 }, [
      key("buy", "Bought 0 times", { x: 175, y: 160, w: 400 }),
      toggle("open", { x: 175, y: 330, w: 400, h: 92, isChecked: true }, [
        picture("", art("ui/wood"), { w: 92, h: 92 }),
        picture("mark", art("ui/knob"), middle(46, 46)),
        text("", "Open for sales", LIGHT, middle(240, 46)),
      ]),
      slider("price", { x: 125, y: 520, w: 500, h: 20, progress: 0.3 }, [
        groove(500),
        picture("grip", art("ui/knob"), middle(0, 10, 76, 76)),
      ]),
      progressBar("gain", { x: 125, y: 650, w: 500, progress: 0.3 }, groove(500)),
      editBox("sign", DARK, { x: 125, y: 760, w: 500, h: 92, prompt: "Write the shop's name" }, [
        paper({ w: 500, h: 92 }),
      ]),
    ]),
  );
  // The names follow the order of the children above, so a control inserted there must be inserted
  // here too.
  const [buy, open, price, gain, sign] = page.children;
  let bought = 0;
  buy.on("click", () => Object.assign(labelOf(buy), { text: `Bought ${++bought} times` }));
  // The toggle has already changed when it emits, so this is the new state. It starts checked,
  // which agrees with a buy button that can be pressed from the start.
  open.on("toggle", ({ isChecked }: Toggle) => {
    buy.getComponent(Button)!.interactable = isChecked;
    buy.opacity = isChecked ? 255 : 120;
  });
  // Slider and bar both start at 0.3, so they agree even before the first "slide" event.
  price.on("slide", ({ progress }: Slider) => Object.assign(gain.getComponent(ProgressBar)!, { progress }));
  sign.on("editing-ended", ({ text }: EditBox) => Object.assign(labelOf(buy), { text: `Bought at ${text}` }));
});

/**
 * The tile's own `button` is renamed because the widget function of that name is imported.
 */
export const list = tile("30 rows that scroll, with a button in each", async ({ add, button: press }) => {
  const row = ([icon, name]: readonly string[], index: number) =>
    box(`row${index}`, { w: 630, h: 140 }, [
      paper({ w: 630, h: 140 }),
      picture("", art(`wares/${icon}`), middle(80, 70)),
      text("name", `${name} ${index + 1}`, DARK, middle(240, 70)),
      key("buy", "买", { x: 420, y: 24, w: 180 }),
    ]);
  // The wares repeat when there are fewer than 30, but the number added to the name keeps the rows
  // distinct.
  const rows = Array.from({ length: 30 }, (_, index) => row(WARES[index % WARES.length], index));
  const page = await add(
    box("page", { w: 750, h: 1334 }, [
      text("told", "Buy something", LIGHT, middle(375, 90)),
      scrollView("list", { x: 60, y: 160, w: 630, h: 1000 }, autoLayout("rows", { gap: 16 }, rows)),
    ]),
  );
  const view = page.getComponentInChildren(ScrollView)!;
  for (const { node } of page.getComponentsInChildren(Button)) {
    // The parent of a button is its row, where the label "name" is a sibling. The text is read
    // once, before any click.
    const name = labelOf(node.parent!.getChildByName("name")).text;
    node.on("click", () => Object.assign(labelOf(page), { text: `Bought ${name}` }));
  }
  press("To the end", () => view.scrollToEnd(0.5));
  // A row of 140 and a gap of 16 make 156, so the tenth row begins after nine of these, at 1404.
  press("To the tenth", () => view.scrollTo(9 * 156, 0.5));
});

export const pages = tile("Pages to swipe, with dots and arrows", async ({ add }) => {
  const cards = WARES.slice(0, 4).map(([icon, name]) =>
    box(name, { w: 480, h: 560 }, [
      paper({ w: 480, h: 560 }),
      picture("", art(`wares/${icon}`), middle(240, 220, 260, 260)),
      text("", name, { ...DARK, size: 60 }, middle(240, 450)),
    ]),
  );
  const dot = shape("", { w: 20, h: 20, radius: 10, fill: "#6b4a32" }, [
    shape("on", { w: 20, h: 20, radius: 10, fill: "#f2b84a" }),
  ]);
  const page = await add(
    box("page", { w: 750, h: 1334 }, [
      pageView("cards", { y: 200, w: 750, h: 700 }, cards, pageDots(middle(375, 670, 0, 20), dot)),
      key("back", "←", { x: 125, y: 960, w: 200 }),
      key("on", "→", { x: 425, y: 960, w: 200 }),
      text("number", "1/4", LIGHT, middle(375, 1006)),
    ]),
  );
  const [cardsNode, back, on, number] = page.children;
  const view = cardsNode.getComponent(PageView)!;
  back.on("click", () => view.turnTo(view.pageIndex - 1));
  on.on("click", () => view.turnTo(view.pageIndex + 1));
  // The number is changed here and not by the arrows, so a swipe updates it as well. Page indexes
  // start at 0, hence the + 1; the initial "1/4" fits the four cards.
  cardsNode.on("page-turned", () =>
    Object.assign(labelOf(number), { text: `${view.pageIndex + 1}/${view.pageCount}` }),
  );
});

export const pinch = tile("A map under one finger or two, with buttons on it", async ({ add }) => {
  // Four houses to a row: index 5 is in column 1 of row 1, at x -240 + 160 = -80 and y 200 - 190 =
  // 10.
  const houses = WARES.map(([icon], index) =>
    button(icon, at(-240 + (index % 4) * 160, 200 - Math.floor(index / 4) * 190, 130, 130), [
      picture("", art("ui/wood"), { w: 130, h: 130 }),
      picture("", art(`wares/${icon}`), middle(65, 65)),
    ]),
  );
  const map = shape("map", { ...middle(325, 400, 1100, 1100), radius: 80, fill: "#3d6b4f" }, houses);
  const frame = await add(mask("frame", { x: 50, y: 200, w: 650, h: 800 }, [map]));
  const [ground] = frame.children;
  // `apart` is the last used distance between two fingers, or 0 for one finger. `wandered` is the
  // length of the path since the start of the touch, so moving back and forth adds up.
  let [apart, wandered] = [0, 0];
  frame.addComponent(TouchArea, { multitouch: true });
  // The capture phase is used because buttons don't let their touches bubble.
  frame.on(capturing("touch-start"), ({ fingers }: Touch) => {
    [apart, wandered] = [distance(fingers), 0];
  });
  frame.on(capturing("touch-move"), (touch: Touch) => {
    wandered += touch.delta.length;
    // Short movements are left to the buttons, so an unsteady tap can still press a house. `apart`
    // isn't updated until then, so the first scaling also includes what the fingers have spread
    // meanwhile.
    if (wandered < 12) return;
    touch.claim();
    const before = apart;
    apart = distance(touch.fingers);
    // The scale follows the ratio of the distances: from 200 to 250 apart, a scale of 1 becomes
    // 1.25. A distance of 0 means a single finger, which moves the map instead.
    if (apart) ground.setScale(clamp((ground.scaleX * apart) / before, 0.8, 2.5));
    else ground.setPosition(ground.x + touch.delta.x, ground.y + touch.delta.y);
  });
});

/**
 * The 0 for a missing second finger is what the listener above uses to choose between moving and
 * scaling.
 */
const distance = ([one, other]: readonly Finger[]) => (other ? one.location.distanceTo(other.location) : 0);
