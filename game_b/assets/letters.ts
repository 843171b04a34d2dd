import type { Font } from "#art/recipe";
import { tables } from "../data";

const noto = (weight: number) =>
  `@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff2`;

const { Language, Task, Chat, Dialogue } = tables();

/** The texts that a new player reads first. */
const OPENING = JSON.stringify([Language, Task.slice(0, 12), Chat.slice(0, 40), Dialogue.slice(0, 60)]);

export default [
  {
    family: "ZCOOL KuaiLe",
    source: "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2",
    early: "",
  },
  { family: "Noto Sans SC", source: noto(700), early: OPENING },
  // The digits of the rounded font look odd, so signs use these instead.
  { family: "Figures", source: noto(900), only: "0123456789/()+.%-" },
  { family: "Amounts", source: noto(900), only: "0123456789/()+.%-:,x×万亿" },
] satisfies Font[];
