import { host, page } from "#engine/page";

/** The page's own switch alone; `Vq.isGM` asks the SDK too. */
export function isGM(): boolean {
  return Boolean(page.global("__GM"));
}

export function isIOS(): boolean {
  return host.isIOS;
}

/** No start-up has run yet. */
export function isStandalone(): boolean {
  return !page.global("Vq");
}

export function isEditor(): boolean {
  return host.isAuthoringTool;
}
