import { Mesh, PMREMGenerator, Scene, type Texture, type WebGLRenderer, type WebGLRenderTarget } from "three";
import { shapes } from "../shape/shapes";
import { Shared } from "../shared";
import { Material } from "../surface/material";
import { linear, mixTones, type Tone, type Triple } from "../triple";

/** A glowing rectangle that faces the middle of the room, less than 10 from it. */
export interface Panel {
  color: Tone;
  power: number;
  width: number;
  height: number;
  at: Triple;
}

export interface Room {
  wall: Tone;
  floor?: Tone;
  ceiling?: Tone;
  panels: readonly Panel[];
}

/** The room that lit materials mirror. */
export class Environment extends Shared {
  #made?: { renderer: WebGLRenderer; epoch: number; target: WebGLRenderTarget };

  constructor(private readonly room: Room) {
    super();
  }

  /** For the engine only. `epoch` grows when the renderer's context has lost what was drawn. */
  textureFor(renderer: WebGLRenderer, epoch: number): Texture {
    if (this.#made?.renderer !== renderer || this.#made.epoch !== epoch) {
      this.onUnused();
      this.#made = { renderer, epoch, target: this.#draw(renderer) };
    }
    return this.#made.target.texture;
  }

  protected onUnused(): void {
    this.#made?.target.dispose();
    this.#made = undefined;
  }

  #draw(renderer: WebGLRenderer): WebGLRenderTarget {
    const { wall, floor = wall, ceiling = wall, panels } = this.room;
    const { native } = new Material({ kind: "unlit", vertexColors: true, side: "both" });
    const dome = shapes
      .ball(12, 32)
      .painted(({ normal: { y } }) => mixTones(wall, y < 0 ? floor : ceiling, Math.min(1, Math.abs(y) * 1.5)));
    const meshes = panels.map(({ color, power, width, height, at }) => {
      const mesh = new Mesh(shapes.plane(width, height).painted(linear(color, power)).geometry, native);
      mesh.position.set(...at);
      mesh.lookAt(0, 0, 0);
      return mesh;
    });
    meshes.push(new Mesh(dome.geometry, native));
    const generator = new PMREMGenerator(renderer);
    const target = generator.fromScene(new Scene().add(...meshes), 0.02, 0.1, 100, { size: 128 });
    for (const used of [generator, native, ...meshes.map(({ geometry }) => geometry)]) used.dispose();
    return target;
  }
}
