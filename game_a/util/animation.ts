import type { Animation } from "#engine/widgets";
import { componentUpdater } from "./component-updater";

/** True at once for a clip that loops; else null, once nothing plays any more or the component is gone. */
export async function playAnimAsync(animation: Animation, clip?: string, speed = 1): Promise<true | null> {
  animation.speed = speed;
  animation.play(clip);
  if (animation.playing?.loops) return true;
  await componentUpdater(animation, () => !animation.playing);
  return null;
}
