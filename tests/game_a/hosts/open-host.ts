import { type HostScript, scriptedHost } from "#tests/hosts";
import { openSdkPage, type SdkPageOptions } from "../sdk-page";
import { KNOWN_CALLS } from "./known-calls";

export type HostName = keyof typeof KNOWN_CALLS;

/** The SDK on a page that only the host's object tells from a browser's. */
export async function openHost(name: HostName, script: HostScript = {}, options: SdkPageOptions = {}) {
  const object = scriptedHost({ knows: KNOWN_CALLS[name], ...script });
  const opened = await openSdkPage({ ...options, globals: { [name]: object }, recognises: true });
  const { platform } = opened;
  // The game's own indicator, which some hosts' videos use.
  platform.showLoading = () => object.calls.push(["showLoading"]);
  platform.hideLoading = () => object.calls.push(["hideLoading"]);
  platform.toast = (title) => object.calls.push(["showToast", { title }]);
  const asked = (operation: string) =>
    object.calls.filter(([name]) => name === operation).map(([, request]) => request);
  return { ...opened, object, asked, adapter: platform.platform };
}

/** Lets the host's answers arrive. */
export const answers = () => new Promise((done) => setTimeout(done));
