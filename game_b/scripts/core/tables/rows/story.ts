import type { GAME_TYPE, TASK_TYPE } from "../../enums";
import type { ItemPair } from "./pair";

export type Sky = "clear" | "overcast" | "rain";

/** A line of a phone chat or a dialogue. Both share one sequence of ids, which starts with chat 10000. */
type ScriptLine = {
  /** The number of the speaker's mood in `MOODS`, starting with 1. */
  Emotion: number | null;
  /** An additional portrait next to the speaker. */
  Npc: number | null;
  /** The contact to whom the chat belongs. */
  HumanId: number;
  /** Position of the line in its script, starting at 1. */
  TalkSort: number;
  /** 1 for the last line of a script. */
  ValueResult: number;
  /** 1 for the last line of a group chat. */
  GroupChat: number | null;
  /** The speaker; null for the narrator. */
  TalkNpc: number | null;
  NpcName: string | null;
  Text: string | null;
  /** The task that the line opens, or 0. */
  TaskId: number;
  /** The task that the line finishes. */
  SubmitId: number | null;
  /** The mini-game that the line starts, or 0. */
  GameId: number;
  MemoryId: number | null;
  /** Items that the line takes from the player, if they have all of them. */
  Cost: ItemPair[] | null;
  /** Id of a voice message, or 0. */
  Voice: number;
  /** The building where the dialogue takes place. */
  BuildId: number;
  /** The weather from this line on, if it changes. */
  Sky?: Sky;
};

export type ChatRow = ScriptLine & {
  ChatId: number;
  /** What the line gives to the player. */
  ItemId: ItemPair[] | null;
};

export type DialogueRow = ScriptLine & {
  DialogueId: number;
  /** Items that the player gets. */
  Rewards: ItemPair[] | null;
};

export type NpcRow = {
  NpcId: number;
  Name: string;
  /** The skeleton file, its looped animation, and its skin. */
  File: string | null;
  FileAction: string | null;
  Skin: string | null;
  /** Id of the portrait. */
  Profile: number;
};

/** A contact in the phone. */
export type ChatMainRow = { HumanId: number; name: string; GroupChat: number; icon: number };

export type TaskRow = {
  TaskId: number;
  /** Position of the task in the story, starting at 1. */
  Index: number;
  Title: string;
  type: TASK_TYPE;
  /** The task that follows this one, or 0. */
  Successor: number;
  /** Items that bags list first. */
  Material: number[] | null;
  Requirement: ItemPair[] | null;
  /** Its meaning depends on the task's type. The plain number 18 marks the refuge. */
  Value: number[] | number | null;
  /** For each required item: the number of paid draws after which it is certain, or 0. */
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
  /** Text of the button with which the items are handed over at home. */
  Text: string | null;
};

export type MemoryRow = { MemoryId: number; Name: string; Text: string; Pic: number };

export type BuildRow = {
  BuildId: number;
  name: string;
  /** The building opens when this task is finished, or 0. */
  Unlock: number;
  /** The building opens when this task starts, or 0. */
  Unlock2: number;
  /** Gold per second; 0 or less for none. */
  Yield: number;
};

/** A line of a voiced scene. */
export type ChapterRow = {
  Id: number;
  /** 1: a bubble in the scene, 2: a line of the dialogue window. */
  Type: number;
  NpcId: number;
  Emotion: number;
  /** Picture that replaces the speaker's figure, or 0. */
  DialogNpc: number;
  /** The figure that is shown while the player speaks, or 0. */
  DarkNpc: number;
  /** The figure that is shown after the voice has ended, or 0. */
  Complete: number;
  NpcName: string;
  /** Position of the line in its scene. */
  Order: number;
  Text: string;
  /** Name of the sound file. */
  Dub: string;
};

/** A voice message. */
export type VoiceRow = { VoiceId: number; Name: string; Text: string };

/** A chapter of the roadmap. */
export type SectionRow = {
  Id: number;
  Index: number;
  /** The chapter opens when this task is finished; 0: open from the start. */
  TaskId: number;
  Name: string;
  Text: string;
  Pic: string;
};
