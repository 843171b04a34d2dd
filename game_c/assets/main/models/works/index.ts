import { assets } from "#engine/assets";
import type { Node } from "#engine/node";
import { MeshCollider, mesh, type Recipe, SHAPE, type Shape, shapes } from "#engine/space";
import { clouds } from "../noise";
import { STAND_IN, shapePath, WORK_NAMES } from "../paths";
import { chalked, chalkyJade } from "./chalk-coat";
import { stencil } from "./stencil";

/** Carvings must not reach the plane in which the polisher moves, 0.1 in front of their middle. */
const SCALE = 0.085;

/**
 * The material reads the attribute that `chalked` adds, and is created per node because its
 * uniforms hold one carving's progress.
 */
const work = (name: string, shape: Shape): Node =>
  mesh(name, chalked(shape), chalkyJade(), { scale: SCALE, takesShadow: false }).addComponent(MeshCollider).node;

/**
 * The stencil's ink takes the second value of "stone" as openness, so 1 darkens nothing as a
 * hollow.
 */
const plainRing = () =>
  shapes
    .ring(0.68, 0.26, { around: 72, across: 28 })
    .with("stone", 3, ({ position: { x, y, z } }) => [0.45, 1, clouds(x * 1.7, y * 1.7, z * 1.7, 4)]);

function fromFile(name: string, make: (shape: Shape) => Node): Recipe<Node> {
  const address = shapePath(name);
  return {
    needs: [{ kind: SHAPE, address }],
    // Without a loaded shape, the empty result is passed on and the builder isn't called.
    make() {
      const shape = assets.get(SHAPE, address);
      return shape && make(shape);
    },
  };
}

export const WORK_MODELS: Record<string, Recipe<Node>> = {
  ...Object.fromEntries(
    WORK_NAMES.flatMap((name) => [
      [name, fromFile(name, (shape) => work(name, shape))],
      [`mask_${name}`, fromFile(name, (shape) => stencil(`mask_${name}`, shape))],
    ]),
  ),
  [STAND_IN]: () => work(STAND_IN, plainRing()),
  [`mask_${STAND_IN}`]: () => stencil(`mask_${STAND_IN}`, plainRing()),
};
