import type { PictureEntry, SheetEntry, SoundEntry } from "#engine/assets";

interface Named {
  /** The name of a game, or "gallery" for the engine. */
  owner: string;
  /** The heading under which it is listed. */
  shelf: string;
  name: string;
  /** The path by which code refers to it. */
  address: string;
}

/** Opens in a tile page. */
export interface LiveExhibit extends Named {
  kind: "tile" | "scene" | "view" | "prefab" | "component" | "skeleton";
  query: Record<string, string>;
}

export interface PictureExhibit extends Named {
  kind: "picture";
  url: string;
  picture: PictureEntry;
  sheet: SheetEntry;
}

export interface SoundExhibit extends Named {
  kind: "sound";
  url: string;
  sound: SoundEntry;
}

/** A file that couldn't be read. Its name is the error message. */
export interface BrokenExhibit extends Named {
  kind: "broken";
}

export type Exhibit = LiveExhibit | PictureExhibit | SoundExhibit | BrokenExhibit;

export const KINDS: Record<Exhibit["kind"], string> = {
  broken: "Broken",
  tile: "Tiles",
  scene: "Scenes",
  view: "Stage scenes",
  prefab: "Prefabs",
  component: "UI",
  skeleton: "Skeletons",
  picture: "Pictures",
  sound: "Sounds",
};

export const ownerTitle = (owner: string): string =>
  owner === "gallery" ? "Engine" : `Game ${owner.at(-1)!.toUpperCase()}`;

export const idOf = ({ owner, kind, address }: Exhibit): string => `${owner}/${kind}/${address}`;
