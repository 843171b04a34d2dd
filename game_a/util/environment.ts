import { host, page } from "#engine/page";

/** Checks only the page's URL; `Vq.isGM` also asks the SDK. */
export function isGM(): boolean {
  return Boolean(page.global("__GM"));
}

export function isIOS(): boolean {
  return host.isIOS;
}

/** True until a start-up has run. */
export function isStandalone(): boolean {
  return !page.global("Vq");
}

export function isEditor(): boolean {
  return host.isAuthoringTool;
}
