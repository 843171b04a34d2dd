// npm run sounds -- game_a [measure | balance | board]: for those who can't listen, or don't trust their ears.
import { existsSync, mkdirSync, readdirSync } from "node:fs";
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { isTune, RATE, record, type SoundRecipes } from "#art/sound";
import { balance } from "./balance";
import { drawBoard } from "./board";
import { clashes, returningBars } from "./clashes";
import { line } from "./measure";

const [game, task = "measure"] = process.argv.slice(2);
const files = readdirSync(`${game}/assets`).map((bundle) => resolve(game, "assets", bundle, "sounds.ts"));
const modules = await Promise.all(files.filter(existsSync).map((file) => import(pathToFileURL(file).href)));
const recipes = Object.entries<SoundRecipes[string]>(Object.assign({}, ...modules.map((module) => module.default)));

if (task === "board") {
  mkdirSync("shots", { recursive: true });
  const clips = recipes.map(([name, recipe]) => ({ name, sound: record(recipe).channels[0] }));
  await drawBoard(clips, `shots/${game}-sounds.png`);
  console.log(`shots/${game}-sounds.png`);
} else if (task === "balance") {
  for (const [name, recipe] of recipes) if (isTune(recipe)) console.log([name, ...balance(recipe)].join("\n"));
} else {
  for (const [name, recipe] of recipes) {
    const { channels, loop } = record(recipe);
    console.log(line(name.replace(/.*\//, ""), channels, RATE, loop));
    if (isTune(recipe)) console.log([...clashes(recipe), returningBars(recipe)].join("\n"));
  }
}
