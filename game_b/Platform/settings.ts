const given: Record<string, string | undefined> = import.meta.env ?? {};
const setting = (name: string): string => given[`VITE_FERRIMO_${name}`] ?? "";

/**
 * Settings that an operator can pass as environment variables to a build for a host, for example
 * `VITE_FERRIMO_TT_APP_ID=… npm run build`. Features whose settings are missing are disabled.
 */
export const SETTINGS = {
  ttAppId: setting("TT_APP_ID"),
  ttVideoAdId: setting("TT_VIDEO_AD_ID"),
  ksAppId: setting("KS_APP_ID"),
  ksVideoAdId: setting("KS_VIDEO_AD_ID"),
  /** Id of the text that is published with a screen recording. */
  ksRecordingTextId: setting("KS_RECORDING_TEXT_ID"),
  /** URL of the server for logins and reports of watched videos. It starts with "https://" and ends with a slash. */
  backend: setting("BACKEND"),
  backendUser: setting("BACKEND_USER"),
  backendPassword: setting("BACKEND_PASSWORD"),
  /** URL and project of the server for usage reports. */
  analytics: setting("ANALYTICS"),
  analyticsProject: setting("ANALYTICS_PROJECT"),
};
