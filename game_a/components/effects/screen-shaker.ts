/*
 * Keeps one shared shaker with one camera and at most one running shake. A tween supplies the
 * progress, from which each update computes a new offset around the stored rest position.
 * Completion, a new shake and a new camera all go through `#end`, which puts the node back.
 */
import type { Camera } from "#engine/draw";
import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { type Tween, tween } from "#engine/time";
import { Vq } from "../../framework/vq";
import { TAU } from "../../util/constants";
import { randomRange } from "../../util/random";

/** Shakes a camera's node with increasing strength. Does nothing if the player has switched vibration off. */
export class ScreenShaker {
  static #instance?: ScreenShaker;

  camera: Camera | null = null;

  #running: { tween: Tween<object>; node: Node; rest: Vec3 } | null = null;

  static get instance(): ScreenShaker {
    ScreenShaker.#instance ??= new ScreenShaker();
    return ScreenShaker.#instance;
  }

  init(camera: Camera): void {
    this.#end();
    this.camera = camera;
  }

  shake(seconds = 0.2, strength = 0.2): void {
    const node = this.camera?.node;
    if (!node || !Vq.settings.isVibrate) return;
    // This must come before the position is read. Otherwise a shake during a shake would take a
    // displaced position as its rest, and the camera would drift.
    this.#end();
    const rest = node.position;
    const onUpdate = (progress: number) => {
      node.position = rest.plus(this.getOffset(strength * progress));
    };
    const steps = tween(node)
      .to(seconds, {}, { onUpdate })
      .call(() => this.#end());
    this.#running = { tween: steps.start(), node, rest };
  }

  getOffset(amount: number): Vec3 {
    // With strength 30 at half time the amount is 15, so the radius lies between 10.5 and 15, and
    // z within 4.5 either way.
    const [angle, radius] = [randomRange(0, TAU), amount * randomRange(0.7, 1)];
    return new Vec3(Math.cos(angle) * radius, Math.sin(angle) * radius, randomRange(-0.3, 0.3) * amount);
  }

  /** Stops the shake, and restores the position. */
  #end(): void {
    if (!this.#running) return;
    const { tween: steps, node, rest } = this.#running;
    steps.stop();
    // The node may have been destroyed during the shake.
    if (node.isValid) node.position = rest;
    this.#running = null;
  }
}
