/*
 * Lists the bundles that the start loads, in this order, and works out the app id anew on each
 * read.
 */
import { AppPlatform } from "../Platform/app-platform";
import { SETTINGS } from "../Platform/settings";

/** Settings that depend on the host. */
export class AppConfig {
  static readonly subResArray_vabri = ["subResFrame", "publicRes", "house", "plot"];

  static get AppID_vabri(): string {
    if (AppPlatform.is_TT_GAME_vabri()) return SETTINGS.ttAppId;
    return AppPlatform.is_KS_vabri() ? SETTINGS.ksAppId : "";
  }
}
