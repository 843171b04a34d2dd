import { expect, it } from "vitest";
import { Dao } from "../../scripts/core/dao";
import { BUILDING_ID, GAME_ID, TASK_TYPE } from "../../scripts/core/enums";
import { MOODS } from "../../scripts/core/moods";
import { parseCells } from "../../scripts/core/tables/parse-cells";
import { ROWS } from "../tables";
import { npcOf } from "../tables/npc";
import { SCRIPTS } from ".";
import type { Script } from "./script";

const { house, slum, richArea, shop, quarry, wish, pub, downstairs, refuge } = BUILDING_ID;
/** Buildings on whose page a dialogue can open. */
const STAGES = [house, slum, richArea, shop, quarry, wish, pub, downstairs, refuge];
const HERO = npcOf(Dao.selfNpcId).Name;
const ELDEST_UNCLE = "大舅";
/** The button of a reply shortens texts that are longer, punctuation included. */
const REPLY_LETTERS = 8;

const LINES = SCRIPTS.flatMap((script) =>
  script.lines.map(([speaker, text, effect = {}], at) => ({
    script,
    speaker,
    text,
    effect,
    before: script.lines[at - 1],
  })),
);

const sceneOf = (script: Script | undefined) => (script && "scene" in script ? script.scene : undefined);

it("has consecutive scripts without gaps", () => {
  expect(SCRIPTS.map(({ id }) => id)).toEqual(SCRIPTS.map((_, at) => 10_000 + at));
  expect(SCRIPTS.filter(({ lines }) => lines.length === 0)).toEqual([]);
});

it("has each dialogue at the building to which the player is guided", () => {
  const lost = SCRIPTS.filter((script, at) => {
    const scene = sceneOf(script);
    if (scene === undefined) return false;
    const before = SCRIPTS[at - 1];
    const isSentDown = before?.lines.some(([, , effect]) => effect?.game === GAME_ID.goDownstairs);
    return !STAGES.includes(scene) || (scene === downstairs && !(sceneOf(before) === house && isSentDown));
  });
  expect(lost).toEqual([]);
  expect([sceneOf(SCRIPTS[0]), sceneOf(SCRIPTS[3])]).toEqual([undefined, house]);
});

it("has lines that the game doesn't parse as numbers or JSON", () => {
  const misread = LINES.filter(({ text }) => {
    const row = { text };
    parseCells(row);
    return text !== "" && (row.text !== text || !Number.isNaN(Number(text)));
  });
  expect(misread).toEqual([]);
});

it("has moods only in dialogues, and the hero only those of his portraits", () => {
  const PORTRAITS = 5;
  const unseen = LINES.filter(({ script, speaker, effect: { mood } }) => {
    if (!mood) return false;
    return "chat" in script || !speaker || (speaker === HERO && MOODS.indexOf(mood) >= PORTRAITS);
  });
  expect(unseen).toEqual([]);
});

it("changes the weather in dialogues only with lines whose start is recorded", () => {
  const unnoticed = LINES.filter(
    ({ script, before, effect: { sky, task } }) => sky && "scene" in script && before && task === undefined,
  );
  expect(unnoticed).toEqual([]);
});

it("has separate lines without text for gifts and payments in chats", () => {
  const wrong = LINES.filter(({ script, speaker, text, effect }) => {
    const isChat = "chat" in script;
    const isSilent = effect.submit !== undefined || (isChat && effect.gift !== undefined);
    return (text === "") !== isSilent || (isChat && effect.gift && speaker === HERO);
  });
  expect(wrong).toEqual([]);
});

it("has replies that fit on their buttons", () => {
  const replies = LINES.filter(({ script, speaker }) => "chat" in script && speaker === HERO);
  expect(replies.map(({ text }) => text).filter(({ length }) => length > REPLY_LETTERS)).toEqual([]);
});

it("submits only what the previous line has asked for", () => {
  const wrong = LINES.filter(({ script, speaker, effect, before }) => {
    if (!effect.submit) return false;
    const task = ROWS.Task.find(({ TaskId }) => TaskId === effect.submit);
    const isAsked = before?.[2]?.task === effect.submit && task?.type === TASK_TYPE.submitItem && task.Requirement;
    return speaker !== HERO || !("chat" in script) || !isAsked;
  });
  expect(wrong).toEqual([]);
});

it("unlocks random orders once, in a dialogue, and the street fight with the uncle's line", () => {
  const releasing = (game: GAME_ID) =>
    LINES.filter(({ effect }) => effect.game === game).map(({ script, speaker }) => [
      sceneOf(script) ?? "chat",
      speaker,
    ]);
  expect(releasing(GAME_ID.unlockRandomIndent)).toEqual([[expect.any(Number), expect.any(String)]]);
  expect(releasing(GAME_ID.boxingPlot)).toEqual([[richArea, ELDEST_UNCLE]]);
});

it("contains all voice messages and memory cards that lines refer to", () => {
  const [voices, memories] = [ROWS.Voice.map(({ VoiceId }) => VoiceId), ROWS.Memory.map(({ MemoryId }) => MemoryId)];
  const missing = LINES.filter(
    ({ effect: { voice, memory } }) => (voice && !voices.includes(voice)) || (memory && !memories.includes(memory)),
  );
  expect(missing).toEqual([]);
});

it("contains all lines of the voiced scenes, and those that the code refers to", () => {
  const lengths = [1, 2, 3, 4, 5].map((scene) => ROWS.Chapter.filter(({ Id }) => Id === scene).length);
  expect(lengths).toEqual([15, 19, 25, 24, 8]);
  expect(ROWS.Language.map(({ Id }) => Id)).toEqual(Array.from({ length: 44 }, (_, at) => at + 1));
});
