import { host, page } from "#engine/page";
import { Dao } from "../dao";

interface SceneAnswer {
  success(reply: { isExist?: boolean }): void;
  fail(error: unknown): void;
}

interface ByteDance {
  setKeepScreenOn(request: { keepScreenOn: boolean; success(): void; fail(): void }): void;
  setClipboardData(request: { data: string }): void;
  checkScene?(request: SceneAnswer & { scene: string }): void;
  navigateToScene?(request: { scene: string; success(): void; fail(error: unknown): void }): void;
}

export function isH5Link(): boolean {
  return host.isBrowser;
}

/** Any URL without "localhost" turns off the test mode. */
export function isLocalHost(): boolean {
  const isLocal = page.address.includes("localhost");
  if (!isLocal) Dao.bTest = false;
  return isLocal;
}

export function isDrLink(): boolean {
  return page.address.includes("dr");
}

export function isTestLink(): boolean {
  return page.address.includes(Dao.gameNameEn);
}

export async function copyTextToClipboard(text: string): Promise<void> {
  if (!isH5Link()) return byteDance()?.setClipboardData({ data: text });
  console.log((await page.copyText(text)) ? "文本已成功复制到剪贴板" : "复制文本到剪贴板失败:");
}

export function keepScreenOn(): void {
  byteDance()?.setKeepScreenOn({
    keepScreenOn: true,
    success: () => console.log("屏幕常亮已开启"),
    fail: () => console.log("setKeepScreenOn调用失败"),
  });
}

/**
 * Asks the ByteDance host whether the game can be opened from one of the host's own pages. Other hosts don't call back.
 */
export function checkScene(scene: string, answer: SceneAnswer): void {
  byteDance()?.checkScene?.({ scene, ...answer });
}

/** Opens such a page of the host. Does nothing on other hosts. */
export function openHostScene(scene: string): void {
  byteDance()?.navigateToScene?.({
    scene,
    success: () => console.log("navigate to scene success"),
    fail: (error) => console.log("navigate to scene fail:", error),
  });
}

function byteDance(): ByteDance | undefined {
  return host.id === "BYTEDANCE_MINI_GAME" ? page.global<ByteDance>("tt") : undefined;
}
