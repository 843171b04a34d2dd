/*
 * Lists the fonts with their family names and source files, checked against the recipe type by
 * `satisfies` without losing their literal shape.
 */
import type { Font } from "#art/recipe";

export default [
  {
    family: "Ma Shan Zheng",
    source: "@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2",
  },
  {
    family: "Noto Serif SC",
    source: "@fontsource/noto-serif-sc/files/noto-serif-sc-chinese-simplified-900-normal.woff2",
  },
  { family: "Noto Sans SC", source: "@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-400-normal.woff2" },
] satisfies Font[];
