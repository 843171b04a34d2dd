import type { BUILDING_ID } from "../../scripts/core/enums";
import type { Mood } from "../../scripts/core/moods";
import type { ItemPair, Sky } from "../../scripts/core/tables/rows";

/** What happens when a line is shown. */
export interface Effect {
  /** Only in dialogues. By default the speaker is calm. */
  mood?: Mood;
  /** The weather from this line on. In a dialogue only for the first line, and for those that open a task. */
  sky?: Sky;
  /** Id of the task that opens. */
  task?: number;
  /** Id of an open task: its items are handed over. */
  submit?: number;
  gift?: ItemPair[];
  cost?: ItemPair[];
  /** Id of the feature that is unlocked, one of `GAME_ID`. */
  game?: number;
  /** Id of a voice message. */
  voice?: number;
  /** Id of a memory card. */
  memory?: number;
}

/** 老石 without his goggles, when everybody knows who he is. */
export const FATHER = 7004;
/** 小舅 in the gown that he has bought to be a witness. */
export const WITNESS = 7005;

/** The speaker's name, or id if several figures have that name. The narrator's lines have an empty speaker. */
export type Line = [speaker: string | number, text: string, effect?: Effect];

export type Script = { id: number; lines: Line[] } & ({ chat: string } | { scene: BUILDING_ID });

/** A chat on the phone, with a person or a group. */
export function chat(id: number, contact: string, lines: Line[]): Script {
  return { id, chat: contact, lines };
}

/** A dialogue on a building's page. */
export function scene(id: number, building: BUILDING_ID, lines: Line[]): Script {
  return { id, scene: building, lines };
}
