import type { BUILDING_ID } from "../../scripts/core/enums";
import type { ItemPair } from "../../scripts/core/tables/rows";

/** What happens as a line is shown. */
export interface Effect {
  /** Opens a task. */
  task?: number;
  /** Hands over what an open task asks for. */
  submit?: number;
  gift?: ItemPair[];
  cost?: ItemPair[];
  /** Releases a story game. */
  game?: number;
  /** A voice message. */
  voice?: number;
  /** A memory card. */
  memory?: number;
}

/** Nobody's name stands for the narrator. */
export type Line = [speaker: string, text: string, effect?: Effect];

export type Script = { id: number; lines: Line[] } & ({ chat: string } | { scene: BUILDING_ID });

/** On the phone, with a person or in a group. */
export function chat(id: number, contact: string, lines: Line[]): Script {
  return { id, chat: contact, lines };
}

/** On the page of a building. */
export function scene(id: number, building: BUILDING_ID, lines: Line[]): Script {
  return { id, scene: building, lines };
}
