import { CONFIG_NAME, Core, GameUtil, type SlicingAffixRow, type SlicingRow, Util } from "../../core";

/** The jade that was found by cutting a stone. */
export interface Cut {
  jade: SlicingRow;
  affixes: readonly SlicingAffixRow[];
}

/** The result doesn't depend on the stone. If a task needs a certain jade, that is always found. */
export function drawCut(): Cut {
  const jade = drawJade();
  return { jade, affixes: drawAffixes(jade) };
}

function drawJade(): SlicingRow {
  const rows = Core.config.get(CONFIG_NAME.jadeSlicingConfig);
  const taskId = GameUtil.getUnfinishedTask()?.taskId;
  const forTask = taskId && rows.find((row) => row.TaskId === taskId);
  return forTask || drawn(rows.filter((row) => !row.TaskId))!;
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
