/** Settings that the publisher must fill in. For an empty URL the page's own host is used. */
export const sdkSettings = {
  gameApiUrl: "",
  shardUrl: "",
  analyticsUrl: "",
  /** Any public page. Only the date of its response is read. */
  timePageUrl: "",
  /** The class of the Android app that shows ads, like "com/studio/Game". */
  androidActivity: "",
  /** 32 hexadecimal digits. */
  playerIdSalt: "0".repeat(32),
};
