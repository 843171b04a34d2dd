import type { Font } from "#art/recipe";

const noto = (weight: number) =>
  `@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff2`;

export default [
  { family: "ZCOOL KuaiLe", source: "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2" },
  { family: "Noto Sans SC", source: noto(700) },
  // The round letters have odd figures: these take their place in signs, too.
  { family: "Figures", source: noto(900), only: "0123456789.,:/+-%()[]x×万亿" },
] satisfies Font[];
