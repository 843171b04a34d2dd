import type { Node } from "#engine/node";
import type { Model } from "../levels";
import type { Content } from "./content";
import type { WorkshopHost } from "./host";

/** What all phases of one level share. */
export interface Level {
  /** Holds all that the level puts into the scene, and goes with it. */
  readonly root: Node;
  readonly modelIndex: number;
  readonly model: Model;
  readonly content: Content;
  readonly host: WorkshopHost;
}
