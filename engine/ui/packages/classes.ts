import type { UiObject } from "../objects/object";

export type UiClass<Made extends UiObject = UiObject> = new () => Made;

const registered = new Map<string, UiClass>();

/** The item of that URL is built as this class wherever it occurs. A base never displaces a class derived from it. */
export function registerUiClass(url: string, Class: UiClass): void {
  if (!(registered.get(url)?.prototype instanceof Class)) registered.set(url, Class);
}

export function classFor(url: string | undefined): UiClass | undefined {
  return url === undefined ? undefined : registered.get(url);
}
