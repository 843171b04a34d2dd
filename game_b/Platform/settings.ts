/**
 * Settings that an operator can pass as environment variables to a build for a host, for example
 * `VITE_FERRIMO_TT_APP_ID=… npm run build`. Features whose settings are missing are disabled.
 */
export const SETTINGS = {
  ttAppId: import.meta.env?.VITE_FERRIMO_TT_APP_ID ?? "",
  ttVideoAdId: import.meta.env?.VITE_FERRIMO_TT_VIDEO_AD_ID ?? "",
  ksAppId: import.meta.env?.VITE_FERRIMO_KS_APP_ID ?? "",
  ksVideoAdId: import.meta.env?.VITE_FERRIMO_KS_VIDEO_AD_ID ?? "",
  /** Id of the text that is published with a screen recording. */
  ksRecordingTextId: import.meta.env?.VITE_FERRIMO_KS_RECORDING_TEXT_ID ?? "",
  /** URL of the server for logins and reports of watched videos. It starts with "https://" and ends with a slash. */
  backend: import.meta.env?.VITE_FERRIMO_BACKEND ?? "",
  backendUser: import.meta.env?.VITE_FERRIMO_BACKEND_USER ?? "",
  backendPassword: import.meta.env?.VITE_FERRIMO_BACKEND_PASSWORD ?? "",
  /** URL and project of the server for usage reports. */
  analytics: import.meta.env?.VITE_FERRIMO_ANALYTICS ?? "",
  analyticsProject: import.meta.env?.VITE_FERRIMO_ANALYTICS_PROJECT ?? "",
};
