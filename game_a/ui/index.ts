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
export { UIManager } from "./ui-manager";
export { EViewStatus, ViewBase } from "./views/view-base";
export { closeAllWindowInsts, WindowBase } from "./window-base";
