import { clock } from "#engine/time";
import { oppo } from "../hosts/oppo";
import { state } from "./state";

export function vibrate(): void {
  const host = oppo();
  if (!host?.vibrateShort || !state.data.vibrate || state.vibratecd) return;
  state.vibratecd = true;
  host.vibrateShort({});
  clock.after(50, () => {
    state.vibratecd = false;
  });
}
