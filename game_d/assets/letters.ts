import type { Font } from "#art/recipe";

export default [
  { family: "Fredoka", source: "@fontsource/fredoka/files/fredoka-latin-700-normal.woff2" },
  {
    family: "ZCOOL KuaiLe",
    source: "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2",
  },
] satisfies Font[];
