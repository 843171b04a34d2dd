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

/** The size that pages are laid out in. On the screen they grow, downwards or sideways. */
export const PAGE = { w: 750, h: 1334 };

/** In the middle of a page of any size. */
export const CENTRED = { ...middle(PAGE.w / 2, PAGE.h / 2), follow: { x: 0.5, y: 0.5 } };

/** More than any notch takes. */
const ABOVE = 200;

/** Pages begin below the notch; this stretches an object of theirs to the screen's edges. */
class RunsUnderNotch extends Component {
  override onLoad(): void {
    const object = Box.of(this.node);
    if (!object) return;
    object.y -= screen.safeArea.y;
    object.height += screen.safeArea.y + footInset();
  }
}

/** The picture of a place, behind a whole page. */
export const backdrop = (address: string, options: ElementOptions = {}, children?: readonly Child[]) =>
  picture("", address, { ...PAGE, follow: FILL, parts: [part(RunsUnderNotch)], ...options }, children);

/** Keeps what it holds 750 wide and in the middle of a wider page; it grows with a taller one. */
export const column = (children: readonly Child[]) => box("", { ...PAGE, follow: { x: 0.5, h: 1 } }, children);

/** Dims the page, with the strip under a notch, and takes its touches. */
export const veil = (name: string, options: Partial<ShapeOptions> = {}) =>
  shape(name, { y: -ABOVE, w: PAGE.w, h: PAGE.h + ABOVE, fill: "#0000008c", follow: FILL, opaque: true, ...options });

/** The wall, the lantern and the name board "logo": what the boot screen and the title page have in common. */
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
