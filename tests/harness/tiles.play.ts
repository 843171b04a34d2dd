import { playThrough } from "#tests/play";
import { allTileFiles } from "#tools/site";

// A small screen, only to save time.
for (const file of allTileFiles().filter((file) => !file.startsWith("tools/")))
  playThrough(file, `${file} runs without errors`, { size: "195x422" }, (game) => game.tour(() => game.step(0.2)));
