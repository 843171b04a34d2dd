import { sound } from "#engine/sound";
import { type UiComponent, UiPackage, UiRoot } from "#engine/ui";

/** Between two days. It holds nothing up: the morning's page and first customer come through it. */
export function passNight(): void {
  const root = UiRoot.current;
  const night = UiPackage.create("Kelto", "night") as UiComponent | null;
  if (!root || !night) return;
  root.addChild(night).setPosition(root.width / 2, root.height * 0.42);
  night.getTransition("passes")?.play(() => night.destroy());
  sound.play("kelto://audio/nightWatch");
}
