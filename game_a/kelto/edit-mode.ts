import { host } from "#engine/page";

/** False in the scene editor, where stones only preview their shape: nothing is painted, loaded or stored. */
export function isKeltoRuntime(): boolean {
  return !host.isAuthoringTool;
}
