import { uiPackage } from "#engine/ui";
import { alert, alertCmp, frame, loading, windowRes } from "./dialogs";
import { toast, viewToast } from "./toasts";

export default uiPackage("Main", "qgbta78n", {
  irofq: alert,
  irofw: alertCmp,
  aa6y1z: frame,
  q504x: loading,
  uac94: toast,
  uac93: viewToast,
  aa6y1y: windowRes,
});
