import { Dao } from "../scripts/core/dao";
import { ITEM_TYPE } from "../scripts/core/enums";
import type { ItemRow } from "../scripts/core/tables/rows";
import { FIXED_NEEDS } from "./fixed-needs";
import { ITEMS, itemOf } from "./items";
import { ROWS } from "./tables";
import { npcOf } from "./tables/npc";

/** A texture, skeleton or sound that the game may load. The path starts with the bundle's name. */
export interface Need {
  kind: "picture" | "skeleton" | "sound";
  path: string;
  animations?: string[];
  skins?: string[];
  bones?: string[];
  events?: string[];
  loops?: boolean;
  /** The speaker of a voice recording. */
  speaker?: string;
  text?: string;
}

/** The home of a new player. Its room is a separate texture. */
const FIRST_HOME = 1;
/** Marks the lines of voiced scenes that are shown in the dialogue window. */
const WINDOW_LINE = 2;
/** The folder of each voiced scene's recordings. */
const VOICE_FOLDERS = [
  "plot/audio/1",
  "jadePlot/audio/plot",
  "jadePlot/audio/plot",
  "auctionPlot/audio/plot",
  "auctionPlot/audio/plot",
];

/** First those in the code, then those in the tables. Each path appears once per kind. */
export function needs(): Need[] {
  const all = new Map<string, Need>();
  const named = [things(), stones(), carvings(), places(), faces(), figures(), voices()].flat();
  for (const need of [...FIXED_NEEDS, ...named]) all.set(`${need.kind} ${need.path}`, need);
  return [...all.values()];
}

/** Seeds use the icon of their crop. */
function things(): Need[] {
  const [seeds, others] = [ITEMS.filter(isSeed), ITEMS.filter((item) => !isSeed(item))];
  const crops = seeds.map((seed) => itemOf(seed.Crops).Icon);
  return pictures(
    others.map(({ Icon }) => `publicRes/img/itemIcon/${Icon}`),
    crops.flatMap((icon) => [`publicRes/img/seedIcon/${icon}`, `publicRes/img/cropIcon/${icon}`]),
  );
}

function stones(): Need[] {
  const raw = ITEMS.filter(({ Type }) => Type === ITEM_TYPE.jade);
  const cut = ITEMS.filter(({ Type }) => Type === ITEM_TYPE.jadeSlicing);
  return pictures(
    raw.map(({ Icon }) => `jade/img/jadeIcon/${Icon}`),
    ROWS.IdentifyPool.map(({ ItemId }) => `jade/img/jadeIcon/${itemOf(ItemId).Icon}_1`),
    cut.map(({ Icon }) => `jadeSculpture/img/_slicingIcon/${Icon}`),
    ROWS.Slicing.flatMap(({ ItemId, Evaluate }) => {
      const { Icon, Quality } = itemOf(ItemId);
      return [`_icon/${Icon}`, `_light/light_${Quality}`, `_level/level_${Evaluate}`].map(
        (path) => `jadeSlicing/img/${path}`,
      );
    }),
  );
}

function carvings(): Need[] {
  return pictures(
    ROWS.Ornament.flatMap(({ AccId }) => {
      const { Icon, Quality } = itemOf(AccId);
      const own = ["_itemIcon", "_modelIcon", "_itemIcon2"].map((folder) => `${folder}/${Icon}`);
      const byQuality = ["_itemBg", "_itemBg2", "_lightIcon"].map((folder) => `${folder}/icon_${Quality}`);
      return [...own, ...byQuality].map((path) => `jadeSculpture/img/${path}`);
    }),
  );
}

function places(): Need[] {
  const homes = ROWS.Estate.map(({ EstateId }) => EstateId);
  return pictures(
    ROWS.Section.map(({ Pic }) => `gamePlan/img/_icon/${Pic}`),
    homes.map((id) => `houseProperty/img/_icon/icon_${id}`),
    homes.filter((id) => id !== FIRST_HOME).map((id) => `house/img/_bg/bg_${id}`),
  );
}

/** Without the player character's faces: those depend on the player's choice, and are in `fixed-needs.ts`. */
function faces(): Need[] {
  const payees = ROWS.Chat.flatMap(({ SubmitId }) => {
    const task = ROWS.Task.find(({ TaskId }) => TaskId === SubmitId);
    const isPayment = task?.Requirement?.every(([itemId]) => itemId === Dao.goldId);
    return isPayment ? (task!.Value as number[]) : [];
  });
  const ids = [
    ...ROWS.Chat.map(({ TalkNpc }) => TalkNpc),
    ...ROWS.ChatMain.map(({ icon }) => icon),
    ...payees,
    ...[...ROWS.Pauper, ...ROWS.Blow].map(({ NpcId }) => npcOf(NpcId).Profile),
  ];
  return pictures(others(ids).map((id) => `publicRes/img/profile/${id}`));
}

/** The characters that speak in dialogues, and the figures for begging. */
function figures(): Need[] {
  const windowLines = ROWS.Chapter.filter(({ Type }) => Type === WINDOW_LINE);
  const speakers = [
    ...ROWS.Dialogue.map(({ TalkNpc }) => TalkNpc),
    ...windowLines.flatMap(({ NpcId, Complete, DarkNpc }) => [NpcId, Complete, DarkNpc]),
  ];
  const roles = others(speakers).flatMap((id) => {
    const { File, FileAction } = npcOf(id);
    return File ? [skeleton(`publicRes/skel/roleSkel/${File}`, [FileAction!])] : [];
  });
  return [...roles, ...ROWS.Pauper.map(({ Animate }) => skeleton(`beg/skel/${Animate}`, ["idle", "qitao", "duobi"]))];
}

function voices(): Need[] {
  const scenes = ROWS.Chapter.map(({ Id, Dub, NpcName, Text }) =>
    voice(`${VOICE_FOLDERS[Id - 1]}/${Dub}`, NpcName, Text),
  );
  const messages = ROWS.Chat.filter(({ Voice }) => Voice).map(({ Voice, NpcName }) => {
    const { Text } = ROWS.Voice.find(({ VoiceId }) => VoiceId === Voice)!;
    return voice(`chat/audio/${Voice}`, NpcName!, Text);
  });
  return [...scenes, ...messages];
}

const isSeed = ({ Type }: ItemRow) => Type === ITEM_TYPE.seed;
const others = (ids: (number | null)[]) => [...new Set(ids)].filter((id) => id && id !== Dao.selfNpcId) as number[];
const pictures = (...paths: string[][]) => paths.flat().map((path): Need => ({ kind: "picture", path }));
const skeleton = (path: string, animations: string[]): Need => ({ kind: "skeleton", path, animations });
const voice = (path: string, speaker: string, text: string): Need => ({ kind: "sound", path, speaker, text });
