// The upper part of a phone, with the steps by which a player adds the game to the host's sidebar or home screen.
import { box, clipped, fill, linear, type Markup, oval, radial, relief, stroke } from "#art/kit";
import { brass, drawing, shade } from "./materials";

const [WIDTH, HEIGHT] = [232, 272];
/**
 * The screen ends at 345, below the picture's edge at 272, so its lower corners are never seen.
 */
const SCREEN = box(13, 13, WIDTH - 26, HEIGHT + 60, 25);
const PAPER = "#fbf0d4 #eedbb2";
const [INK, LINE] = ["#4a2612", "#b0763a"];

/**
 * Draws the device around `shown`, whose entries are stacked in the order given. The gradient in
 * `ground` lies behind them. The pale reflection, the dark notch and the fade at the bottom come
 * after them, so content can't cover these.
 */
function phone(ground: string, ...shown: Markup[]): string {
  const body = [
    brass(box(0, 0, WIDTH, HEIGHT + 80, 36), { bevel: 2 }),
    fill(box(6, 6, WIDTH - 12, HEIGHT + 70, 31), "#170a05"),
    clipped(SCREEN, fill(SCREEN, linear(ground)), shown, fill("M13 13H150L13 190z", "#fff", { opacity: 0.1 })),
    fill(box(88, 20, 56, 12, 6), "#170a05"),
    fill(box(0, HEIGHT - 22, WIDTH, 22), linear("#120703@0@0 #120703@1@.55")),
  ];
  // The clip leaves 4 at the top and sides but ends exactly at `HEIGHT`, which cuts off the longer
  // body in a straight line.
  return drawing(WIDTH, HEIGHT, clipped(box(-4, -4, WIDTH + 8, HEIGHT + 4), body));
}

/**
 * Here x and y are the upper left corner. The corner radius is half the height of 8, which makes
 * the ends round.
 */
const bar = (x: number, y: number, width: number, opacity = 0.45) => fill(box(x, y, width, 8, 4), LINE, { opacity });

/** The tile behind the game's icon. */
function lacquerTile(x: number, y: number, size: number): Markup {
  // Here x and y are the middle: a size of 92 at x = 100 reaches from 54 to 146. The corners grow
  // with the size.
  const edge = box(x - size / 2, y - size / 2, size, size, size * 0.24);
  return [
    shade(edge, 3, [1, 4], 0.5),
    relief(edge, linear("#c9472f #7c1a10"), { bevel: 2, height: 2, shine: 0.3 }),
    stroke(edge, "#ffd991", 2.4),
  ];
}

/**
 * The three menu lines span 32 to 60 across and 54 to 76 down, so their middle is 46, 65. The ring
 * in `phoneWithFeed` uses the same point, and both must move together.
 */
function feed(): Markup {
  return [
    stroke("M32 54H60M32 65H60M32 76H60", INK, 5),
    [bar(84, 61, 34), bar(128, 61, 34, 0.9), bar(172, 61, 30)],
    clipped(
      box(27, 96, 178, 132, 12),
      fill(box(27, 96, 178, 132), linear("#f3d9a0 #e6b873")),
      fill(oval(168, 128, 15), "#c9472f", { opacity: 0.8 }),
      fill("M27 200Q60 120 88 160T140 168T205 180V228H27z", LINE, { opacity: 0.55 }),
      fill("M27 228Q80 170 116 200T205 196V228z", INK, { opacity: 0.55 }),
    ),
    [bar(27, 240, 140), bar(27, 256, 90)],
  ];
}

/** The host's start page. Its menu is at 46, 65. */
export const phoneWithFeed = () => phone(PAPER, feed(), stroke(oval(46, 65, 26), "#c9472f", 4));

/** The host's sidebar. The game's tile is at 100, 142. */
export function phoneWithSidebar(): string {
  // The order matters: the feed is drawn first, then dimmed, and the drawer with its shadow comes
  // on top at full brightness. Being 186 wide, it leaves a strip of the dimmed feed visible on the
  // right.
  const drawer = box(0, 0, 186, HEIGHT + 40);
  return phone(
    PAPER,
    feed(),
    fill(SCREEN, "#120703", { opacity: 0.5 }),
    shade(drawer, 4, [4, 0], 0.6),
    fill(drawer, linear(PAPER)),
    fill(oval(46, 60, 15), LINE, { opacity: 0.6 }),
    [bar(70, 49, 80, 0.7), bar(70, 64, 52)],
    lacquerTile(100, 142, 92),
    [fill(oval(40, 250, 9), LINE, { opacity: 0.45 }), bar(58, 246, 100)],
  );
}

/** The game's screen, lit at 116, 150. */
export const phoneWithShop = () =>
  phone(
    "#69290f #2a1208",
    stroke("M54 0V210M95 0V210M137 0V210M178 0V210", "#1f130d", 2, { opacity: 0.5 }),
    fill(box(0, 196, WIDTH, 90), linear("#8f4c22 #402112")),
    fill(oval(116, 150, 110), radial("#fff2b8@0@.7 #ffc95a@.45@.25 #ff9a30@1@0")),
  );

/** The home screen. The game's tile is at 116, 142. */
export function phoneWithHome(): string {
  const others = [30, 76, 122, 168].flatMap((x) => [box(x, 46, 34, 34, 9), box(x, 236, 34, 34, 9)]);
  // Only the outer columns have tiles in these rows. They end at 64 and resume at 168, while the
  // game's tile reaches from 72 to 160, which leaves a gap of 8 on both sides.
  const beside = [30, 168].flatMap((x) => [box(x, 102, 34, 34, 9), box(x, 148, 34, 34, 9)]);
  return phone(PAPER, fill([...others, ...beside].join(""), LINE, { opacity: 0.4 }), lacquerTile(116, 142, 88));
}

/** A notification with a bell, above the game's tile at 116, 170. */
export function phoneWithNotice(): string {
  // The notice ends at 46 + 58 = 104 and the game's tile begins at 170 - 44 = 126, so they don't
  // touch.
  const notice = box(24, 46, 184, 58, 14);
  return phone(
    PAPER,
    [shade(notice, 3, [1, 4], 0.45), fill(notice, "#fffaea")],
    fill(`M38 85Q43 80 43 70A11 11 0 0 1 65 70Q65 80 70 85z${oval(54, 89, 4)}`, "#c9472f"),
    [bar(82, 63, 108, 0.8), bar(82, 80, 70)],
    lacquerTile(116, 170, 88),
  );
}
