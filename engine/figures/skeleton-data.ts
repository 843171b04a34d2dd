import { AssetKind, assets } from "../assets";
import type { SkeletonSource } from "./puppet";

/** A figure or a thing with its animations, from which any number of skeletons can be made. */
export class SkeletonData {
  constructor(
    /** The end of its path. */
    readonly name: string,
    readonly source: SkeletonSource,
  ) {}

  get animations(): string[] {
    return Object.keys(this.source.animations);
  }

  get skins(): readonly string[] {
    return this.source.skins;
  }

  /** Names of the events of all its animations. */
  get events(): string[] {
    const all = Object.values(this.source.animations).flatMap(({ events = [] }) => events.map(([, name]) => name));
    return [...new Set(all)];
  }

  /** Seconds at time scale 1; 0 for an animation that it hasn't got. */
  lengthOf(animation: string): number {
    return this.source.animations[animation]?.length ?? 0;
  }
}

export const SKELETON = new AssetKind<SkeletonData, SkeletonSource>("skeleton", {
  // Rules that run without a page ask for lengths only.
  needs: (source) => (assets.made === null ? [] : [...source.needs]),
  make: (source, { path }) => new SkeletonData(path.slice(path.lastIndexOf("/") + 1), source),
});
