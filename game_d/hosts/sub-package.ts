import { clock } from "#engine/time";
import { oppo } from "./oppo";
import { wechat } from "./wechat";

const FIRST_OPPO_WITH_PACKAGES = 1052;
/** The host counts as silent if it reports no progress for this time. */
const SILENCE_MS = 15_000;

/** Loads the game's package in builds that are split. Returns whether its files are available. */
export function loadSubPackage(): Promise<boolean> {
  const [host, name] = oppo() ? [oppo(), "subpackage1"] : [wechat(), "subpackage2"];
  const isTooOld = oppo() && (oppo()?.getSystemInfoSync?.().platformVersionCode ?? 0) < FIRST_OPPO_WITH_PACKAGES;
  return new Promise((answer) => {
    if (isTooOld || !host?.loadSubpackage) return answer(true);
    const newLimit = () => clock.after(SILENCE_MS, () => answer(false));
    let limit = newLimit();
    const loading = host.loadSubpackage({
      name,
      success() {
        console.log("load success");
        answer(true);
      },
      fail(error) {
        console.log("load fail", error);
        answer(false);
      },
    });
    loading?.onProgressUpdate?.(() => {
      clock.cancel(limit);
      limit = newLimit();
    });
  });
}
