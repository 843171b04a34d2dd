/*
 * Lists one font family in two weights, with a separate file for each.
 */
import type { Font } from "#art/recipe";

export default [700, 900].map((weight) => ({
  family: "Noto Serif SC",
  source: `@fontsource/noto-serif-sc/files/noto-serif-sc-chinese-simplified-${weight}-normal.woff2`,
  weight: `${weight}`,
  early: "",
})) satisfies Font[];
