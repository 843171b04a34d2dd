import { skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { at, box, type Child, FILL, middle, nodeAt, part, picture } from "#engine/layout";
import type { Point } from "#engine/math";
import { PAGE, page, sparks } from "../../../../assets/pieces";
import { type ComponentBase, ImgZoom } from "../../../core";
import { Daylight } from "./daylight";
import { Depth } from "./depth";
import { Stroll } from "./stroll";
import { Sway } from "./sway";
import { Throw } from "./throw";
import { badWeather, darkClouds, during } from "./weather.layout";

/** A short phone shows its middle. What only the tallest show hangs over it. */
export const STREET_HEIGHT = 1624;
/** The part of a building's picture below the ground line, for shadows. */
const FOOT = 72;
/** Height of the picture with the stars. */
const STARS = 640;
const CLOUD = { w: 256, h: 130 };

/** A picture whose foot is at this position of the street. */
export const stand = (address: string, x: number, y: number, scale: number | readonly [number, number] = 1) =>
  picture("", address, { x, y: y + FOOT * (typeof scale === "number" ? scale : scale[1]), pivot: [0.5, 1], scale });

export interface BuildingOptions {
  /** The anchor's position in the street, to which hints and bubbles refer. */
  x: number;
  y: number;
  /** The tappable area: left, top, right and bottom in the street. */
  area: readonly [left: number, top: number, right: number, bottom: number];
  /** Position of the padlock if the building is closed. */
  lock: Point;
}

/** The tappable area of a building. Positions of its children are street coordinates. */
export function building(name: string, { x, y, area, lock }: BuildingOptions, children: readonly Child[]) {
  const [left, top, right, bottom] = area;
  const [w, h] = [right - left, bottom - top];
  return box(name, { x, y, w, h, pivot: [(x - left) / w, (y - top) / h] }, [
    box("body", { x: -left, y: -top }, children),
    picture("lock", "publicRes://hud/padlock", { ...middle(lock.x - left, lock.y - top), scale: 0.8, hidden: true }),
    sparks("sparks", middle(x - left, y - top)),
    // Target of the tutorial's spotlight.
    box("frame", middle(w / 2, h / 2, w, h)),
  ]);
}

/** The merchant who brings orders. */
export const merchant = (x: number, ground: number) =>
  box("$npc", { x, y: ground - 138, w: 170, h: 290, pivot: [0.5, 0.5], hidden: true }, [
    skeleton("figure", "figures://merchant", { ...at(0, -138), scale: 0.74, plays: "idle" }),
  ]);

/** Something that hangs, and swings in the wind. */
export const hanging = (address: string, x: number, y: number, sway: Partial<Sway> = {}, scale?: number) =>
  picture("", address, { x, y, pivot: [0.5, 0], scale, parts: [part(Sway, sway)] });

/** A character who walks up and down. */
export const passer = (who: string, x: number, y: number, scale: number, stroll: Partial<Stroll>) =>
  skeleton("", `figures://${who}`, { x, y, pivot: [0.5, 1], scale, parts: [part(Stroll, stroll)] });

interface StreetOptions {
  width: number;
  parts: readonly ReturnType<typeof part<ComponentBase>>[];
  sky: string;
  /** Distant scenery, drawn in front of the clouds. `y` is its ground line. */
  far: { address: string; y: number; share: number };
  /** Position from the middle of the sky, and scale, of each cloud. */
  clouds: readonly (readonly [x: number, y: number, scale: number])[];
  /** Positions and scales of windows and lamps that are lit at night. */
  lights: readonly (readonly [x: number, y: number, scale: number])[];
}

export function street(name: string, options: StreetOptions, children: readonly Child[], near: readonly Child[] = []) {
  const { width, parts, sky, far, clouds, lights } = options;
  const pan = part(ImgZoom, {
    maskNode: nodeAt("$map/view"),
    imgNode: nodeAt("$map/view/$street"),
    bMoveY: false,
    bScale: false,
  });
  const glide = part(Throw, { street: nodeAt("$map/view/$street") });
  const depth = part(Depth, { street: nodeAt("$map/view/$street"), share: far.share });
  const whole = { ...at(0, 0, PAGE.w, PAGE.h), follow: FILL };
  const hours = part(Daylight, {
    sky: nodeAt("sky"),
    stars: nodeAt("stars"),
    lights: nodeAt("$map/view/$street/lights"),
  });
  const glows = lights.map(([x, y, scale]) =>
    picture("", "publicRes://scenery/glow", { ...middle(x, y), scale, blend: "add" }),
  );
  const whiteClouds = box(
    "$cloudLayer",
    at(0, 0, 1500, STREET_HEIGHT),
    clouds.map(([x, y, scale]) =>
      picture("", "publicRes://scenery/cloud", { ...at(x, y, CLOUD.w * scale, CLOUD.h * scale) }),
    ),
  );
  return page(name, { parts: [...parts, hours] }, [
    picture("sky", sky, at(0, 0, PAGE.w, STREET_HEIGHT)),
    picture("stars", "publicRes://scenery/stars", { ...at(0, (STREET_HEIGHT - STARS) / 2), hidden: true }),
    during("overcast", [darkClouds({ y: -210, w: PAGE.w, h: 960 })]),
    box("far", { ...at(0, 0, PAGE.w, STREET_HEIGHT), parts: [depth] }, [
      during("clear", [whiteClouds], at(0, 0, PAGE.w, STREET_HEIGHT)),
      picture("distance", far.address, { x: PAGE.w / 2, y: far.y, pivot: [0.5, 1] }),
    ]),
    box("$map", { ...whole, parts: [part(TouchArea, { multitouch: true }), pan, glide] }, [
      box("view", whole, [
        box("$street", at(0, 0, width, STREET_HEIGHT), [...children, box("lights", { hidden: true }, glows)]),
      ]),
    ]),
    ...near,
    badWeather,
  ]);
}
