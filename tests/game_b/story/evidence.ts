import { readdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Game } from "../../play/game";
import type { storyPlayer as Player } from "./in-page";

declare const storyPlayer: typeof Player;

type Save = Record<string, string>;

/**
 * The faults of a run. For each it writes what is needed to reproduce it: the current save and an earlier one, which
 * `npm run story -- --from FILE` and play-throughs can load, the last touches, and the names of all visible elements.
 */
export class Evidence {
  readonly faults: string[] = [];
  readonly #known = new Set<string>();

  constructor(
    private readonly game: Game,
    private readonly folder: string,
  ) {
    for (const file of readdirSync(folder)) if (file.startsWith("fault-")) rmSync(join(folder, file));
  }

  async add(fault: string, place = "the start", before: Save = {}): Promise<void> {
    const [title] = fault.split("\n");
    if (this.#known.has(title)) return;
    this.#known.add(title);
    const name = join(this.folder, `fault-${this.#known.size}`);
    this.faults.push(`${fault}\n    at: ${place}\n    see: ${name}.*`);
    writeFileSync(`${name}-before.json`, JSON.stringify(before));
    await this.#keepScene(name, `${fault}\n\n${place}`).catch(console.error);
  }

  async #keepScene(name: string, words: string): Promise<void> {
    const touches = await this.game.page.evaluate(() => storyPlayer.touches.join("\n"));
    writeFileSync(`${name}.txt`, `${words}\n\n${touches}\n\n${await this.game.tree()}\n`);
    writeFileSync(`${name}.json`, JSON.stringify(await this.game.storage()));
  }
}
