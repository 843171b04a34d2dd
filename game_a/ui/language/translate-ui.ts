import type { UiObject } from "#engine/ui";
import { LanguageData } from "./language-data";

/** Replaces all texts and titles like "$12" below the object by the translated text with that id, if there is one. */
export function translateUI(object: UiObject): void {
  for (const child of object.children) {
    if (child.text.startsWith("$")) child.text = LanguageData.getWord(Number.parseInt(child.text.slice(1), 10)) ?? "";
    translateUI(child);
  }
}
