import { part, shape } from "#engine/layout";
import { build, CoversWindow, stage, tweenTo } from "#engine/stage";
import { ease } from "#engine/time";
import { NIGHT } from "../assets/main/models/workshop/staging";
import { Fw } from "../framework";

export const LOAD_FAILED = "加载失败，请检查网络";

const DUSK = shape("dusk", { fill: NIGHT, z: 900, parts: [part(CoversWindow)] });

/** Replaces the current screen by one that fades in from black. Returns whether it could be loaded. */
export async function openScreen(address: string): Promise<boolean> {
  if (!(await stage.open(address))) {
    Fw.platform.msg(LOAD_FAILED);
    return false;
  }
  const dusk = stage.addChild(build(DUSK));
  tweenTo(dusk, { alpha: 0 }, 300, { easing: ease.quadOut, onComplete: () => dusk.destroy() });
  return true;
}
