export interface Insets {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const NO_INSETS: Insets = { left: 0, top: 0, right: 0, bottom: 0 };

/**
 * Returns the size of notches and the home bar inside an element, in page pixels. They can only be read through a
 * style.
 */
export function readInsets(element: Element): Insets {
  const probe = document.body.appendChild(document.createElement("div"));
  const sides = ["top", "right", "bottom", "left"].map((side) => `env(safe-area-inset-${side}, 0px)`);
  probe.style.cssText = `position: fixed; visibility: hidden; inset: ${sides.join(" ")}`;
  const [safe, own] = [probe.getBoundingClientRect(), element.getBoundingClientRect()];
  const style = getComputedStyle(probe);
  const within = (inset: string, overlap: number) => Math.max(0, Math.min(Number.parseFloat(inset) || 0, overlap));
  const insets = {
    left: within(style.left, safe.left - own.left),
    top: within(style.top, safe.top - own.top),
    right: within(style.right, own.right - safe.right),
    bottom: within(style.bottom, own.bottom - safe.bottom),
  };
  probe.remove();
  return insets;
}
