/** Music and sounds that are kept in memory: the files "bgm/…" and "sfx/…" of the bundle "audios". */
export const BGM_TYPE = {
  bgm: "bgm",
} as const;

export const SFX_TYPE = {
  btn: "btn",
  beat: "beat",
  wind: "wind",
  newChat: "newChat",
  getGold: "getGold",
  chatRoll: "chatRoll",
  printer: "printer",
} as const;

export type BgmType = keyof typeof BGM_TYPE;
export type SfxType = keyof typeof SFX_TYPE;
