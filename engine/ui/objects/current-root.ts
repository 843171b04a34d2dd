import type { UiRoot } from "./root";

let current: UiRoot | null = null;

/** The root on which windows are opened. It is in a separate file to avoid a circular import. */
export const currentRoot = (): UiRoot | null => (current?.isValid ? current : null);

export function setCurrentRoot(root: UiRoot): void {
  current = root;
}
