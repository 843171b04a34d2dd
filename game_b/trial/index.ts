import { Scene, scenes } from "#engine/node";
import { page } from "#engine/page";
import { GameMgr } from "../FrameWork/game-mgr";
import { Core, GameUtil, LAYER } from "../scripts/core";
import { initRecordUsers } from "../scripts/core/start-up";
import { layerOf } from "./layer-of";
import { sampleFor } from "./samples";
import { prepareSave, type SaveName } from "./saves";

export interface Trial {
  /** A value of `UI_PATH`. */
  page?: string;
  /** By default, the game continues with its current record. */
  save?: SaveName;
  /** The argument of the page's `init`. By default, its sample. */
  data?: unknown;
}

const PREPARED = "trial";

let trial: Trial = {};

/**
 * Reads the parameters of the page's URL. Called after the record was loaded. After a reload in the same tab the `save`
 * isn't applied again, so progress is kept.
 */
export function prepareTrial(): void {
  const { page: path, save, data } = page.query;
  trial = { page: path, data: data && JSON.parse(data) };
  if (!save || sessionStorage.getItem(PREPARED) === save) return;
  prepare(save as SaveName);
  sessionStorage.setItem(PREPARED, save);
}

/** Does the same in the running game, so that a test can open many pages. */
export async function openTrial(wanted: Trial): Promise<void> {
  trial = wanted;
  scenes.run(new Scene());
  Core.ui.init();
  if (wanted.save) prepare(wanted.save);
  await GameMgr.getInstance_vabri().onLoadToWorldScene_vabri();
}

/**
 * Called when the first page is open. From then on `openTrial`, `Core` and `GameUtil` are global, for tests and the
 * console.
 */
export async function openTrialPage(): Promise<void> {
  const { page: path } = trial;
  Object.assign(globalThis, { openTrial, Core, GameUtil });
  if (!path) return;
  const data = trial.data ?? (await sampleFor(path));
  const isWidget = path.startsWith("prefabs/");
  const opened = isWidget
    ? await Core.ui.addUI(Core.ui.getLayer(LAYER.WINDOW_LAYER)!, path)
    : await Core.ui.openPage(layerOf(path), path, { waits: true });
  opened?.init({ data });
}

function prepare(name: SaveName): void {
  Core.data.initData(null);
  initRecordUsers();
  prepareSave(name);
  Core.data.save();
}
