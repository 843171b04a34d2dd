const given: Record<string, string | undefined> = import.meta.env ?? {};
const setting = (name: string): string => given[`VITE_FERRIMO_${name}`] ?? "";

/**
 * What an operator sets in the environment of a build for a host, as `VITE_FERRIMO_TT_APP_ID=… npm run build`. What a
 * setting is missing for is left out.
 */
export const SETTINGS = {
  ttAppId: setting("TT_APP_ID"),
  ttVideoAdId: setting("TT_VIDEO_AD_ID"),
  ksAppId: setting("KS_APP_ID"),
  ksVideoAdId: setting("KS_VIDEO_AD_ID"),
  /** Of the text that is published with a recording of the screen. */
  ksRecordingTextId: setting("KS_RECORDING_TEXT_ID"),
  /** Where players are logged in and watched videos reported, from "https://" to a slash. */
  backend: setting("BACKEND"),
  backendUser: setting("BACKEND_USER"),
  backendPassword: setting("BACKEND_PASSWORD"),
  /** Where usage is reported, and for which project. */
  analytics: setting("ANALYTICS"),
  analyticsProject: setting("ANALYTICS_PROJECT"),
};
