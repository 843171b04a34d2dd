import {
  Core,
  DATA_NAME,
  GameUtil,
  type IdentifyPoolRow,
  type IdentifyRow,
  JADE_TRAIL_TYPE,
  type JadeData,
  type JadeTrailData,
  Util,
} from "../../core";

const { jade, flaw, crack } = JADE_TRAIL_TYPE;
const SLOTS = 8;
/** The position at the edge of the stone, where a mark may be a crack that starts at the edge. */
const EDGE_SLOT = 1;

/** Called when the player enters. If the stall has nothing that the task needs, it gets new stones. */
export function openOffer(): void {
  if (!Core.data.get(DATA_NAME.jadeDataArr).some(({ jadeId }) => Core.config.getJadeConfig(jadeId)))
    offer(GameUtil.drawFirstJades());
  renewFree();
}

export function renewFree(): void {
  const rows = GameUtil.drawFreeJades();
  if (rows) offer(rows);
}

/** Called after each sale. Other stones only come if the player needs one of them. Returns whether they did. */
export function replenish(): boolean {
  const rows = GameUtil.drawFreeJades();
  if (!rows?.some(({ ItemId }) => GameUtil.isLacking(ItemId))) return false;
  offer(rows);
  return true;
}

/** Called after a video. Returns the drawn rows. */
export function renewPaid(): IdentifyPoolRow[] {
  const rows = GameUtil.drawJades();
  offer(rows);
  return rows;
}

/** Both sides of a stone have the same number ranges of marks. */
export function createStone({ IdenId, PoolId }: IdentifyPoolRow): JadeData {
  const shape = Core.config.getJadeTrailConfig(PoolId);
  const [front, back] = [0, 1].map(() => (shape ? createFace(shape) : []));
  const ofKind = (kind: JADE_TRAIL_TYPE) => ({
    frontDataArr: front.filter((mark) => mark.jadeTrailType === kind),
    backDataArr: back.filter((mark) => mark.jadeTrailType === kind),
  });
  return {
    jadeId: IdenId,
    jadeNum: 1,
    priceCoefArr: [],
    trail: { jadePos: ofKind(jade), flawPos: ofKind(flaw), crackPos: ofKind(crack) },
  };
}

function offer(rows: readonly IdentifyPoolRow[]): void {
  Core.data.set(DATA_NAME.jadeDataArr, { value: rows.map(createStone) });
}

function createFace({ Jade, Flaw, Crack }: IdentifyRow): JadeTrailData[] {
  const [jades, flaws, cracks] = [Jade, Flaw, Crack].map(([least, most]) => Util.randomInt(least, most));
  const left = { [jade]: jades, [flaw]: flaws, [crack]: cracks };
  return Util.randomIntArr(1, SLOTS, jades + flaws + cracks).map((posId) => {
    const isEdgeCrack = posId === EDGE_SLOT && left[crack] > 0 && Util.isTriggerProb(0.5);
    const jadeTrailType = isEdgeCrack ? crack : left[jade] > 0 ? jade : left[flaw] > 0 ? flaw : crack;
    left[jadeTrailType]--;
    const trailIconId = isEdgeCrack ? 1 : drawIcon(jadeTrailType);
    return { posId, bFinished: false, trailIconId, jadeTrailType };
  });
}

function drawIcon(kind: JADE_TRAIL_TYPE): number {
  if (kind === jade) return 1;
  return kind === flaw ? Util.randomInt(1, 2) : Util.randomInt(2, 3);
}
