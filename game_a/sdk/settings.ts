/** What a publisher's build fills in. An empty address stands for the page's own host. */
export const sdkSettings = {
  gameApiUrl: "",
  shardUrl: "",
  analyticsUrl: "",
  /** Any public page: only the date of its reply is read. */
  timePageUrl: "",
  /** The class of the Android app that shows the ads: "com/studio/Game". */
  androidActivity: "",
  /** 32 hexadecimal digits. */
  playerIdSalt: "0".repeat(32),
};
