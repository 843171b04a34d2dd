import type { Node } from "#engine/node";
import type { Model } from "../levels";
import type { Content } from "./content";
import type { WorkshopHost } from "./host";

/** Data that all phases of a level share. */
export interface Level {
  /** The parent of everything that the level adds to the scene. It is destroyed at the end. */
  readonly root: Node;
  /** The number that the player sees. The player's record is already one ahead once the level is won. */
  readonly number: number;
  readonly modelIndex: number;
  readonly model: Model;
  readonly content: Content;
  readonly host: WorkshopHost;
}
