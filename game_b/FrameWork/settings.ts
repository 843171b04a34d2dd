const given: Record<string, string | undefined> = import.meta.env ?? {};
const setting = (name: string): string => given[`VITE_FERRIMO_${name}`] ?? "";

/** What the operator sets in the environment of a build for a host: `VITE_FERRIMO_TT_APP_ID=… npm run build`. */
export const SETTINGS = {
  ttAppId: setting("TT_APP_ID"),
  ttVideoAdId: setting("TT_VIDEO_AD_ID"),
  ksAppId: setting("KS_APP_ID"),
  ksVideoAdId: setting("KS_VIDEO_AD_ID"),
};
