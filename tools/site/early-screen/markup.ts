import type { TextStyle } from "#engine/draw";
import type { Element, Place } from "#engine/layout";
import type { Color } from "#engine/math";
import type { EarlyScreen } from "./early-screen.ts";
import { type Parent, placeOf, rem } from "./place.ts";
import { SmallPicture } from "./small-picture.ts";
import { type Writing, writingOf } from "./writing.ts";

/** The properties of an element's parts, by class. */
interface Parts {
  Label?: { style: TextStyle; text: string };
  Sprite?: { frame: { need: { address: string } } | null; color?: Color; blend?: string };
  Shape?: { color: Color; radius?: number };
  CoversWindow?: { proportions?: object };
  AtFoot?: object;
}

/** Writes a layout as HTML that looks the same. Particles, animations and scripts are left out. */
export class Markup {
  readonly writings: Writing[] = [];

  constructor(
    private readonly game: string,
    private readonly screen: EarlyScreen,
  ) {}

  async of(element: Element, parent: Parent): Promise<string> {
    const { kind, name, options, children } = element;
    const isFilling = name === "bar";
    if (kind === "particles" || (options.hidden && !isFilling)) return "";
    const parts: Parts = Object.fromEntries(options.parts!.map(({ Class, stored }) => [Class.name, stored]));
    const picture = parts.Sprite?.frame ? new SmallPicture(this.game, parts.Sprite.frame.need.address) : null;
    const place = { ...options, ...(picture ? picture.fitted(options) : { w: options.w ?? 0, h: options.h ?? 0 }) };
    if (isFilling) place.w = Math.max(place.w, parent.w - 2 * (place.x ?? 0));
    const look = await this.#lookOf(parts, name, place, picture);
    const own: Parent = { w: place.w, h: place.h, pivot: options.pivot ?? [0, 0] };
    const inner = await Promise.all(children.map((child) => this.of(child, own)));
    const css = [placeOf(place, parent), windowOf(parts), this.#ridingOf(name)];
    const { share, rider } = this.screen;
    const roles = [share?.element === name && "share", (isFilling || rider?.element === name) && "moving"];
    const classes = [name, ...roles].filter(Boolean).join(" ");
    return `<div${classes && ` class="${classes}"`} style="${css.filter(Boolean).join(";")}">${look}${inner.join("")}</div>`;
  }

  async #lookOf(
    { Label, Sprite, Shape }: Parts,
    name: string,
    place: Place & { w: number; h: number },
    picture: SmallPicture | null,
  ): Promise<string> {
    if (Label) {
      const { share } = this.screen;
      const writing = { words: share?.element === name ? share.form : Label.text, style: Label.style };
      return writingOf(writing, place, `ink${this.writings.push(writing)}`);
    }
    if (Shape)
      return `<i style="inset:0;background:${cssOf(Shape.color)};border-radius:${rem(Shape.radius ?? 0)}"></i>`;
    if (!picture) return "";
    const blend = Sprite?.blend === "add" ? ";mix-blend-mode:screen" : "";
    const follows = !!(place.follow?.w || place.follow?.h);
    return `<i style="${await picture.css(place.w, place.h, follows, Sprite?.color)}${blend}"></i>`;
  }

  #ridingOf(name: string): string | false {
    const { rider } = this.screen;
    if (rider?.element !== name) return false;
    return `left:calc(${rem(rider.from)} + var(--share)*${rem(rider.to - rider.from)})`;
  }
}

/** Some elements follow the window instead of their parent. */
function windowOf({ CoversWindow, AtFoot }: Parts): string | false {
  if (AtFoot) return "top:calc(50% + 50vh)";
  if (!CoversWindow) return false;
  const [width, height] = CoversWindow.proportions ? Array(2).fill("max(100vw,100vh)") : ["100vw", "100vh"];
  return `left:50%;top:50%;width:${width};height:${height};transform:translate(-50%,-50%)`;
}

const cssOf = ({ r, g, b, a }: Color) => `rgb(${r} ${g} ${b}/${(a / 255).toFixed(2)})`;
