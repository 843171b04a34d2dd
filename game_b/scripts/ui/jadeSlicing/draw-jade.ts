import { CONFIG_NAME, Core, GameUtil, type SlicingAffixRow, type SlicingRow, Util } from "../../core";

/** The jade that was found by cutting a stone. */
export interface Cut {
  jade: SlicingRow;
  affixes: readonly SlicingAffixRow[];
}

/** If the open task needs a certain jade, every stone contains it. */
export function drawCut(stoneId: number): Cut {
  const jade = drawJade(stoneId);
  return { jade, affixes: drawAffixes(jade) };
}

/** The stones of the story contain their jade even before its task opens. Other stones don't differ. */
function drawJade(stoneId: number): SlicingRow {
  const rows = Core.config.get(CONFIG_NAME.jadeSlicingConfig);
  const openTaskId = GameUtil.getUnfinishedTask()?.taskId;
  const isFromStory = ({ TaskId }: SlicingRow) => Core.config.getTaskConfig(TaskId)?.Material?.includes(stoneId);
  const ofStory = rows.find(({ TaskId }) => TaskId && TaskId === openTaskId) ?? rows.find(isFromStory);
  return ofStory ?? drawn(rows.filter(({ TaskId }) => !TaskId))!;
}

/** At most one affix of each kind, in the order in which they were drawn. */
function drawAffixes({ AffixId, AffixNum }: SlicingRow): SlicingAffixRow[] {
  const group = Core.config.get(CONFIG_NAME.jadeSlicingAffixConfig).filter((row) => row.AffixId === AffixId);
  const kinds = [...new Set(group.map(({ Kind }) => Kind))].sort((one, other) => one - other);
  let left = kinds.map((kind) => drawn(group.filter(({ Kind }) => Kind === kind))!);
  const count = Math.min(Util.randomInt(...AffixNum), left.length);
  return Array.from({ length: count }, () => {
    const affix = drawn(left)!;
    left = left.filter((other) => other !== affix);
    return affix;
  });
}

const drawn = <Row extends { Weight: number }>(rows: readonly Row[]) =>
  Util.getWeightValue(
    rows.map(({ Weight }) => Weight),
    rows,
  );
