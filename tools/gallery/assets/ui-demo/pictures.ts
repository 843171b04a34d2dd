/*
 * Draws the pictures of the UI demo as SVG text: shaded plates for panels and controls, and an
 * emoji for each of the wares. `plate` and `icon` return recipes, which the exported table files
 * under the paths that the demo's addresses use.
 */
import { emoji } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { WARES } from "./wares";

const svg = (w: number, h: number, [top, foot]: string[], body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><linearGradient id="shade" x2="0" y2="1">
    <stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>${body}</svg>`;

/**
 * By default the size is two corners plus 8 for the middle, so a radius of 12 gives 32. The rect
 * is inset by 2 because its stroke reaches 1.5 beyond the edge.
 */
const plate = (colors: string[], rim: string, radius: number, size = 2 * radius + 8) => ({
  draw: () =>
    svg(
      size,
      size,
      colors,
      `<rect x="2" y="2" width="${size - 4}" height="${size - 4}" rx="${radius - 2}"
      fill="url(#shade)" stroke="${rim}" stroke-width="3"/>`,
    ),
  slices: radius,
  density: 2,
});

const icon = (name: string) => ({ draw: () => svg(96, 96, ["#000", "#000"], emoji(name, 96)), density: 2 });

/**
 * The knob is a full circle with no straight middle to stretch, so the slices from `plate` are
 * cleared.
 */
export default {
  "ui/gold": plate(["#ffdf94", "#d9952f"], "#ffe7a4", 40, 88),
  "ui/gold-down": plate(["#f2c262", "#cf8a28"], "#f7d488", 40, 88),
  "ui/grey": plate(["#9a9084", "#6a6157"], "#aaa094", 40, 88),
  "ui/wood": plate(["#96633a", "#5c3419"], "#b0763a", 40, 88),
  "ui/red": plate(["#c9472f", "#7c1a10"], "#dd9f4a", 40, 88),
  "ui/paper": plate(["#f9ecce", "#eedbb2"], "#b0763a", 20, 96),
  "ui/lacquer": plate(["#2e1c12", "#170c06"], "#a9682a", 20, 96),
  "ui/groove": plate(["#120703", "#2e1c12"], "#dd9f4a", 12),
  "ui/knob": { ...plate(["#ffe7a4", "#c8862f"], "#5a2c0a", 32, 64), slices: undefined },
  ...Object.fromEntries(WARES.map(([name]) => [`wares/${name}`, icon(name)])),
} satisfies Pictures;
