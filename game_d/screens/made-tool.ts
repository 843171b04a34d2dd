import { box, type ElementOptions, part } from "#engine/layout";
import { Component, type Node } from "#engine/node";
import { group, Light, Mesh, SpaceView } from "#engine/space";
import { Script } from "#engine/stage";
import { camera, light, litScene, WITHOUT_SHADOW } from "../assets/main/models";

/** The height of an upright tool that comes to the picture's middle. */
const MIDDLE = 1.45;

/** Rocks its node about the upright axis. */
class Rocking extends Component {
  #seconds = 0;

  override update(dt: number): void {
    this.#seconds += dt;
    this.node.eulerY = 16 * Math.sin(1.4 * this.#seconds);
  }
}

/** Shows the tool that a level ended with, in a scene of its own. */
export class MadeTool extends Script {
  /** Degrees by which it is turned from upright. */
  lying = 58;
  zoom = 0.73;
  hasShadows = true;

  readonly #spot = group("spot", []);

  override onBuilt(): void {
    const lens = camera({ middle: 0, aside: 0.5, above: 1, zoom: this.zoom });
    const stand = group("stand", [this.#spot], { turn: [0, 0, -this.lying] });
    const lamps = light();
    // Without a shadow map at all, the materials would need other shaders.
    if (!this.hasShadows)
      for (const lamp of lamps.getComponentsInChildren(Light)) lamp.shadow &&= { ...lamp.shadow, size: 8 };
    this.owner.addScript(SpaceView, { scene: litScene(lens, lamps, stand) });
    this.#spot.addComponent(Rocking);
  }

  show(tool: Node): void {
    for (const shown of this.#spot.children) shown.destroy();
    if (!this.hasShadows) for (const part of tool.getComponentsInChildren(Mesh)) Object.assign(part, WITHOUT_SHADOW);
    tool.y = -MIDDLE;
    this.#spot.addChild(tool);
  }
}

export const madeTool = (name: string, { parts = [], ...place }: ElementOptions) =>
  box(name, { ...place, parts: [part(MadeTool), ...parts] });

/** A small view of the tool in the upper left corner, above the prizes and bonuses of a won level. */
export const trophy = () =>
  box("trophy", {
    x: 20,
    y: 5,
    w: 440,
    h: 210,
    z: 9,
    hidden: true,
    parts: [part(MadeTool, { lying: 80, zoom: 0.4, hasShadows: false })],
  });
