import { Dialog, type StageLabel } from "#engine/stage";

interface Reward {
  val?: number;
  onClose?: () => unknown;
}

/** Shows an amount in its "txt", and tells when it has closed. No screen opens it. */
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
