export const ELanguage = { CN: "cn", CNT: "cnt", EN: "en" } as const;

export const LanguageEvent = { CHANGE: "LanguageEvent.CHANGE", RELEASE_RES: "LanguageEvent.RELEASE_RES" } as const;

export type WordId = number | string;

/** Translated texts by id. Arguments are passed as one string, separated by "|", and replace "{0}", "{1}" and so on. */
export class LanguageData {
  static current: string = ELanguage.CN;
  static readonly data = new Map<string, string>();

  static RegistWords(id: WordId, text: string): void {
    const known = LanguageData.getWord(id);
    if (known === undefined) LanguageData.data.set(String(id), text);
    else console.error(`文字重复 ${id} - ${known} / ${text}`);
  }

  static getWord(id: WordId): string | undefined {
    return LanguageData.data.get(String(id));
  }

  static getLangByID(id: WordId, args = ""): string | undefined {
    const word = LanguageData.getWord(id);
    return word && LanguageData.formatWords(word, args);
  }

  /** Placeholders without an argument aren't replaced. */
  static formatWords(text: string, args: string): string {
    const values = LanguageData.stringToArray2(args);
    return text.replace(/\{(\w+)\}/g, (placeholder, position) => values[Number(position)] ?? placeholder);
  }

  static stringToArray2(text: string): string[] {
    return text ? text.split("|") : [];
  }
}
