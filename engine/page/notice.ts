import { clock } from "../time";

/** Also above text fields. The font is the system's, since the games' fonts only contain the characters that they use. */
const LAYER = `position: fixed; inset: 0; z-index: 10000; display: flex; align-items: center; justify-content: center;
  padding: 0 16px; border: 0; background: none`;
const LINE = `padding: 14px 22px; border-radius: 26px; background: #fffdf8; color: #33261d; text-align: center;
  font: 600 17px/1.4 system-ui, sans-serif; box-shadow: 0 6px 24px #0006`;
const FADE_MS = 250;

/** Shows one line above the game for some seconds. */
export function showNotice(words: string, seconds = 5): void {
  const layer = addLayer("div", words);
  layer.style.pointerEvents = "none";
  clock.after(seconds * 1000, () => {
    layer.animate({ opacity: 0 }, FADE_MS).onfinish = () => layer.remove();
  });
}

/** Covers the game and shows one line, until the player taps anywhere. */
export function coverPage(words: string, onTap: () => void): void {
  const layer = addLayer("button", words);
  layer.style.background = "#0009";
  layer.addEventListener("click", onTap);
}

/** It is part of the page, so it is also visible if the game can't draw any more. */
function addLayer(tag: "div" | "button", words: string): HTMLElement {
  const layer = document.createElement(tag);
  const line = Object.assign(document.createElement("span"), { textContent: words });
  layer.style.cssText = LAYER;
  line.style.cssText = LINE;
  layer.append(line);
  document.body.append(layer);
  layer.animate([{ opacity: 0 }, {}], FADE_MS);
  return layer;
}
