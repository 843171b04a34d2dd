/*
 * Draws the pictures of this bundle as SVG text, made anew at each call of `draw`. The bodies are
 * strings, or functions where a color or a stop varies, and `svg` wraps them in a root element.
 * The exported table pairs each drawing with options such as density and slices.
 */
import type { Pictures } from "#art/recipe";

/**
 * Without a viewBox, the side doesn't scale the body: the star, drawn within 200, takes up just
 * the upper left quarter of a side of 400.
 */
const svg = (side: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}">${body}</svg>`;

/**
 * `inner` is the share of the radius that stays fully white: 0.6 gives a disc of about 38 units
 * before the fade begins.
 */
const glow = (inner: number) =>
  `<radialGradient id="g"><stop offset="${inner}" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
  <circle cx="64" cy="64" r="64" fill="url(#g)"/>`;

const sunset = `<linearGradient id="s" x2="0" y2="1"><stop stop-color="#3f7fd8"/><stop offset=".75" stop-color="#ffd9a0"/></linearGradient>
  <rect width="200" height="200" fill="url(#s)"/><circle cx="56" cy="58" r="26" fill="#fff3b0"/>
  <path d="M0 160 60 112 100 140 150 78 200 136V200H0Z" fill="#7b6aa8"/>
  <path d="M0 170Q60 140 120 168T200 160V200H0Z" fill="#2f9a63"/>`;

/**
 * With its stroke, the face spans 20 to 120. That leaves the blurred shadow a margin of 20 in the
 * side of 140, the same number as `overhang`.
 */
const panel = `<filter id="b" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="6"/></filter>
  <rect x="20" y="26" width="100" height="100" rx="28" filter="url(#b)"/>
  <rect x="23" y="23" width="94" height="94" rx="25" fill="#fbefd5" stroke="#b9772e" stroke-width="6"/>
  ${[42, 98].flatMap((x) => [42, 98].map((y) => `<circle cx="${x}" cy="${y}" r="5" fill="#b9772e"/>`)).join("")}`;

const star = (fill: string) =>
  `<path d="M100 14 126 70 187 78 142 120 154 181 100 151 46 181 58 120 13 78 74 70Z" fill="${fill}" stroke="${fill}" stroke-width="16" stroke-linejoin="round"/>`;

const ring = `<circle cx="100" cy="100" r="78" fill="none" stroke="#fff" stroke-width="36"/>`;

/** Dark at its edge and transparent in the middle, to cover the hard edge of a hole. */
const rim = `<filter id="r" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="9"/></filter>
  <path d="M-80-80H240V240H-80ZM64 22Q22 22 22 64V96Q22 138 64 138H96Q138 138 138 96V64Q138 22 96 22Z" fill="#100a20" fill-rule="evenodd" filter="url(#r)"/>`;

export default {
  sunset: { draw: () => svg(200, sunset), density: 2 },
  panel: { draw: () => svg(140, panel), density: 2, overhang: 20, slices: 32 },
  star: { draw: () => svg(200, star("#fff")), density: 2 },
  "star-in-corner": { draw: () => svg(400, star("#ffc83d")), trim: true },
  ring: { draw: () => svg(200, ring), density: 2 },
  rim: { draw: () => svg(160, rim), density: 1, slices: 76 },
  glow: { draw: () => svg(128, glow(0.1)) },
  brush: { draw: () => svg(128, glow(0.6)) },
} satisfies Pictures;
