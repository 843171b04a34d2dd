export interface LoadingSign {
  show(): void;
  hide(): void;
}

const ID = "videoLoading";

/** It appears after half a second. Most videos need less. */
const STYLE = `
  #videoLoading {
    position: fixed; inset: 0; z-index: 900; display: grid; place-items: center; pointer-events: none;
    font: 600 17px/1 system-ui, sans-serif; color: #fff; animation: videoLoading 0.15s 0.5s both;
  }
  #videoLoading p { display: flex; align-items: center; gap: 12px; margin: 0; padding: 16px 24px 16px 20px;
    border-radius: 99px; background: #120d1ccc; box-shadow: 0 4px 20px #0005; }
  #videoLoading i { width: 20px; height: 20px; border-radius: 50%; border: 3px solid #fff4; border-top-color: #ffd977;
    animation: videoLoadingTurn 0.9s linear infinite; }
  @keyframes videoLoading { from { opacity: 0 } }
  @keyframes videoLoadingTurn { to { transform: rotate(1turn) } }`;

/** Tells the player that a video is loading. It lies above the canvas, so no page of a game can cover it. */
export const loadingSign: LoadingSign = {
  show() {
    const { document } = globalThis;
    if (!document || document.getElementById(ID)) return;
    const sign = Object.assign(document.createElement("div"), { id: ID });
    sign.innerHTML = `<style>${STYLE}</style><p><i></i>视频加载中...</p>`;
    document.body.append(sign);
  },

  hide() {
    globalThis.document?.getElementById(ID)?.remove();
  },
};
