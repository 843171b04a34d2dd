/*
 * Shows the figures on test tiles: interactive ones, strips of still frames, a crowd, and groups
 * in rows. Each tile loads a figure's assets through `load`, puts it on the canvas with `stand`
 * and then starts an animation or picks a skin. The strips move time forward by hand with `wind`
 * and then stop it, so that a frame shows the same moment each time.
 */
import { assets } from "#engine/assets";
import { Label } from "#engine/draw";
import { Skeleton, SkeletonData, type SkeletonSource } from "#engine/figures";
import { box, text } from "#engine/layout";
import { Node } from "#engine/node";
import { tile } from "#tools/tile";
import { hand } from "../hunt/hand";
import { BEASTS, OTHERS, SPEAKERS, STAFF } from "./cast/names";
import { SCENES } from "./motions/scenes";
import { beast, bird, person } from "./skeletons";
import { boxingSkeletons } from "./story/games";
import { jadePlotSkeletons, slapSkeletons } from "./story/jade-plot";

const INK = { font: "Noto Sans SC", size: 26, fill: "#4a2b3c" };
const CREAM = "#f6e7c8";

/**
 * The assets are loaded side by side, and the data is built after the last one has arrived. If one
 * fails, the whole call fails.
 */
async function load(source: SkeletonSource): Promise<SkeletonData> {
  await Promise.all(source.needs.map(({ kind, address }) => assets.load(kind, address)));
  return new SkeletonData("tile", source);
}

/**
 * `y` counts downwards for callers and is negated for the node. The anchor is at the middle of the
 * lower edge, so the position marks where the figure stands.
 */
function stand(root: Node, data: SkeletonData, x: number, y: number, scale = 1): Skeleton {
  const node = root.addChild(new Node(data.name));
  node.setAnchor(0.5, 0);
  node.setPosition(x, -y);
  node.setScale(scale);
  return node.addComponent(Skeleton, { data });
}

/** Advances the animation without the clock. */
function wind(skeleton: Skeleton, seconds: number): void {
  // Small steps of a sixtieth of a second are used instead of one jump, so anything that builds up
  // from frame to frame can follow. The last step may go slightly past `seconds`.
  for (let left = seconds; left > 0; left -= 1 / 60) skeleton.lateUpdate(1 / 60);
}

/** A person, an animal and a thing. Each button plays an animation once, or changes the skin. */
export const living = tile("Figures: what each can do", { background: CREAM }, async ({ root, add, button }) => {
  // All three figures write to this one label, so it shows just the latest event.
  const heard = (await add(text("heard", "events", INK, { x: 20, y: 20 }))).getComponent(Label)!;
  const cast: [string, SkeletonSource, x: number, y: number, scale: number][] = [
    ["大舅妈", person("aunt"), 200, 560, 1],
    ["猫先生", beast("cat"), 560, 560, 1.4],
    ["绳子", hand, 375, 1250, 1],
  ];
  for (const [title, source, x, y, scale] of cast) {
    const data = await load(source);
    const skeleton = stand(root, data, x, y, scale);
    skeleton.play(data.animations[0], true);
    skeleton.onEvent = ({ name, animation }) => {
      heard.text = `${title}: ${name} (${animation})`;
    };
    for (const name of data.animations) button(`${title} ${name}`, () => skeleton.play(name));
    for (const name of data.skins) button(`${title} skin ${name}`, () => Object.assign(skeleton, { skin: name }));
  }
});

/**
 * Looping animations are sampled in their second round, at equal distances: a loop of 2 seconds is
 * shown at 2, 2.33 and so on up to 3.67. The others are sampled from 6% to 96% of their length,
 * closest together in the middle.
 */
const [EVEN, ONCE] = [[0, 1, 2, 3, 4, 5].map((phase) => 1 + phase / 6), [0.06, 0.26, 0.4, 0.54, 0.68, 0.96]];

/** Six frames of each animation. */
const strips = (title: string, source: SkeletonSource, names: readonly string[]) =>
  tile(`Figures: ${title}`, { background: CREAM }, async ({ root, add }) => {
    const data = await load(source);
    for (const [row, name] of names.entries()) {
      const { loop, length } = source.animations[name];
      for (const [column, moment] of (loop ? EVEN : ONCE).entries()) {
        const skeleton = stand(root, data, 70 + column * 122, 250 + row * 258, 0.55);
        // The figure first runs for 0.2 seconds without the chosen animation, so that animation
        // starts from a figure already in motion.
        wind(skeleton, 0.2);
        skeleton.play(name, loop);
        wind(skeleton, length * moment);
        // This has to come after the winding. From here on the engine's own updates leave the
        // frame as it is.
        skeleton.timeScale = 0;
      }
    }
    await add(
      box(
        "names",
        {},
        names.map((name, row) => text("name", name, INK, { x: 12, y: 254 + row * 258 })),
      ),
    );
  });

const hero = person("hero", SCENES, { holds: false });
const MOTIONS = Object.keys(hero.animations);
/**
 * Each tile takes six names, and the last one takes whatever is left from index 30. New animations
 * therefore appear there without a change here.
 */
export const motions = strips("motions", hero, MOTIONS.slice(0, 6));
export const motions2 = strips("motions 2", hero, MOTIONS.slice(6, 12));
export const motions3 = strips("motions 3", hero, MOTIONS.slice(12, 18));
export const motions4 = strips("motions 4", hero, MOTIONS.slice(18, 24));
export const motions5 = strips("motions 5", hero, MOTIONS.slice(24, 30));
export const motions6 = strips("motions 6", hero, MOTIONS.slice(30));

const { "skel/shy": slaps, "skel/whx": isSlapped } = slapSkeletons;
export const slapping = strips("who slaps", slaps, ["idle_b", "shan", "shan2", "shan3"]);
export const slapped = strips("who is slapped", isSlapped, ["idle", "shouji", "shouji2", "shouji3"]);
export const banker = strips("a banker is struck", jadePlotSkeletons["skel/wdq"], [
  "jingya",
  "idle_jingya",
  "speak_jingya",
  "aida",
  "idle_aida",
]);
export const fight = strips("a fight", boxingSkeletons["skel/uncle"], [
  "bao",
  "idle2",
  "shouji1",
  "shouji2",
  "gongji1",
  "gongji2",
]);

export const crowd = tile("Figures: 30 runners", { background: CREAM }, async ({ root }) => {
  const all = await Promise.all(
    [person("aunt"), person("hero"), beast("dog"), bird("goose"), person("cook")].map(load),
  );
  for (let i = 0; i < 30; i++) {
    // Thirty skeletons share five sets of data. Number 13 is the goose, in column 1 and row 2, at
    // 208, 760.
    const skeleton = stand(root, all[i % all.length], 90 + (i % 6) * 118, 260 + Math.floor(i / 6) * 250, 0.5);
    skeleton.play("run", true);
  }
});

export const speaker = tile(
  "Figures: as large as in a dialogue, and fading",
  { background: CREAM },
  async ({ root }) => {
    const [boss, uncle] = await Promise.all([person("boss"), person("uncle")].map(load));
    const large = stand(root, boss, 470, 1560, 2.8);
    large.play("talk", true);
    large.say("你还有脸回来？", 3);
    // Opacity goes from 0 to 255. It is set on the node of the figure, and the three copies stand
    // 420 apart.
    for (const [i, opacity] of [255, 150, 60].entries()) {
      const faded = stand(root, uncle, 110, 420 + i * 420, 0.9);
      faded.play("laugh", true);
      faded.node.opacity = opacity;
    }
  },
);

const group = (title: string, all: readonly SkeletonSource[]) =>
  tile(title, { background: CREAM }, async ({ root }) => {
    // All data is loaded before the first figure is placed, and the order of the list is kept.
    // There are four in a row, so index 5 is at 291, 730.
    for (const [i, data] of (await Promise.all(all.map(load))).entries())
      stand(root, data, 125 + (i % 4) * 166, 360 + Math.floor(i / 4) * 370, 0.78).play("idle", true);
  });

const PEOPLE = (["hero", ...SPEAKERS, ...OTHERS] as const).map((name) => person(name));
export const family = group("Figures: the cast", PEOPLE.slice(0, 12));
export const others = group("Figures: more of the cast", PEOPLE.slice(12, 25));
/**
 * The open slice picks up the people after the first 25, so a longer cast still appears, ahead of
 * the animals.
 */
export const extras = group("Figures: extras", [...PEOPLE.slice(25), ...BEASTS.map((name) => beast(name))]);

export const staff = group(
  "Figures: staff",
  STAFF.map((name) => person(name)),
);

export const skins = tile("Figures: skins", { background: CREAM }, async ({ root }) => {
  const all = [person("cousin"), person("fighter"), person("walker"), beast("deer"), beast("pig"), bird("goose")];
  for (const [row, source] of all.entries()) {
    const data = await load(source);
    // The skins of a figure share one set of data, since the skin is chosen on each skeleton. A
    // figure with more skins just gets a longer row.
    for (const [column, skin] of data.skins.entries())
      stand(root, data, 110 + column * 180, 250 + row * 270, 0.62).skin = skin;
  }
});
