/** Settings that the backend can change. */
export class RemoteConfigs {
  area = "";
  checkState = "0";
  holiday = "1";
  isShielding = "0";
  holidayWeek = "1";
  ip = "";
  isADEnable = "1";
  isNavEnable = "1";
  nowtime = "";
  limitAreas = "";
}
