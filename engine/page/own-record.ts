import { coverPage, showNotice } from "./notice";
import { page } from "./page";
import { storage } from "./storage";

/**
 * Lets only the newest page of a game store anything: each page writes the whole record, so an older one would undo what
 * was won in a newer one. An older page calls `end`, and starts again when the player returns to it. If both are
 * visible, it waits for a tap, because they would otherwise restart each other forever.
 *
 * Also tells the player, once, if nothing can be stored.
 */
export function ownRecord(game: string, end: () => void): void {
  storage.once("failed", () => showNotice("无法保存进度，退出后会丢失"));
  storage.claim(game);
  const onStorage = () => {
    if (storage.isOwn) return;
    window.removeEventListener("storage", onStorage);
    end();
    if (!page.isHidden) coverPage("游戏已在别处打开，点击继续", () => page.reload());
  };
  window.addEventListener("storage", onStorage);
  page.on("shown", () => storage.isOwn || page.reload());
}
