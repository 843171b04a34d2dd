/*
 * Lists the fonts of the gallery with their source files and, where given, their weights.
 */
import type { Font } from "#art/recipe";

/**
 * The weight is part of the file name, so each weight of a family needs an entry of its own, as
 * 400 and 700 of Noto Sans SC have.
 */
const chinese = (name: string, weight: number) =>
  `@fontsource/${name}/files/${name}-chinese-simplified-${weight}-normal.woff2`;

export default [
  { family: "Noto Sans SC", source: chinese("noto-sans-sc", 400), weight: "400" },
  { family: "Noto Sans SC", source: chinese("noto-sans-sc", 700), weight: "700" },
  { family: "Noto Serif SC", source: chinese("noto-serif-sc", 700), weight: "700" },
  { family: "Noto Serif SC", source: chinese("noto-serif-sc", 900), weight: "900" },
  { family: "Ma Shan Zheng", source: chinese("ma-shan-zheng", 400) },
  { family: "ZCOOL KuaiLe", source: chinese("zcool-kuaile", 400), weight: "400" },
  { family: "Fredoka", source: "@fontsource/fredoka/files/fredoka-latin-700-normal.woff2" },
] satisfies Font[];
