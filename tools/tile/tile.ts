import { guard } from "#engine/events";
import { type Ground, type GroundOptions, openGround } from "./ground";

export interface TileGround extends Ground {
  /** Adds a button next to the picture. `npm run shot` presses each one and takes a screenshot after it. */
  button(label: string, press: () => unknown): void;
}

/** Information about the open tile, for the gallery and the tools. */
export interface OpenTile {
  name: string;
  /** The names of the other tiles of its file. */
  others: string[];
  labels: string[];
  press(label: string): void;
}

type Fill = (ground: TileGround) => unknown;

/** A single example, shown in a page of its own. */
export class Tile {
  constructor(
    readonly title: string,
    private readonly options: GroundOptions,
    private readonly fill: Fill,
  ) {}

  async open(owner: string): Promise<Pick<OpenTile, "labels" | "press">> {
    const buttons = new Map<string, () => unknown>();
    const ground = await openGround({ owner, ...this.options });
    await this.fill({ ...ground, button: (label, press) => buttons.set(label, press) });
    const press = (label: string) => {
      if (!buttons.has(label)) throw new Error(`The tile has no button "${label}"`);
      guard(buttons.get(label)!);
    };
    return { labels: [...buttons.keys()], press };
  }
}

/** Export it from a "*.tile.ts" file to add it to the gallery. `fill` may wait for assets, but not for game time. */
export function tile(title: string, fill: Fill): Tile;
export function tile(title: string, options: GroundOptions, fill: Fill): Tile;
export function tile(title: string, ...rest: [Fill] | [GroundOptions, Fill]): Tile {
  return rest.length === 1 ? new Tile(title, {}, rest[0]) : new Tile(title, ...rest);
}

/** The tiles that a file exports, by name. */
export function tilesOf(exports: Record<string, unknown>): [name: string, tile: Tile][] {
  return Object.entries(exports).filter((entry): entry is [string, Tile] => entry[1] instanceof Tile);
}
