import { PREFAB } from "#engine/layout";
import { dialogAddPower, dialogAddPowerAll, dialogSetting, dialogToast } from "./dialogs";

export default [
  PREFAB.at({
    DialogToast: dialogToast,
    DialogAddPower: dialogAddPower,
    DialogAddPowerAll: dialogAddPowerAll,
    DialogSetting: dialogSetting,
  }),
];
