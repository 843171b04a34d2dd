import { host } from "#engine/page";

/** iOS phones get the lighter values below. */
export const IS_IOS = host.isIOS;

// Money
export const StartGold = 3333;
export const LoanTotal = 4000;
export const LoanPerday = 1000;
/** Granted when the player continues after a loss. */
export const ReviveGold = 2000;

// The stones on offer each day. Ranges include both ends.
export const STONE_NORMAL_COUNT_RANGE = [3, 4] as const;
export const STONE_NORMAL_QUALITY_RANGE = [0.1, 0.5] as const;
export const STONE_NORMAL_PRICE_RANGE = [888, 2000] as const;
export const STONE_PREMIUM_COUNT = 1;
export const STONE_PREMIUM_QUALITY_RANGE = [0.3, 1] as const;
export const STONE_PREMIUM_PRICE_RANGE = [0, 0] as const;
/** How many holes the initial slit of an offered stone has, by weight. */
export const STONE_CRACK_TIERS = [
  { count: 0, weight: 300 },
  { count: 10, weight: 100 },
  { count: 20, weight: 100 },
] as const;

// Buyers who visit the workshop
export const EDIT_BUYER_PER_FOCUS_MAX = 3;
export const EDIT_BUYER_TICK_MS = 1000;
export const EDIT_BUYER_CHANCE_PER_SEC = 0.3;
export const EDIT_BUYER_MIN_INTERVAL_MS = 10000;

// Customers at the stall
export const SELL_CUSTOMER_INITIAL_CAP = 5;
export const SELL_CUSTOMER_CAP_PER_AD = 1;
export const SELL_CUSTOMER_INIT_COUNT = 3;
export const SELL_CUSTOMER_REFRESH_BATCH = 1;
export const SELL_CUSTOMER_REFRESH_INTERVAL_MS = 15000;
export const SELL_CUSTOMER_REFRESH_AFTER_SELL_SEC = 3;

// The workshop
export const FOCUS_ZOOM_MIN = 0.3;
export const FOCUS_ZOOM_MAX = 1;
/** Once this fraction is scraped open, the rest of the skin comes off by itself. */
export const SKINNED_FILL_RATE = 0.92;
/** From this fraction on, the rest of the skin glints, and pieces that are cut off from it fall by themselves. */
export const LOOSE_FILL_RATE = 0.75;
export const PREVIEW_RING_SEGMENTS = IS_IOS ? 10 : 16;
export const MAKE_PRICING_THROTTLE_MS = IS_IOS ? 400 : 100;

// The scratch mask
/** Scale at which a mask's picture is saved. */
export const STORAGE_MASK_SCALE = IS_IOS ? 0.4 : 0.5;
/** Scale of the snapshots kept in memory. */
export const PAINT_STORE_SCALE = IS_IOS ? 0.75 : 1;
/** A brush stamp closer than this to the previous one is skipped. */
export const BRUSH_DEDUP_EPS_PX = 0.5;
export const BRUSH_MAX_PER_FRAME = IS_IOS ? 24 : 48;
