/** An item that can be drawn: always if `TaskId` is 0, otherwise only while that task is open. */
type Find = { ItemId: number; Name: string; TaskId: number; Weight: number };

export type CairnRow = Find & { CairnId: number; Pool: number };
export type WishTreeRow = Find & { CairnId: number; Pool: number };
export type PubRow = Find & { CairnId: number };
export type AuctionRow = Find & { ShopId: number };

export type FishRow = Find & {
  CairnId: number;
  Pool: number;
  /** Total size of the targets on the dial, in degrees. */
  Area: number;
  /** Speed of the pointer. */
  Speed: number;
};

/** To draw seeds, a row of this type is drawn, then one of its pools, then a `FarmRow` of that pool. */
export type FarmPoolRow = {
  Id: number;
  Type: number;
  Name: string;
  Weight: number;
  /** Null: the draw yields nothing. */
  PoolId: number[] | null;
  PoolWeight: number[] | null;
};

export type FarmRow = Find & {
  PoolId: number;
  /** 1: crop, 2: flower, 3: fruit. */
  Type: number;
};

/** For a hunt, a row of this type is drawn, then `Num` rows of its pool. */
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
