import { PREFAB } from "#engine/layout";
import { dialogAddPower, dialogAddPowerAll, dialogLoading, dialogSetting, dialogToast } from "./dialogs";

export default [
  PREFAB.at({
    DialogToast: dialogToast,
    DialogLoading: dialogLoading,
    DialogAddPower: dialogAddPower,
    DialogAddPowerAll: dialogAddPowerAll,
    DialogSetting: dialogSetting,
  }),
];
