import type { SoundConf } from "../../framework";

const EFFECTS = ["click", "coin", "complete", "diaoke", "success", "fail", "ju", "star"];
const FLOURISHES = ["panelRises", "panelCloses", "titleStamps", "workOnShelf", "lockOpens", "superMine", "refusal"];

export const SoundTable: SoundConf = {
  bg: { url: "sounds/bg.mp3", type: "music" },
  ...Object.fromEntries(
    [...EFFECTS, ...FLOURISHES].map((name) => [name, { url: `sounds/${name}.mp3`, type: "effect" }]),
  ),
};
