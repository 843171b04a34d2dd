import type { UiObject } from "../objects/object";

export type UiClass<Made extends UiObject = UiObject> = new () => Made;

const registered = new Map<string, UiClass>();

/** Registers the class for a package item. If a class derived from it is already registered, that stays. */
export function registerUiClass(url: string, Class: UiClass): void {
  if (!(registered.get(url)?.prototype instanceof Class)) registered.set(url, Class);
}

export function classFor(url: string | undefined): UiClass | undefined {
  return url === undefined ? undefined : registered.get(url);
}
