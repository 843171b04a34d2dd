import type { GAME_TYPE, TASK_TYPE } from "../../enums";
import type { ItemPair } from "./pair";

/** A line of a phone chat or of a scene's dialogue. Both share one sequence of ids, which starts with chat 10000. */
type ScriptLine = {
  /** Variant of the speaker's portrait. */
  Emotion: number | null;
  /** One more portrait beside the speaker. */
  Npc: number | null;
  /** The contact whose thread holds the chat. */
  HumanId: number;
  /** Place of the line within its script, from 1. */
  TalkSort: number;
  /** 1 on the script's last line. */
  ValueResult: number;
  /** 1 on the last line of a group chat. */
  GroupChat: number | null;
  /** The speaker; none for the narrator. */
  TalkNpc: number | null;
  NpcName: string | null;
  Text: string | null;
  /** The task that the line opens, or 0. */
  TaskId: number;
  /** The task that the line submits. */
  SubmitId: number | null;
  /** The story game that the line releases, or 0. */
  GameId: number;
  MemoryId: number | null;
  /** What the line takes from the player, if he holds all of it. */
  Cost: ItemPair[] | null;
  /** A voice message, or 0. */
  Voice: number;
  /** The building where a dialogue plays. */
  BuildId: number;
};

export type ChatRow = ScriptLine & {
  ChatId: number;
  /** What the line gives to the player. */
  ItemId: ItemPair[] | null;
};

export type DialogueRow = ScriptLine & {
  DialogueId: number;
  /** What the line gives to the player. */
  Rewards: ItemPair[] | null;
};

export type NpcRow = {
  NpcId: number;
  Name: string;
  /** The skeleton, the animation that it loops, and its skin. */
  File: string | null;
  FileAction: string | null;
  Skin: string | null;
  /** The small picture of the face. */
  Profile: number;
};

/** A contact in the phone. */
export type ChatMainRow = { HumanId: number; name: string; GroupChat: number; icon: number };

export type TaskRow = {
  TaskId: number;
  /** The task's number in the story, from 1. */
  Index: number;
  Title: string;
  type: TASK_TYPE;
  /** The task that opens when this one is finished, or 0. */
  Successor: number;
  /** Items that the bags show first. */
  Material: number[] | null;
  Requirement: ItemPair[] | null;
  /** What the task's type makes of it; the plain number 18 marks the refuge. */
  Value: number[] | number | null;
  /** For each requirement: 0, or after how many paid draws the item is forced. */
  AD_Num: number[] | null;
  /** These three are 0 when there is none. */
  BuildId: number;
  GameId: number;
  IndentId: number;
};

export type GameRow = {
  GameId: number;
  Type: GAME_TYPE;
  Name: string;
  /** Caption of the button that hands the items over at home. */
  Text: string | null;
};

export type MemoryRow = { MemoryId: number; Name: string; Text: string; Pic: number };

export type BuildRow = {
  BuildId: number;
  name: string;
  /** The building opens when this task is finished, or 0. */
  Unlock: number;
  /** The building opens when this task opens, or 0. */
  Unlock2: number;
  /** Gold for each tick of earning; 0 or less for none. */
  Yield: number;
};

/** A line of a voiced scene. */
export type ChapterRow = {
  Id: number;
  /** 1: a bubble in the scene, 2: a line of the dialogue window. */
  Type: number;
  NpcId: number;
  Emotion: number;
  /** Picture in place of the speaker's figure, or 0. */
  DialogNpc: number;
  /** Who is shown while the player speaks, or 0. */
  DarkNpc: number;
  /** Who is shown when the voice has ended, or 0. */
  Complete: number;
  NpcName: string;
  /** Place of the line within its scene. */
  Order: number;
  Text: string;
  /** The clip. */
  Dub: string;
};

/** A voice message. */
export type VoiceRow = { VoiceId: number; Name: string; Text: string };

/** A chapter of the roadmap. */
export type SectionRow = {
  Id: number;
  Index: number;
  /** Finishing this task opens the chapter; 0: open from the start. */
  TaskId: number;
  Name: string;
  Text: string;
  Pic: string;
};
