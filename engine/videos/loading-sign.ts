import { clock, type PageTimer } from "../time";

const PATIENCE_MS = 500;

const STYLE = `
  #videoLoading {
    position: fixed; inset: 0; z-index: 900; display: grid; place-items: center; pointer-events: none;
    font: 600 17px/1 system-ui, sans-serif; color: #fff; animation: videoLoading 0.15s ease-out;
  }
  #videoLoading p { display: flex; align-items: center; gap: 12px; margin: 0; padding: 16px 24px 16px 20px;
    border-radius: 99px; background: #120d1ccc; box-shadow: 0 4px 20px #0005; }
  #videoLoading i { width: 20px; height: 20px; border-radius: 50%; border: 3px solid #fff4; border-top-color: #ffd977;
    animation: videoLoadingTurn 0.9s linear infinite; }
  @keyframes videoLoading { from { opacity: 0 } }
  @keyframes videoLoadingTurn { to { transform: rotate(1turn) } }`;

/** Tells the player that a video is loading. It lies above the canvas, since a paused game isn't drawn. */
class LoadingSign {
  #sign?: HTMLElement;
  #timer?: PageTimer;

  /** Shows it if loading takes long enough to be noticed. */
  showSoon(): void {
    clock.cancel(this.#timer);
    this.#timer = clock.after(PATIENCE_MS, () => this.show());
  }

  show(): void {
    if (this.#sign || typeof document === "undefined") return;
    this.#sign = Object.assign(document.createElement("div"), { id: "videoLoading" });
    this.#sign.innerHTML = `<style>${STYLE}</style><p><i></i>视频加载中...</p>`;
    document.body.append(this.#sign);
  }

  hide(): void {
    clock.cancel(this.#timer);
    this.#sign?.remove();
    this.#sign = undefined;
  }
}

export const loadingSign = new LoadingSign();
