import { middle, part, picture } from "#engine/layout";
import { Script, type StageLabel, timer } from "#engine/stage";
import { NO_VIDEO, news } from "../global";
import { arrive, springs, words } from "./pieces";

const SHOWN_MS = 2000;

/** Shows one short message at a time. A new one replaces the old and restarts the timer. */
class Toast extends Script {
  override onBuilt(): void {
    news.on("toast", this.#show, this);
  }

  #show(text: string): void {
    const { owner } = this;
    const line = owner.at<StageLabel>("words");
    line.text = text;
    line.label.layOut();
    owner.width = line.width + 96;
    owner.visible = true;
    arrive(owner);
    timer.cancel(this);
    timer.after(SHOWN_MS, this, () => {
      owner.visible = false;
    });
  }
}

export const toast = () =>
  picture(
    "_toast",
    "ui/toast.png",
    { ...middle(375, 812, 200, 96), z: 20, hidden: true, parts: [part(Toast), springs()] },
    [words("words", NO_VIDEO, "readout", 36, { x: 100, y: 47, follow: { x: 0.5 } })],
  );
