import { Dialog, type StageLabel } from "#engine/stage";

interface Reward {
  val?: number;
  onClose?: () => unknown;
}

/** Shows an amount in its child "txt", and calls back when it is closed. Currently no screen uses it. */
export class RewardDialog extends Dialog<Reward> {
  #onClose?: () => unknown;

  override onOpened({ val, onClose }: Reward): void {
    this.owner.at<StageLabel>("txt").text = `${val ?? ""}`;
    this.#onClose = onClose;
  }

  override onClosed(): void {
    this.#onClose?.();
  }
}
