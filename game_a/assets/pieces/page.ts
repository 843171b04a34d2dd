import { box, type Child, type ElementOptions, FILL, middle, part, picture, shape } from "#engine/layout";
import { Sway } from "./motion";

/** The size that pages are laid out in. On the screen they grow, downwards or sideways. */
export const PAGE = { w: 750, h: 1334 };

/** More than any notch takes. */
const ABOVE = 200;

/** Keeps what it holds 750 wide and in the middle of a wider page; it grows with a taller one. */
export const column = (children: readonly Child[]) => box("", { ...PAGE, follow: { x: 0.5, h: 1 } }, children);

/** Dims the page, with the strip under a notch, and takes its touches. */
export const veil = (name: string, options: ElementOptions = {}) =>
  shape(name, { y: -ABOVE, w: PAGE.w, h: PAGE.h + ABOVE, fill: "#0000008c", follow: FILL, opaque: true, ...options });

/** The wall, the lantern and the name board "logo": what the boot screen and the title page have in common. */
export function shopfront(): Child[] {
  const hung = { y: 0.4 };
  const cord = (x: number) =>
    picture("", "logo://cord", { x: x - 5, y: -ABOVE, w: 10, h: ABOVE + 40, follow: { h: 0.4 } });
  return [
    picture("", "logo://front", { ...PAGE, follow: FILL }),
    box("", { x: 93, y: 250, follow: hung, parts: [part(Sway)] }, [picture("", "logo://lantern", { pivot: [0.5, 0] })]),
    [cord(171), cord(579)],
    picture("logo", "logo://logo", { ...middle(375, 125), follow: hung }),
  ];
}
