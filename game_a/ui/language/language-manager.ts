/*
 * Answers questions about languages and looks up words through LanguageData; only the list of
 * supported codes belongs to the instance.
 */
import { LanguageData, type WordId } from "./language-data";

export class LanguageManager {
  /**
   * Holds just the language that is current at construction, until `supportLanguages` replaces the
   * list.
   */
  #supported = [LanguageData.current];

  get current(): string {
    return LanguageData.current;
  }

  get languages(): readonly string[] {
    return this.#supported;
  }

  set supportLanguages(codes: string[]) {
    this.#supported = codes;
  }

  isExist(code: string): boolean {
    return this.#supported.includes(code);
  }

  getLangByID(id: WordId, args = ""): string | undefined {
    return LanguageData.getLangByID(id, args);
  }

  words(id: WordId, ...args: unknown[]): string | undefined {
    return this.getLangByID(id, args.map(String).join("|"));
  }
}
