import { Color, clamp } from "#engine/math";
import { Component } from "#engine/node";
import { parseRange, type Recipe } from "./rules";
import type { Range } from "./stone-data";

const toCount = (value: number) => Math.max(0, Math.trunc(value) || 0);

/** The public settings of a raw stone. Widths and colours apply immediately, all others when it is next generated. */
export abstract class StoneSettings extends Component implements Recipe {
  /** If set, a reset uses this text as seed. */
  seedCode = "";
  seedScaleRange: Range = [0.5, 0.9];
  seScaleRange: Range = [0.4, 0.8];
  crackScaleRange: Range = [0.3, 0.7];

  #randomSeed = 0;
  #quality = 0.5;
  readonly #counts = { seeds: 6, ses: 2, shallowCracks: 3, deepCracks: 1, holes: 0 };
  readonly #widths = { outline: 4, skin: 16 };
  readonly #colors = {
    skin: new Color(169, 162, 160),
    seed: Color.WHITE,
    se: new Color(60, 160, 90),
    shallowCrack: new Color(80, 80, 80, 180),
    deepCrack: new Color(20, 20, 20),
  };

  protected abstract widthsChanged(): void;
  protected abstract colorsChanged(): void;

  get randomSeed(): number {
    return this.#randomSeed;
  }

  set randomSeed(seed: number) {
    this.#randomSeed = seed >>> 0;
  }

  get quality(): number {
    return this.#quality;
  }

  set quality(quality: number) {
    this.#quality = clamp(quality, 0, 1);
  }

  /** Number of holes in the slit of a new stone. */
  get randomOpenHoleCount(): number {
    return this.#counts.holes;
  }

  set randomOpenHoleCount(count: number) {
    this.#counts.holes = toCount(count);
  }

  get seedCount(): number {
    return this.#counts.seeds;
  }

  set seedCount(count: number) {
    this.#counts.seeds = toCount(count);
  }

  get seCount(): number {
    return this.#counts.ses;
  }

  set seCount(count: number) {
    this.#counts.ses = toCount(count);
  }

  get shallowCrackCount(): number {
    return this.#counts.shallowCracks;
  }

  set shallowCrackCount(count: number) {
    this.#counts.shallowCracks = toCount(count);
  }

  get deepCrackCount(): number {
    return this.#counts.deepCracks;
  }

  set deepCrackCount(count: number) {
    this.#counts.deepCracks = toCount(count);
  }

  /** Ranges as text, for example "0.5,0.9". */
  get seedScale(): string {
    return this.seedScaleRange.join();
  }

  set seedScale(text: string) {
    this.seedScaleRange = parseRange(text);
  }

  get seScale(): string {
    return this.seScaleRange.join();
  }

  set seScale(text: string) {
    this.seScaleRange = parseRange(text);
  }

  get crackScale(): string {
    return this.crackScaleRange.join();
  }

  set crackScale(text: string) {
    this.crackScaleRange = parseRange(text);
  }

  /** How much smaller the skin layer is than the outline, on each side. */
  get outlineWidth(): number {
    return this.#widths.outline;
  }

  set outlineWidth(width: number) {
    this.#widths.outline = width;
    this.widthsChanged();
  }

  /** How much smaller the interior is than the skin layer, on each side. */
  get skinWidth(): number {
    return this.#widths.skin;
  }

  set skinWidth(width: number) {
    this.#widths.skin = width;
    this.widthsChanged();
  }

  get skinColor(): Color {
    return this.#colors.skin;
  }

  set skinColor(color: Color) {
    this.#colors.skin = color;
    this.colorsChanged();
  }

  get seedColor(): Color {
    return this.#colors.seed;
  }

  set seedColor(color: Color) {
    this.#colors.seed = color;
    this.colorsChanged();
  }

  /** Only used if the colour table has no colour for the stone. */
  get seColor(): Color {
    return this.#colors.se;
  }

  set seColor(color: Color) {
    this.#colors.se = color;
    this.colorsChanged();
  }

  get shallowCrackColor(): Color {
    return this.#colors.shallowCrack;
  }

  set shallowCrackColor(color: Color) {
    this.#colors.shallowCrack = color;
    this.colorsChanged();
  }

  get deepCrackColor(): Color {
    return this.#colors.deepCrack;
  }

  set deepCrackColor(color: Color) {
    this.#colors.deepCrack = color;
    this.colorsChanged();
  }
}
