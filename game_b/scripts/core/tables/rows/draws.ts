/** A possible find: always in the pool when `TaskId` is 0, otherwise only while that task is open. */
type Find = { ItemId: number; Name: string; TaskId: number; Weight: number };

export type CairnRow = Find & { CairnId: number; Pool: number };
export type WishTreeRow = Find & { CairnId: number; Pool: number };
export type PubRow = Find & { CairnId: number };
export type AuctionRow = Find & { ShopId: number };

export type FishRow = Find & {
  CairnId: number;
  Pool: number;
  /** Degrees of the dial on which a stop catches. */
  Area: number;
  /** Of the pointer. */
  Speed: number;
};

/** A draw of seeds picks a row of its type, then one of the row's pools, then a `FarmRow` of that pool. */
export type FarmPoolRow = {
  Id: number;
  Type: number;
  Name: string;
  Weight: number;
  /** None: the draw yields nothing. */
  PoolId: number[] | null;
  PoolWeight: number[] | null;
};

export type FarmRow = Find & {
  PoolId: number;
  /** 1: crop, 2: flower, 3: fruit. */
  Type: number;
};

/** A hunt picks a row of its type, then `Num` rows of its pool. */
export type HuntPoolRow = {
  Id: number;
  /** 1: one rope, 2: several. */
  Type: number;
  Name: string;
  Weight: number;
  /** 0: nothing is caught. */
  PoolId: number;
  Num: number;
};

export type HuntRow = Find & { PoolId: number; Type: number };
