import type { ParticleEffect } from "#engine/draw";
import { box, middle, part, particles } from "#engine/layout";
import { Component } from "#engine/node";
import { ui } from "../pieces";

/** Simulates a flame behind paper by three slow waves of different periods. */
class Flicker extends Component {
  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    const wave = (speed: number) => Math.sin(this.#time * speed);
    this.node.opacity = 110 + 22 * wave(1.7) + 12 * wave(5.3) + 7 * wave(11.9);
  }
}

const EMBERS: ParticleEffect = {
  rate: 2.5,
  most: 16,
  area: [190, 170],
  life: [2.5, 4.5],
  speed: [8, 22],
  spread: 120,
  size: [8, 16],
  alphaOverLife: [0, 0.9, 0.7, 0],
  blend: "add",
};

/** The light of the lantern on the title page. */
export const lamp = box("deng", { w: 400, h: 400 }, [
  ui("glow", { ...middle(200, 200, 400), blend: "add", tint: "#ffa04a", parts: [part(Flicker)] }),
  particles("", EMBERS, { x: 200, y: 200, pictures: ["resources://ui/glow"] }),
]);
