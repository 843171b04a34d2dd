import { Dao } from "../../scripts/core/dao";
import { MOODS } from "../../scripts/core/moods";
import type { ChatRow, DialogueRow } from "../../scripts/core/tables/rows";
import { chatMain } from "../tables/chat-main";
import { npcOf } from "../tables/npc";
import { SCRIPTS } from ".";
import type { Line, Script } from "./script";

type Chat = Extract<Script, { chat: string }>;
type Scene = Exclude<Script, Chat>;

export const chat: ChatRow[] = SCRIPTS.filter((script): script is Chat => "chat" in script).flatMap((script) => {
  const contact = chatMain.find(({ name }) => name === script.chat);
  if (!contact) throw new Error(`Script ${script.id}: nobody is called "${script.chat}"`);
  return script.lines.map((line, at) => {
    const isGroupsLast = contact.GroupChat === 1 && at === script.lines.length - 1;
    return {
      ChatId: script.id,
      ...rowOf(line, at, script),
      HumanId: contact.HumanId,
      GroupChat: isGroupsLast ? 1 : null,
      ItemId: line[2]?.gift ?? null,
      BuildId: 0,
    };
  });
});

export const dialogue: DialogueRow[] = SCRIPTS.filter((script): script is Scene => "scene" in script).flatMap(
  (script) =>
    script.lines.map((line, at) => ({
      DialogueId: script.id,
      ...rowOf(line, at, script),
      HumanId: 0,
      GroupChat: null,
      Rewards: line[2]?.gift ?? null,
      BuildId: script.scene,
    })),
);

function rowOf([speaker, text, effect = {}]: Line, at: number, { lines }: Script) {
  const { NpcId: TalkNpc, Name: NpcName } = speaker ? npcOf(speaker) : { NpcId: null, Name: null };
  return {
    Emotion: effect.mood || TalkNpc === Dao.selfNpcId ? MOODS.indexOf(effect.mood ?? "calm") + 1 : null,
    Npc: null,
    TalkSort: at + 1,
    ValueResult: at === lines.length - 1 ? 1 : 0,
    TalkNpc,
    NpcName,
    Text: text || null,
    TaskId: effect.task ?? 0,
    SubmitId: effect.submit ?? null,
    GameId: effect.game ?? 0,
    MemoryId: effect.memory ?? null,
    Cost: effect.cost ?? null,
    Voice: effect.voice ?? 0,
    ...(effect.sky && { Sky: effect.sky }),
  };
}
