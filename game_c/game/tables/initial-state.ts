import type { MineBatch } from "../mine-level-generator";
import { GameStep, JadeLevel, NOT_CUT } from "../names";

/** Only `coin` and `level` are saved. */
const state = {
  coin: 0,
  gameStep: GameStep.select as GameStep,
  /** Time, in the time of `timer`, from which the super mine is available again. */
  btnSuperNext: 0,
  isSuper: false,
  /** Level of the mine. */
  level: 0,
  lvd: null as MineBatch | null,

  selectStoneId: -1,
  selectStoneLv: JadeLevel.null as JadeLevel,
  /** Seed of the pattern and colour inside the stone, which its carving takes over. */
  selectStoneSeed: 0,
  selectStoneCutLeft: NOT_CUT as number,
  selectStoneCutRight: NOT_CUT as number,
  selectStonePositionX: 0,
  selectStonePositionY: 0,
  selectStonePositionZ: 0,

  selectGoodsId: -1,
  selectGoodsMesh: "",
  /** Whether the stencil fits at its present position. */
  putRes: false,

  mouseDownPointX: 0,
  mouseDownPointY: 0,
  mouseDownStatus: false,

  /** Maximum durability of the small saw's blade. */
  juHpMax: 10,
  juHp: 10,
};

export const InitialState = { state };

type GameState = typeof state;

declare module "../../framework/fw" {
  interface RootState extends GameState {}
}
