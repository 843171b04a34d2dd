import { Scene, scenes } from "#engine/node";
import { page } from "#engine/page";
import { GameMgr } from "../FrameWork/game-mgr";
import { Core, GameUtil, LAYER } from "../scripts/core";
import { initRecordUsers } from "../scripts/core/start-up";
import { layerOf } from "./layer-of";
import { sampleFor } from "./samples";
import { prepareSave, type SaveName } from "./saves";

export interface Trial {
  /** One of `UI_PATH`. */
  page?: string;
  /** By default the game goes on with the record that it has. */
  save?: SaveName;
  /** What the page's `init` is given; by default its sample. */
  data?: unknown;
}

const PREPARED = "trial";

let trial: Trial = {};

/** Reads the page's address, once the record is there. A reload of the same tab keeps what was played since. */
export function prepareTrial(): void {
  const { page: path, save, data } = page.query;
  trial = { page: path, data: data && JSON.parse(data) };
  if (!save || sessionStorage.getItem(PREPARED) === save) return;
  prepare(save as SaveName);
  sessionStorage.setItem(PREPARED, save);
}

/** The same in the running game, so that a test can visit many pages. */
export async function openTrial(wanted: Trial): Promise<void> {
  trial = wanted;
  scenes.run(new Scene());
  Core.ui.init();
  if (wanted.save) prepare(wanted.save);
  await GameMgr.getInstance_vabri().onLoadToWorldScene_vabri();
}

/** Once the first page stands. From then on tests and the console have `openTrial`, `Core` and `GameUtil`. */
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
