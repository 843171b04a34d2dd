import { existsSync, readdirSync } from "node:fs";
import { join } from "node:path";
import { openBrowser } from "../chromium";
import { compare } from "./compare";
import { frames } from "./frames/frames";
import { firstScreens } from "./start/first-screens";

// The second argument is a game for "start". For others it may be "bare", which compares that side with itself.
const [name = "sprites", which] = process.argv.slice(2);
const here = import.meta.dirname;
const hasBothSides = (folder: string) => ["bare.ts", "engine.ts"].every((side) => existsSync(join(here, folder, side)));
const known = [...readdirSync(here).filter(hasBothSides), "start", "frames"];
if (!known.includes(name)) {
  console.error(`There is no bench "${name}", only ${known.join(", ")}.`);
  process.exit(1);
}

const browser = await openBrowser();
try {
  const { passed, figures } = await measure();
  const rounded = (_: string, value: unknown) => (typeof value === "number" ? Number(value.toFixed(3)) : value);
  console.log(JSON.stringify({ name, ...figures, passed }, rounded));
  process.exitCode = passed === false ? 1 : 0;
} finally {
  await browser.close();
}

/** `passed` is missing if the benchmark has no limit. */
function measure(): Promise<{ passed?: boolean; figures: object }> {
  if (name === "start") return firstScreens(browser, which);
  if (name === "frames") return frames(browser);
  return compare(browser, name, ["bare", which ?? "engine"]);
}
