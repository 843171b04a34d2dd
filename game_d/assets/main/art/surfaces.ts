/*
 * Draws the flat and sunken surfaces of the interface: troughs, bar fillings, cards, badges and
 * ribbons. Each function stacks shapes from back to front inside `drawing`, whose margin takes up
 * whatever extends beyond the given size, such as shadows and borders. Colours come from the
 * tables here or from `TONES`, so a new look needs only a new entry.
 */
import { around, box, clipped, fill, linear, oval, polygon, rimmed, stroke } from "#art/kit";
import { blueShadow, drawing, TONES, type Tone, WHITE_LIP } from "./palette";

const DEPTHS = {
  deep: { shade: "#2459A6", floor: "#2E6FC4 #5E9BE6" },
  pale: { shade: "#A9CBEF", floor: "#C3DDF8 #D9EAFB" },
  mint: { shade: "#0B8C62", floor: "#14BD80 #5FE6B0" },
};

/**
 * A sunken area for displays and missing items. Only buttons have a raised lower edge. The white border extends beyond
 * the given size.
 */
export function trough(width: number, height: number, corner: number, depth: keyof typeof DEPTHS): string {
  const { shade, floor } = DEPTHS[depth];
  const field = box(0, 0, width, height, corner);
  // The bluish box is 2 taller than the white one, which shows as a thin lower edge. The floor
  // starts 7 lower than the field and is clipped to it, so a strip of `shade` remains at the top
  // and makes the area look sunken.
  return drawing(
    width,
    height,
    fill(box(-6, -6, width + 12, height + 14, corner + 6), WHITE_LIP),
    fill(box(-6, -6, width + 12, height + 12, corner + 6), "#fff"),
    fill(field, shade),
    clipped(field, fill(box(0, 7, width, height, corner), linear(floor))),
  );
}

/** The filling of a progress bar. */
export function filling(width: number, height: number, tone: "full" | "short" = "full"): string {
  // The highlight starts 12 from both ends, so `width` must be above 24. At 60 x 38 it is 36 wide
  // and about 9 high, and its rounded ends lie within the slices of 19, so they aren't stretched.
  return drawing(
    width,
    height,
    fill(
      box(0, 0, width, height, height),
      linear(tone === "full" ? "#A6F7CF #35DA9C@.45 #12B67B" : "#FFE3A1 #FFB63A@.45 #F08A16"),
    ),
    fill(box(12, 6, width - 24, height * 0.24, height), "#fff", { opacity: 0.6 }),
  );
}

/** A pale background for a picture on a coloured tile. */
export function card(width: number, height: number, corner: number): string {
  return drawing(width, height, fill(box(0, 0, width, height, corner), "#F3FBFF"));
}

/** A round background for an icon. */
export function badge(size: number, tone: Tone): string {
  const half = size / 2;
  // At 112 the coloured disc has a radius of about 47 inside a white one of 56, which leaves a
  // ring of 9. The pale disc behind them is 5 lower and forms the lower edge.
  return drawing(
    size,
    size,
    blueShadow(oval(half, half, half - 3), 6, 10),
    fill(oval(half, half + 5, half), WHITE_LIP),
    fill(oval(half, half, half), "#fff"),
    fill(oval(half, half, half * 0.84), linear(`${TONES[tone].top} ${TONES[tone].low}`)),
    fill(oval(half, half * 0.52, half * 0.56, half * 0.24), "#fff", { opacity: 0.38 }),
  );
}

/** Ribbons for page titles: a curved front with two folded ends. */
const RIBBONS = {
  title: {
    tail: "#E4352B #C81E18",
    fold: "#9E1410",
    hem: "#B81A14",
    front: "#FF7D6B #FF4A3D #EC2C24",
    seam: "#FFD0C4",
  },
  won: { tail: "#FF5A4B #D9281F", fold: "#9E1410", hem: "#D97A08", front: "#FFE98A #FFC933 #FFA51C", seam: "#FFFBE0" },
  lost: { tail: "#5F7FA8 #48658C", fold: "#344C6E", hem: "#3F5A80", front: "#9DB6D4 #7896BC #617FA8", seam: "#DCE8F6" },
};

export function ribbon(width: number, height: number, tone: keyof typeof RIBBONS = "title"): string {
  const color = RIBBONS[tone];
  const bow = 16;
  const [left, middle, right] = [58, width / 2, width - 58];
  const hem = height + bow * 0.2;
  // A quadratic curve reaches only halfway to its control point. The top therefore runs from 16 up
  // to 0 in the middle, with the control at -16. The control of the lower edge is also 2 * `bow`
  // above its ends, so both edges rise by 16 and the front keeps its height.
  const front = `M${left} ${bow}Q${middle} ${-bow} ${right} ${bow}V${hem}Q${middle} ${height - bow * 1.8} ${left} ${hem}Z`;
  // The tail reaches to 92 and the front starts at 58, so they overlap by 34 and no gap shows. The
  // lowest point is 1.2 * `height`, which equals the `height + 20` of the drawing only at a height
  // of 100.
  const tail = `M0 ${height * 0.36}L92 ${height * 0.3}V${height * 1.12}L0 ${height * 1.2}L26 ${height * 0.78}Z`;
  const fold = `M58 ${height * 0.93}L92 ${height * 1.13}V${height * 0.9}Z`;
  const seam = `M${left + 8} ${bow + 9}Q${middle} ${9 - bow} ${right - 8} ${bow + 9}`;
  // The second transform mirrors the left end: x becomes `width - x`, so 92 lands on 468 at a
  // width of 560. The front has to follow both ends to cover where they join.
  return drawing(
    width,
    height + 20,
    blueShadow(front, 7, 16),
    [undefined, `translate(${width} 0) scale(-1 1)`].map((transform) => [
      fill(tail, linear(color.tail), { transform }),
      fill(fold, color.fold, { transform }),
    ]),
    fill(front, color.hem, { transform: "translate(0 6)" }),
    fill(front, linear(color.front)),
    stroke(seam, color.seam, 4, { opacity: 0.8 }),
    tone === "won" ? [96, width - 96].map((x) => ribbonStar(x, height / 2 - 4)) : [],
  );
}

function ribbonStar(x: number, y: number): string {
  // Ten corners at steps of 36 degrees alternate between radius 18 and 9, which gives five points.
  const star = polygon(Array.from({ length: 10 }, (_, i) => around(x, y, i % 2 ? 9 : 18, 36 * i - 90)));
  return rimmed(star, "#fff", "#E88A0C", 8);
}
