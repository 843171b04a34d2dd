import { existsSync, readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { CACHE, hashOf, readJson, writeJson } from "./disk";
import type { Game } from "./games";

/** Detects, without loading any recipe, that no source file has changed since a game was last made successfully. */
export class Stamp {
  readonly #file: string;
  readonly #made: string;
  readonly #sources: string;

  constructor({ name, made, sources }: Game) {
    this.#file = join(CACHE, `${name}.stamp`);
    this.#made = made;
    this.#sources = stateOf(["package-lock.json", "art", "engine", ...sources]);
  }

  get holds(): boolean {
    return readJson(this.#file) === this.#now();
  }

  /** Saves the state of the sources as they were when the command started. */
  renew(): void {
    writeJson(this.#file, this.#now());
  }

  #now(): string {
    return this.#sources + stateOf([this.#made]);
  }
}

function stateOf(places: string[]): string {
  const files = places.filter((place) => existsSync(place)).flatMap(allAt);
  return hashOf(...files.map((file) => `${file} ${statSync(file, { throwIfNoEntry: false })?.ctimeMs}`));
}

function allAt(place: string): string[] {
  if (!statSync(place).isDirectory()) return [place];
  return readdirSync(place, { recursive: true, encoding: "utf8" }).map((name) => join(place, name));
}
