import { Component, type Node } from "#engine/node";
import { group, Material, mesh, shapes } from "#engine/space";

const PULSES_PER_SECOND = 1.6;

class Pulse extends Component {
  #seconds = 0;

  override update(dt: number): void {
    this.#seconds += dt;
    const size = 1 + 0.18 * Math.sin(2 * Math.PI * PULSES_PER_SECOND * this.#seconds);
    this.node.setScale(size, size, 1);
  }
}

const circle = (thickness: number, color: number) => ({
  shape: shapes.ring(0.09, thickness, { across: 6 }),
  material: new Material({ kind: "unlit", color, opacity: 0.99, side: "both", depthTest: false }),
});

const LAYERS = [circle(0.015, 0x9a4f14), circle(0.008, 0xffe27a)];

/** A pulsing ring around a place, which nothing hides. */
export const ring = (): Node =>
  group(
    "ring",
    LAYERS.map(({ shape, material }, order) =>
      mesh("circle", shape, material, { order: order + 1, castsShadow: false }),
    ),
  ).addComponent(Pulse).node;
