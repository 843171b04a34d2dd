import { host } from "#engine/page";

/** Stones also show while scenes are authored. There they only preview their shape: nothing paints, loads or stores. */
export function isKeltoRuntime(): boolean {
  return !host.isAuthoringTool;
}
