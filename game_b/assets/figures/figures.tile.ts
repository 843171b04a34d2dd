import { assets } from "#engine/assets";
import { Label } from "#engine/draw";
import { type PersonMotion, Skeleton, SkeletonData, type SkeletonSource } from "#engine/figures";
import { box, text } from "#engine/layout";
import { Node } from "#engine/node";
import { tile } from "#tools/tile";
import { hand } from "../hunt/hand";
import { BEASTS, OTHERS, SPEAKERS } from "./cast/names";
import { SCENES } from "./motions/scenes";
import { beast, bird, person } from "./skeletons";

const INK = { font: "Noto Sans SC", size: 26, fill: "#4a2b3c" };
const CREAM = "#f6e7c8";

async function load(source: SkeletonSource): Promise<SkeletonData> {
  await Promise.all(source.needs.map(({ kind, address }) => assets.load(kind, address)));
  return new SkeletonData("tile", source);
}

function stand(root: Node, data: SkeletonData, x: number, y: number, scale = 1): Skeleton {
  const node = root.addChild(new Node(data.name));
  node.setAnchor(0.5, 0);
  node.setPosition(x, -y);
  node.setScale(scale);
  return node.addComponent(Skeleton, { data });
}

/** Plays on without the clock. */
function wind(skeleton: Skeleton, seconds: number): void {
  for (let left = seconds; left > 0; left -= 1 / 60) skeleton.lateUpdate(1 / 60);
}

/** A person, an animal and a thing; each button plays an animation once, or changes the skin. */
export const living = tile("Figures: what each can do", { background: CREAM }, async ({ root, add, button }) => {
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

const EVEN = [0, 1, 2, 3, 4, 5].map((phase) => 1 + phase / 6);
const ONCE = [0.06, 0.26, 0.4, 0.54, 0.68, 0.96];
const STRIPS: Record<string, number[]> = {
  idle: EVEN,
  talk: EVEN,
  laugh: EVEN,
  cry: EVEN,
  angry: EVEN,
  surprised: ONCE,
  bow: ONCE,
  give: ONCE,
  walk: EVEN,
  slap: [0.08, 0.36, 0.5, 0.56, 0.66, 0.96],
  fall: ONCE,
  cheer: EVEN,
};

for (const [name, { loop }] of Object.entries<PersonMotion>(SCENES)) STRIPS[name] = loop ? EVEN : ONCE;

const strips = (title: string, names: string[]) =>
  tile(title, { background: CREAM }, async ({ root, add }) => {
    const data = await load(person("hero", SCENES, { holds: false }));
    for (const [row, name] of names.entries())
      for (const [column, moment] of STRIPS[name].entries()) {
        const skeleton = stand(root, data, 70 + column * 122, 250 + row * 258, 0.55);
        wind(skeleton, 0.2);
        skeleton.play(name, STRIPS[name] === EVEN);
        wind(skeleton, data.lengthOf(name) * moment);
        skeleton.timeScale = 0;
      }
    await add(
      box(
        "names",
        {},
        names.map((name, row) => text("name", name, INK, { x: 12, y: 20 + row * 258 })),
      ),
    );
  });

export const motions = strips("Figures: motions", Object.keys(STRIPS).slice(0, 6));
export const moreMotions = strips("Figures: more motions", Object.keys(STRIPS).slice(6, 12));
export const sceneMotions = strips("Figures: motions of scenes", Object.keys(STRIPS).slice(12, 18));
export const moreSceneMotions = strips("Figures: more motions of scenes", Object.keys(STRIPS).slice(18));

export const crowd = tile("Figures: 30 runners", { background: CREAM }, async ({ root }) => {
  const all = await Promise.all(
    [person("aunt"), person("hero"), beast("dog"), bird("goose"), person("cook")].map(load),
  );
  for (let i = 0; i < 30; i++) {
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
    for (const [i, opacity] of [255, 150, 60].entries()) {
      const faded = stand(root, uncle, 110, 420 + i * 420, 0.9);
      faded.play("laugh", true);
      faded.node.opacity = opacity;
    }
  },
);

const group = (title: string, all: readonly SkeletonSource[]) =>
  tile(title, { background: CREAM }, async ({ root }) => {
    for (const [i, data] of (await Promise.all(all.map(load))).entries())
      stand(root, data, 125 + (i % 4) * 166, 360 + Math.floor(i / 4) * 370, 0.78).play("idle", true);
  });

const PEOPLE = (["hero", ...SPEAKERS, ...OTHERS] as const).map((name) => person(name));
export const family = group("Figures: the cast", PEOPLE.slice(0, 12));
export const others = group("Figures: more of the cast", PEOPLE.slice(12, 25));
export const extras = group("Figures: extras", [...PEOPLE.slice(25), ...BEASTS.map((name) => beast(name))]);

export const skins = tile("Figures: skins", { background: CREAM }, async ({ root }) => {
  const all = [person("cousin"), person("fighter"), person("walker"), beast("deer"), beast("pig"), bird("goose")];
  for (const [row, source] of all.entries()) {
    const data = await load(source);
    for (const [column, skin] of data.skins.entries())
      stand(root, data, 110 + column * 180, 250 + row * 270, 0.62).skin = skin;
  }
});
