/*
 * Draws what can be caught, from 90010 to 91045. Most entries call `fish` with the name of a body
 * shape and options for colours, markings, eyes and extras, so a new kind is usually a new
 * combination. Two are plain emoji, and the last five are built from forms and lines. `itemIcons`
 * turns the table into recipes that share the atlas `items/fishery`.
 */
import { box, fill, linear, oval } from "#art/kit";
import { fish } from "../../art/items/fish";
import { at, draw, form, INK, icon, line } from "../../art/kit";
import { itemIcons } from "./items";

const weed = (x: number, y: number) => {
  // The curves are relative to x, y, the foot of the plant. The first blade rises 46 in two bends,
  // and the second starts 10 to the right and rises 22. With `weed(28, 34)` they end at y -12 and
  // 12.
  const blades = `M${x},${y}q-10,-14 0,-26q8,-10 0,-20M${x + 10},${y}q10,-12 2,-22`;
  // The wide INK line is below the green one and shows 2.25 on either side of it as an outline.
  // Both are joined outlines first, so the blades don't cut into each other.
  return line(blades, INK, 9) + line(blades, "#5fae55", 4.5);
};
const GOLD = "#f3b63f";
/**
 * The inner `at` moves the fish up by 22, and the outer one turns it around the middle of the
 * picture. With 180 it is therefore at y 22 and upside down. A turn in the inner call would spin
 * it on the spot.
 */
const carp = (turn: number) =>
  at(0, 0, at(0, -22, fish("oval", { colour: "#e8413c", pattern: { scales: "#b5303f" } }), 0, 0.76), turn);

/** Items that can be fished. */
export const fisheryIcons = itemIcons("fishery", {
  // In `pattern` the key chooses the kind of marking and the value its colour. The calls in this
  // table give one kind at most.
  90010: () => fish("slim", { colour: "#dfe6f2", pattern: { stripe: "#a9b7cc" } }),
  90011: () => fish("long", { colour: "#e9c76a", pattern: { stripe: "#5a4636" }, scale: 0.72 }),
  90012: () => fish("eel", { colour: "#8a6a4a", pattern: { dots: "#5f4632" }, extras: ["whiskers"] }),
  90013: () => fish("oval", { colour: "#ef5148", eyes: "wide", scale: 0.7 }),
  90014: () => fish("long", { colour: "#8a9a52", pattern: { scales: "#5f6f38" } }),
  90015: () => fish("headed", { colour: "#c9d3e0" }),
  90016: () => fish("oval", { colour: "#b5a67a", pattern: { scales: "#857850" } }),
  90017: () => fish("headed", { colour: "#f2c53c", pattern: { blotches: "#6a5030" }, extras: ["whiskers"] }),
  90018: () => fish("oval", { colour: "#a7a9b8", eyes: "wide" }),
  90019: () => fish("tall", { colour: "#a9cbe6" }),
  90020: () => fish("oval", { colour: "#7fb9c9", eyes: "dizzy", extras: ["nose"] }),
  90021: () => fish("long", { colour: "#3f5578", belly: "#8fa3c0", pattern: { scales: "#2a3a5a" } }),
  90022: () => fish("oval", { colour: "#fbe9c6", fins: "#f5b9a8", pattern: { stripe: "#f0cfa0" } }),
  // The fish and the short line are in one `at`, so they turn by 8 degrees together and stay
  // joined.
  90023: () => at(0, 0, [fish("slim", { colour: "#c2d6de" }), line("M-47,-2L-42,-12", INK, 4)], 8),
  90024: () => fish("oval", { colour: "#ffb48f", eyes: "low", extras: ["bow", "blush"] }),
  90025: () => fish("long", { colour: "#cfd6dc", pattern: { dots: "#2f2a3c" }, spiny: true }),
  90026: () => fish("humped", { colour: "#a3a052", pattern: { blotches: "#6e5230" }, spiny: true }),
  90027: () => fish("oval", { colour: "#fbfbf6", belly: "#ffffff", pattern: { dots: "#23222f" } }),
  90028: () => icon("blowfish", 0, 0, 92),
  90029: () => fish("long", { colour: "#8fa8a0", pattern: { stripe: "#f08aa0" }, eyes: "tired" }),
  90030: () => fish("eel", { colour: "#ff9f3c", pattern: { tiger: "#3b2136" } }),
  90031: () => fish("long", { colour: "#f4faff", belly: "#ff9fb0", pattern: { scales: "#c6d8e8" }, fins: "#dbe9f5" }),
  90032: () => fish("tall", { colour: "#f58fa6", eyes: "low", extras: ["blush"] }),
  90033: () => icon("tropical-fish", 0, 0, 92),
  90034: () => fish("oval", { colour: "#9ed15a", extras: ["whiskers"] }),
  90035: () => fish("snout", { colour: "#8a8f9e", pattern: { plates: "#d5d9e2" }, extras: ["crown"] }),
  90036: () => fish("oval", { colour: "#fbfbf6", belly: "#ffffff", pattern: { collar: "#2f8fe0" } }),
  90037: () => fish("tall", { colour: "#ffc24a", extras: ["fire"] }),
  90038: () => fish("headed", { colour: "#5d6a80", extras: ["beard"] }),
  90039: () => fish("ribbon", { colour: "#5fcf9a", fins: "#2f9f74" }),
  90040: () => fish("long", { colour: GOLD, pattern: { scales: "#b9701f" }, extras: ["beard"], fins: "#e8642e" }),
  91001: () => fish("headed", { colour: "#8d93a6", extras: ["crown"], eyes: "wide" }),
  91002: () => fish("oval", { colour: "#2c3a78", belly: "#3f52a0", pattern: { dots: "#8effa0" } }),
  91003: () =>
    fish("oval", { colour: "#ffcf4a", pattern: { scales: "#d98a1f" }, extras: ["whiskers"], fins: "#ffb02e" }),
  91004: () => fish("long", { colour: "#d12f4a", pattern: { stripe: "#ff8a94" }, spiny: true }),
  91005: () => fish("humped", { colour: "#1f4a40", belly: "#3f8a70", pattern: { blotches: "#122e2a" }, spiny: true }),
  91006: () => fish("tall", { colour: "#eef3fa", belly: "#ffffff", pattern: { scales: "#aebdd2" }, fins: "#c5d2e4" }),
  91007: () => fish("oval", { colour: "#fffdf6", pattern: { koi: "#ef4a32" }, extras: ["coin"], fins: "#ffe9dc" }),
  91008: () => fish("snout", { colour: "#7fd0ea", pattern: { plates: "#e8fbff" } }),
  // Two copies, half a turn apart, so that they circle the middle head to tail.
  91009: () => [carp(0), carp(180)],
  // Only the blue form is turned by -6 degrees; the white signs keep their own coordinates. The
  // weed comes last and grows in front.
  91041: () => [
    at(0, 2, draw(form("M-44,-20L-8,-16L44,-24L42,16L-4,24L-44,18Z", "#2f7fc8", { w: 4.4, by: [-4, -5] })), -6),
    line("M-30,-6V8M-20,-6H-10V2H-20V10H-10M0,-6V10H10M20,-8H30L22,8", "#ffffff", 4.4),
    weed(28, 34),
  ],
  // The lid starts at y -30 and ends at -6, 2 below the top edge of the chest, so no gap shows
  // between them. The lock is centred on 0, 0 and lies across that seam. In the keyhole the flags
  // `1 1` take the long way round the circle, over the top; the short arc would give only a
  // shallow bow.
  91042: () => [
    draw(
      form("M-40,-8H40V34H-40Z", "#8f6a5a", {
        w: 4.4,
        inside: [fill(oval(-24, 30, 18, 10), "#c8643a"), fill(oval(30, 0, 16, 12), "#c8643a")],
      }),
      form("M-44,-30H44V-6H-44Z", "#a37a66", { w: 4.4, by: [-4, -5] }),
      form(box(-10, -12, 20, 24, 4), "#d9b46a", { w: 3, by: [-2, -3] }),
    ),
    fill("M-3,2a4,4 0 1 1 6,0L5,9H-5Z", INK),
  ],
  // The weed is last and rises from y 42 to -4 in front of the white form.
  91043: () => [
    draw(
      form("M-14,-42H14L10,-26C34,-14 36,22 16,40H-16C-36,22 -34,-14 -10,-26Z", "#f4f8ff", {
        w: 4.4,
        inside: [
          line("M-40,-8Q0,2 40,-8M-40,26Q0,36 40,26", "#2f6fc0", 5),
          line("M-16,12q8,-12 16,0t16,0", "#2f6fc0", 4),
        ],
      }),
    ),
    weed(24, 42),
  ],
  // The lower oval spans y 25 to 43 and comes before the bell, whose edge is at 34, so only its
  // lower half hangs out. The pale spots climb by 9 from one to the next: -22, 14, then 12, 5,
  // then 20, -4.
  91044: () => [
    line("M0,-44Q16,-50 14,-36T0,-28", INK, 9) + line("M0,-44Q16,-50 14,-36T0,-28", "#e0b27a", 4),
    draw(
      form(oval(0, 34, 9), "#8a5a2a", { w: 4 }),
      form("M-12,-30H12C26,-20 22,10 40,26V34H-40V26C-22,10 -26,-20 -12,-30Z", "#e3b04a", {
        w: 4.4,
        inside: line("M-40,22H40", "#a8742a", 5),
      }),
    ),
    [-22, 12, 20].map((x, i) => fill(oval(x, 14 - i * 9, 5, 4), "#e8e2d6", { stroke: INK, strokeWidth: 2.4 })),
  ],
  // The green outline is symmetrical about x 0, so a point changed on one side needs the same
  // change with the opposite sign on the other. The ring reaches down to y -25 and overlaps the
  // top of the shaft at -26 by 1, which keeps them joined.
  91045: () =>
    draw(
      form(
        "M-5,-26H5V24Q22,22 30,6L22,8L34,-8L44,10L37,8Q30,40 0,44Q-30,40 -37,8L-44,10L-34,-8L-22,8L-30,6Q-22,22 -5,24Z",
        "#58a58c",
        { w: 4.4, by: [-3, -4] },
      ),
      form("M-20,-22H20V-13H-20Z", "#6fb89c", { w: 4, by: [-2, -3] }),
      form(`${oval(0, -35, 10)}`, linear("#9ad4b8 #3f8a70"), { w: 4, sh: 0, inside: fill(oval(0, -35, 4.5), INK) }),
    ),
});
