// npm run sounds -- game_a[/bundle] [measure | balance | board]
// Analyses sounds with numbers and pictures, without listening.
import { existsSync, mkdirSync, readdirSync } from "node:fs";
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { isTune, RATE, record, type SoundRecipe, type SoundRecipes } from "#art/sound";
import { balance } from "./balance";
import { drawBoard } from "./board";
import { clashes, returningBars } from "./clashes";
import { line } from "./measure";

const [place, task = "measure"] = process.argv.slice(2);
const [game, only] = place.split("/");
const bundles = (only ? [only] : readdirSync(`${game}/assets`)).filter((bundle) => existsSync(fileOf(bundle)));
const recipes = (await Promise.all(bundles.map(recipesIn))).flat();

if (task === "board") {
  mkdirSync("shots", { recursive: true });
  const clips = recipes.map(([name, recipe]) => ({ name, sound: record(recipe).channels[0] }));
  await drawBoard(clips, `shots/${place.replace("/", "-")}-sounds.png`);
  console.log(`shots/${place.replace("/", "-")}-sounds.png`);
} else if (task === "balance") {
  for (const [name, recipe] of recipes) if (isTune(recipe)) console.log([name, ...balance(recipe)].join("\n"));
} else {
  for (const [name, recipe] of recipes) {
    const { channels, loop } = record(recipe);
    console.log(line(name, channels, RATE, loop));
    if (isTune(recipe)) console.log([...clashes(recipe), returningBars(recipe)].join("\n"));
  }
}

function fileOf(bundle: string): string {
  return resolve(game, "assets", bundle, "sounds.ts");
}

async function recipesIn(bundle: string): Promise<[string, SoundRecipe][]> {
  const { default: recipes } = (await import(pathToFileURL(fileOf(bundle)).href)) as { default: SoundRecipes };
  return Object.entries(recipes).map(([path, recipe]) => [`${bundle}/${path}`, recipe]);
}
