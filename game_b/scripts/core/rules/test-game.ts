import { seededRandom, setRandomSource } from "#engine/time";
import { tables } from "../../../data";
import { CoinMgr } from "../coins/coin-mgr";
import { COMMAND_TYPE } from "../commands";
import { Core } from "../core";
import { Dao } from "../dao";
import { GUIDE_STAGE } from "../enums";
import { Logger } from "../logger";
import { DataMgr } from "../save/data-mgr";
import { ConfigMgr } from "../tables/config-mgr";
import { unlockRandomIndent } from "./orders/random-order";

/**
 * What pages and players would notice: "releaseGameplay 2" for a message, "> ContractPage" for a page, and the text of
 * toasts.
 */
export const callLog: string[] = [];

/** The pages that are currently open. */
export const openPages = new Set<string>();

type Files = ReturnType<typeof tables>;

let shipped: ConfigMgr | undefined;

/** For tests of the rules: starts a new game without pages. `changed` replaces tables, in the format of their files. */
export async function startGame(changed: Files = {}, seed = 1): Promise<void> {
  setRandomSource(seededRandom(seed));
  Dao.bTest = false;
  Logger.setTags(0);
  shipped ??= await load(tables());
  const config = await load(changed);
  const { get } = config;
  config.get = (name) => (name in changed ? get.call(config, name) : shipped!.get(name)) as never;
  Object.assign(Core, { config, data: new DataMgr(), coin: CoinMgr.Ins, ...notes });
  Core.data.initData(null);
  openPages.clear();
  callLog.length = 0;
}

async function load(files: Files): Promise<ConfigMgr> {
  const config = new ConfigMgr();
  config.loadConfig = async (name) => structuredClone(files[name] ?? []);
  await config.init();
  return config;
}

const notes = {
  mc: {
    sendCustomMessage(_type: unknown, command: COMMAND_TYPE, data: Record<string, number> = {}) {
      const numbers = Object.values(data).filter((value) => typeof value === "number");
      callLog.push([COMMAND_TYPE[command], ...numbers].join(" "));
      // The main scene does the same.
      if (command === COMMAND_TYPE.releaseGameplay) unlockRandomIndent(data.gameId);
    },
  },
  ui: {
    openPage: async (_layer: string, path: string) => void callLog.push(`> ${path.split("/").at(-1)}`),
    getLayer: () => null,
    isExistPage: (path: string) => openPages.has(path),
    isExistWindowPage: () => [...openPages].some((path) => !path.startsWith("house/") && !path.startsWith("slum/")),
  },
  guide: {
    guideStep: 1,
    init: (stage: GUIDE_STAGE) => void callLog.push(`tutorial ${GUIDE_STAGE[stage]}`),
    finishGuide: (stage: GUIDE_STAGE) => void callLog.push(`tutorial ${GUIDE_STAGE[stage]} ends`),
  },
  audio: { playSound: (clip: string) => void callLog.push(`♪ ${clip}`) },
  audio2: { playSound: (path: string) => void callLog.push(`♪ ${path}`) },
  dialog: { openToast: (text: string) => void callLog.push(text), showLoading() {}, hideLoading() {} },
};
