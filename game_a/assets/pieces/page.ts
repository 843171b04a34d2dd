import { screen } from "#engine/draw";
import {
  box,
  type Child,
  type ElementOptions,
  FILL,
  middle,
  part,
  picture,
  type ShapeOptions,
  shape,
} from "#engine/layout";
import { Box, Component } from "#engine/node";
import { footInset } from "../../ui/safe-area";
import { Sway } from "./motion";

/** The size for which pages are laid out. On other screens they become higher or wider. */
export const PAGE = { w: 750, h: 1334 };

/** Centres an element in a page of any size. */
export const CENTRED = { ...middle(PAGE.w / 2, PAGE.h / 2), follow: { x: 0.5, y: 0.5 } };

/** Higher than any notch. */
const ABOVE = 200;

/** Pages begin below the notch. This component extends an object to the edges of the screen. */
class RunsUnderNotch extends Component {
  override onLoad(): void {
    const object = Box.of(this.node);
    if (!object) return;
    object.y -= screen.safeArea.y;
    object.height += screen.safeArea.y + footInset();
  }
}

/** The background picture of a whole page. */
export const backdrop = (address: string, options: ElementOptions = {}, children?: readonly Child[]) =>
  picture("", address, { ...PAGE, follow: FILL, parts: [part(RunsUnderNotch)], ...options }, children);

/** Dims the page and the area beside the notch, and blocks their touches. */
export const veil = (name: string, options: Partial<ShapeOptions> = {}) =>
  shape(name, { y: -ABOVE, w: PAGE.w, h: PAGE.h + ABOVE, fill: "#0000008c", follow: FILL, opaque: true, ...options });

/** The wall, the lantern and the sign "logo", which the loading screen and the title page share. */
export function shopfront(onWall: readonly Child[] = []): Child[] {
  const cord = (x: number) =>
    picture("", "logo://cord", { x, y: -ABOVE, w: 10, h: ABOVE + 40, follow: { x: 0.5, h: 0.4 } });
  return [
    backdrop("logo://front", {}, [picture("", "logo://window", { y: -290, follow: { x: 0.5, y: 1 } })]),
    onWall,
    box("", { x: 93, y: -ABOVE, follow: { x: 0.5, y: 0.4 }, parts: [part(Sway, { degrees: 0.7 })] }, [
      shape("", { x: -2.5, y: -ABOVE, w: 5, h: 2 * ABOVE + 170, fill: "#2a1208" }),
      picture("", "logo://lantern", { y: ABOVE + 160, pivot: [0.5, 0] }),
    ]),
    [cord(166), cord(574)],
    picture("logo", "logo://logo", { ...middle(375, 125), follow: { x: 0.5, y: 0.4 } }),
  ];
}
