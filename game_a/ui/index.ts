export { type ObjChar, ObjCharFactory } from "./char-text/obj-char";
export { ObjText } from "./char-text/obj-text";
export { ObjTextManager } from "./char-text/obj-text-manager";
export { AdvancedEmitter } from "./emitters/advanced-emitter";
export { comUpdater } from "./emitters/com-updater";
export { Emitter } from "./emitters/emitter";
export { Handler } from "./emitters/handler";
export { ELanguage, LanguageData, LanguageEvent } from "./language/language-data";
export { LanguageLabel } from "./language/language-label";
export { LanguageManager } from "./language/language-manager";
export { translateUI } from "./language/translate-ui";
export { EUILayer } from "./layers";
export {
  BindClickEvent,
  bindPackage,
  getViewManagerClass,
  hideAllWindows,
  isViewManagerClass,
  ViewManager,
} from "./pages";
export { CustomSafeArea } from "./safe-area";
export { UIPanel } from "./scene/ui-panel";
export { PTEventType, passthroughRelay, UIPassthrough } from "./scene/ui-passthrough";
export { debug } from "./services/debug";
export * as ImageHelper from "./services/image-helper";
export { Logger, LogType } from "./services/logger";
export { PausedHelper } from "./services/paused-helper";
export { RandomManager } from "./services/random-manager";
export { UIObjectPoolEX } from "./services/ui-object-pool";
export { UIManager } from "./ui-manager";
export { EViewStatus, ViewBase } from "./views/view-base";
export { closeAllWindowInsts, WindowBase } from "./window-base";
