import { expect, test } from "vitest";
import { noticesOf } from "./notices";

test.each([
  ["game_a", ["pixi.js/lib/index.mjs"], ["pixi.js", "@fontsource/noto-serif-sc"]],
  [
    "game_d",
    ["three/build/three.core.js", "three/build/three.module.js"],
    ["@fontsource/fredoka", "@fontsource/zcool-kuaile", "@iconify-json/fluent-emoji", "three"],
  ],
])("%s ships the licences of its code, fonts and emoji, and no others", async (game, modules, packages) => {
  const notices = await noticesOf(game, ["/game/start.ts", ...modules.map((path) => `/node_modules/${path}`)]);
  const parts = notices.split(/\n-{80}\n/).map((part) => part.trim());
  expect(parts.map((part) => part.split(" ")[0]).sort()).toEqual(packages.toSorted());
  for (const part of parts) expect(part).toMatch(/copyright[\s\S]*(permission is hereby granted|open font license)/i);
});
