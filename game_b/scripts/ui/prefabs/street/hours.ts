import { Color } from "#engine/math";
import { Component } from "#engine/node";
import { Core } from "../../../core";

export interface Hour {
  hour: number;
  /** Colour of everything outdoors, except for the sky. */
  street: Color;
  sky: Color;
  /** Brightness of lamps and stars, from 0 to 1. */
  lamps: number;
}

const at = (hour: number, street: string, sky: string, lamps: number): Hour => ({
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

/** The base of components that show the light at the game's time. They call `refresh` when they are ready. */
export abstract class HourLight extends Component {
  #now = lightAt(hourOf(Core.calendar.time));

  /** Called whenever the light has changed. */
  protected abstract show(hour: Hour): void;

  refresh(): void {
    this.show(this.#now);
  }

  override update(dt: number): void {
    const { hour, street } = this.#now;
    const way = (hourOf(Core.calendar.time) - hour + 24) % 24;
    if (way < SETTLED) return;
    // After a jump by hours, for example to the next morning, the light changes at once.
    this.#now = lightAt((hour + (way > 1 ? way : way * Math.min(1, PACE * dt))) % 24);
    if (!this.#now.street.equals(street)) this.refresh();
  }
}

function hourOf(time: string): number {
  const [hour, minute] = time.split(":").map(Number);
  return hour + minute / 60;
}

function lightAt(hour: number): Hour {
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
