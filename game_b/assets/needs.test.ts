import { existsSync, readdirSync, readFileSync } from "node:fs";
import { expect, it } from "vitest";
import type { Contents } from "#engine/assets";
import type { SkeletonSource, thing } from "#engine/figures";
import { type Element, needsOf } from "#engine/layout";
import { type Need, needs } from "../data/needs";

type Thing = ReturnType<typeof thing>;

const bundleOf = ({ path }: Need) => path.split("/")[0];
const groups = new Map<string, Need[]>();
for (const need of needs()) {
  const group = `${bundleOf(need)} ${need.kind}`;
  groups.set(group, [...(groups.get(group) ?? []), need]);
}

it.each([...groups])("%s: all that is asked for exists", async (_, all) => {
  const made = await contentsOf(all[0]);
  const lacking = all.flatMap((need) => {
    const entry = made[need.path.slice(bundleOf(need).length + 1)];
    if (!entry) return [need.path];
    return need.kind === "skeleton" ? partsLacking(need, entry as SkeletonSource) : [];
  });
  expect(lacking).toEqual([]);
});

it("has every animation that things play with the figures among their parts", async () => {
  const lacking = [];
  for (const need of needs().filter(({ kind }) => kind === "skeleton")) {
    const source = await sourceOf(need);
    if (!("layout" in source)) continue;
    for (const figure of figuresIn(source as Thing)) lacking.push(...partsLacking(figure, await sourceOf(figure)));
  }
  expect(lacking).toEqual([]);
});

it("has a recipe for every sound that the pages play", async () => {
  const files = readdirSync("game_b/scripts", { recursive: true, encoding: "utf8" });
  const scripts = files.filter((file) => /(?<!\.test)\.ts$/.test(file));
  const played = scripts.flatMap((file) =>
    [...readFileSync(`game_b/scripts/${file}`, "utf8").matchAll(/"(\w+\/audio\/[\w/-]+)"/g)].map(([, path]) => path),
  );
  const lacking = [];
  for (const path of new Set(played)) {
    const made = await contentsOf({ kind: "sound", path });
    // Some paths name only a folder.
    const inBundle = path.slice(path.indexOf("/") + 1);
    if (!Object.keys(made).some((name) => name === inBundle || name.startsWith(`${inBundle}/`))) lacking.push(path);
  }
  expect(lacking).toEqual([]);
});

/** Read from the recipes, so that nothing has to be drawn for this test. */
async function contentsOf(need: Need): Promise<Record<string, unknown>> {
  const bundle = bundleOf(need);
  const file = { picture: "pictures", sound: "sounds", skeleton: "bundle" }[need.kind];
  if (!existsSync(new URL(`./${bundle}/${file}.ts`, import.meta.url))) return {};
  const { default: contents } = await import(`./${bundle}/${file}.ts`);
  if (need.kind !== "skeleton") return contents;
  const skeletons = (contents as Contents[]).filter(({ kind }) => kind === need.kind);
  return Object.assign({}, ...skeletons.map(({ entries }) => entries));
}

async function sourceOf(need: Need): Promise<SkeletonSource> {
  const made = await contentsOf(need);
  return made[need.path.slice(bundleOf(need).length + 1)] as SkeletonSource;
}

/** The figures that a thing animates, with the animations that they need. */
function figuresIn({ layout, animations }: Thing): Need[] {
  const moves = Object.values(animations).flatMap((motion) => Object.entries(motion.moves ?? {}));
  const walk = (element: Element): Element[] => [element, ...element.children.flatMap(walk)];
  return walk(layout).flatMap((element) => {
    const plays = moves.flatMap(([part, tracks]) => (part === element.name ? (tracks.plays ?? []) : []));
    const played = plays.filter((word) => typeof word === "string");
    if (played.length === 0) return [];
    const [{ address }] = needsOf(element);
    return [{ kind: "skeleton", path: address.replace("://", "/"), animations: [...new Set(played)] }];
  });
}

/** Skins and bones can't be checked here, because they are only known when a skeleton's textures are loaded. */
function partsLacking({ path, animations = [], events = [] }: Need, source: SkeletonSource): string[] {
  const played = Object.values(source.animations).flatMap((animation) => animation.events ?? []);
  const missing = [
    ...animations.filter((name) => !source.animations[name]),
    ...events.filter((name) => !played.some(([, event]) => event === name)),
  ];
  return missing.map((name) => `${path}: ${name}`);
}
