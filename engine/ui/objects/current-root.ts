import type { UiRoot } from "./root";

let current: UiRoot | null = null;

/** The root on which windows open. They are known to it, so they can't import it. */
export const currentRoot = (): UiRoot | null => (current?.isValid ? current : null);

export function setCurrentRoot(root: UiRoot): void {
  current = root;
}
