import { type ParticleEffect, Particles } from "#engine/draw";
import {
  box,
  type Child,
  type Element,
  type ElementOptions,
  middle,
  part,
  particles,
  picture,
  shape,
} from "#engine/layout";
import { Script, type StageNode, turns } from "#engine/stage";
import { Floating, rises, springs } from "./motion";

const PRIZE_Y = 730;
/** Background colours for the kinds of prizes. */
const BACKDROPS = { gold: "#ffe6a3", violet: "#e2d6ff", sky: "#c9e5ff", pink: "#ffd6e6", mint: "#c4f2dd" };
/** Degrees per second. */
const RAYS_SPEED = 120;

const CONFETTI: ParticleEffect = {
  burst: 70,
  life: [1.3, 2.2],
  area: [240, 60],
  speed: [700, 1900],
  spread: 130,
  gravity: 1100,
  drag: 2.4,
  size: [20, 34],
  stretch: 0.6,
  angle: [0, 360],
  spin: [-300, 300],
  tumble: [1, 3],
  colors: ["#ff5a4b", "#ffc933", "#2fd797", "#ff8fb8", "#ffffff", "#a98bff"],
  alphaOverLife: [1, 1, 1, 1, 0],
};

const TWINKLES: ParticleEffect = {
  rate: 5,
  life: [0.6, 0.9],
  area: [480, 380],
  size: [36, 72],
  spin: [-60, 60],
  sizeOverLife: [0, 1, 0.7, 0],
  carried: true,
};

export const coinHeap = (width: number, options: ElementOptions = {}) =>
  picture("heap", "texturl/finish/coins.png", { ...middle(0, 0, width, (width * 440) / 680), ...options });

export const twinkles = (x: number, y: number) =>
  particles("twinkles", TWINKLES, { x, y, pictures: ["ui/twinkle.png"] });

export const confetti = (y = PRIZE_Y) => particles("confetti", CONFETTI, { x: 375, y, idle: true });

export function throwConfetti(from: StageNode): void {
  from.getScript(Particles)?.restart();
}

/** Starts the `confetti` of its pop-up when that opens. */
export class Celebration extends Script {
  override onBuilt(): void {
    this.owner.on("entered", this, () => throwConfetti(this.owner.at("bg/confetti")));
  }
}

/** A card that shows an object in front of rotating rays. Positions of children are relative to its middle. */
export function prize(name: string, backdrop: keyof typeof BACKDROPS, children: Child[], y = PRIZE_Y): Element[] {
  return [
    picture("light", "ui/rays.png", { ...middle(375, 860, 1500, 1500), alpha: 0.4, parts: [turns(RAYS_SPEED)] }),
    picture("board", "ui/panel.png", { x: 45, y: 430, w: 660, h: 970, parts: [rises()] }, [
      shape("backdrop", { x: 36, y: 40, w: 588, h: 580, fill: BACKDROPS[backdrop], radius: 44 }),
      picture("glow", "ui/glow.png", middle(330, y - 430, 560, 560)),
    ]),
    box(name, { x: 375, y, parts: [springs(60)] }, children),
    twinkles(375, y),
  ];
}

export function floating(name: string, address: string | null, size: number): Element {
  return picture(name, address, { ...middle(0, 0, size, size), parts: [part(Floating)] });
}
