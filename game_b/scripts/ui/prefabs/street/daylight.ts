import { MeshLook, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Core } from "../../../core";

type Look = Sprite | MeshLook;

interface Hours {
  hour: number;
  /** Colour of everything in the street. */
  street: Color;
  sky: Color;
  /** Brightness of lamps and stars, from 0 to 1. */
  lamps: number;
}

const at = (hour: number, street: string, sky: string, lamps: number): Hours => ({
  hour,
  street: Color.from(street),
  sky: Color.from(sky),
  lamps,
});

const HOURS = [
  at(0, "#8088d8", "#3d4496", 1),
  at(4.5, "#8088d8", "#3d4496", 1),
  at(6, "#ffd2c4", "#ffb9b0", 0.4),
  at(7.5, "#ffffff", "#ffffff", 0),
  at(17, "#ffffff", "#ffffff", 0),
  at(18.5, "#ffc9a8", "#ffa98c", 0.5),
  at(20, "#8088d8", "#3d4496", 1),
  at(24, "#8088d8", "#3d4496", 1),
];
/** The game's time advances in steps of several minutes. The light follows within about a second. */
const PACE = 2;
const SETTLED = 0.01;

/**
 * Changes the colours of a street with the time of day. Hints and the HUD, which are added later, aren't affected.
 * Buildings are tinted by the page with `color`, since closed ones are darker.
 */
export class Daylight extends Component {
  static override stored = ["sky", "lights", "stars"];

  sky!: Node;
  /** Nodes that are visible in the dark. */
  lights!: Node;
  stars!: Node;
  /** Called when `color` has changed. */
  onChange?: () => void;

  color = Color.WHITE;
  #hour = hourOf(Core.calendar.time);
  #skyLooks: Look[] = [];
  #looks: Look[] = [];
  #scenery: Node[] = [];

  override onLoad(): void {
    this.#scenery = this.node.children.filter((child) => child !== this.sky && child !== this.stars);
    const lit = new Set(this.lights.getComponentsInChildren(Sprite));
    this.#looks = this.#all(Sprite).filter((look) => !lit.has(look));
    this.#skyLooks = this.sky.getComponentsInChildren(Sprite);
  }

  /** Done in `start`, when the characters have their initial colours. */
  override start(): void {
    this.#looks.push(...this.#all(MeshLook));
    this.#apply();
  }

  override update(dt: number): void {
    const way = (hourOf(Core.calendar.time) - this.#hour + 24) % 24;
    if (way < SETTLED) return;
    const before = lightAt(this.#hour);
    // After a jump by hours, for example to the next morning, the light changes at once.
    this.#hour = (this.#hour + (way > 1 ? way : way * Math.min(1, PACE * dt))) % 24;
    if (!lightAt(this.#hour).street.equals(before.street)) this.#apply();
  }

  #all<Kind extends Look>(kind: new (node: Node) => Kind): Kind[] {
    return this.#scenery.flatMap((node) => node.getComponentsInChildren(kind));
  }

  #apply(): void {
    const { street, sky, lamps } = lightAt(this.#hour);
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

function hourOf(time: string): number {
  const [hour, minute] = time.split(":").map(Number);
  return hour + minute / 60;
}

function lightAt(hour: number): Hours {
  const next = HOURS.findIndex((each) => each.hour > hour);
  const [from, to] = [HOURS[next - 1], HOURS[next]];
  const share = (hour - from.hour) / (to.hour - from.hour);
  return {
    hour,
    street: from.street.lerp(to.street, share),
    sky: from.sky.lerp(to.sky, share),
    lamps: from.lamps + (to.lamps - from.lamps) * share,
  };
}
