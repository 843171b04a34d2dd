import { AssetKind, assets } from "../assets";
import type { SkeletonSource } from "./puppet";

/** A figure or thing with its animations. Several skeletons can share it. */
export class SkeletonData {
  constructor(
    /** The last part of its path. */
    readonly name: string,
    readonly source: SkeletonSource,
  ) {}

  get animations(): string[] {
    return Object.keys(this.source.animations);
  }

  get skins(): readonly string[] {
    return this.source.skins;
  }

  /** The names of all events in all animations. */
  get events(): string[] {
    const all = Object.values(this.source.animations).flatMap(({ events = [] }) => events.map(([, name]) => name));
    return [...new Set(all)];
  }

  /** In seconds at time scale 1. It is 0 if the animation doesn't exist. */
  lengthOf(animation: string): number {
    return this.source.animations[animation]?.length ?? 0;
  }
}

export const SKELETON = new AssetKind<SkeletonData, SkeletonSource>("skeleton", {
  // Without a page, only the durations are needed.
  needs: (source) => (assets.made === null ? [] : [...source.needs]),
  make: (source, { path }) => new SkeletonData(path.slice(path.lastIndexOf("/") + 1), source),
});
