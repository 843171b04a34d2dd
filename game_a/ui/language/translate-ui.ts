import type { UiObject } from "#engine/ui";
import { LanguageData } from "./language-data";

/** Below the object, every text or title like "$12" becomes that word; nothing, where there is no such word. */
export function translateUI(object: UiObject): void {
  for (const child of object.children) {
    if (child.text.startsWith("$")) child.text = LanguageData.getWord(Number.parseInt(child.text.slice(1), 10)) ?? "";
    translateUI(child);
  }
}
