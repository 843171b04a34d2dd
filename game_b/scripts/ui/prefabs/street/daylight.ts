import { MeshLook, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import type { Node } from "#engine/node";
import { type Hour, HourLight } from "./hours";
import { NightLight } from "./night-light";

type Look = Sprite | MeshLook;

/**
 * Changes the colours of a street with the time of day. Hints and the HUD, which are added later, aren't affected.
 * Buildings are tinted by the page with `color`, since closed ones are darker.
 */
export class Daylight extends HourLight {
  static override stored = ["sky", "lights", "stars"];

  sky!: Node;
  /** Nodes that are visible in the dark. */
  lights!: Node;
  stars!: Node;
  /** Called when `color` has changed. */
  onChange?: () => void;

  color = Color.WHITE;
  #skyLooks: Look[] = [];
  #looks: Look[] = [];
  #scenery: Node[] = [];

  override onLoad(): void {
    this.#scenery = this.node.children.filter((child) => child !== this.sky && child !== this.stars);
    const lit = new Set(this.lights.getComponentsInChildren(Sprite));
    this.#looks = this.#all(Sprite).filter((look) => !lit.has(look) && !look.node.getComponent(NightLight));
    this.#skyLooks = this.sky.getComponentsInChildren(Sprite);
  }

  /** Done in `start`, when the characters have their initial colours. */
  override start(): void {
    this.#looks.push(...this.#all(MeshLook));
    this.refresh();
  }

  #all<Kind extends Look>(kind: new (node: Node) => Kind): Kind[] {
    return this.#scenery.flatMap((node) => node.getComponentsInChildren(kind));
  }

  protected override show({ street, sky, lamps }: Hour): void {
    this.color = street;
    for (const look of this.#skyLooks) look.color = sky;
    for (const look of this.#looks) look.color = street;
    for (const light of [this.lights, this.stars]) {
      light.active = lamps > 0;
      light.opacity = 255 * lamps;
    }
    this.onChange?.();
  }
}
