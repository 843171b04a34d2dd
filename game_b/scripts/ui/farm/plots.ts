import { Core, CROP_STAGE, DATA_NAME, type FarmPlotData, GameUtil, type OwedReward } from "../../core";

/** Step of the farm's tutorial: harvest the first crop. */
const HARVESTING = 4;
const EMPTY = { seedId: null, cropStage: null };

/** In gold; 0 for nothing, -1 for a video. */
export const costOf = (posId: number) => Core.config.getConstantConfig("FarmUnlockCost")[posId - 1];

/**
 * All plots as references into the save record. Missing ones are created, those with an unknown number are left out, and
 * those with an unknown seed become empty.
 */
export function openPlots(): FarmPlotData[] {
  const plots = Core.data.get(DATA_NAME.farmDataArr);
  const costs = Core.config.getConstantConfig("FarmUnlockCost");
  const missing = costs
    .map((cost, index) => ({ posId: index + 1, bUnlock: cost === 0, ...EMPTY }))
    .filter(({ posId }) => !plots.some((plot) => plot.posId === posId));
  if (missing.length > 0) {
    plots.push(...missing);
    plots.sort((a, b) => a.posId - b.posId);
    Core.data.save();
  }
  for (const plot of plots) if (!Core.config.getItem(plot.seedId)?.Crops) Object.assign(plot, EMPTY);
  return plots.filter(({ posId }) => costs[posId - 1] !== undefined);
}

export const isRipe = ({ seedId, cropStage }: FarmPlotData) => seedId !== null && cropStage === CROP_STAGE.state4;

export function ripenAll(): void {
  for (const plot of openPlots()) if (plot.seedId !== null) plot.cropStage = CROP_STAGE.state4;
}

/** Empties all ripe plots and records their crops as an owed reward, in one write. Null if nothing is ripe. */
export function harvestRipe(): OwedReward | null {
  const ripe = openPlots().filter(isRipe);
  if (ripe.length === 0) return null;
  const itemDataArr = ripe.map(({ seedId }) => ({ itemId: Core.config.getItem(seedId)!.Crops, itemNum: 1 }));
  for (const plot of ripe) Object.assign(plot, EMPTY);
  const reward = Core.data.owe(itemDataArr);
  GameUtil.finishFarmGuide(HARVESTING);
  return reward;
}
