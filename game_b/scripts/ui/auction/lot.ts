import { AUCTION_SET, Core, ITEM_TYPE, type ItemData, type ItemRow, Util } from "../../core";

/** One item up for auction, and how far the bids have come. */
export class Lot {
  readonly basePrice: number;
  price: number;
  /** How many bids the player made on it. */
  ownBids = 0;
  /** The last bid was the player's. */
  isMine = false;
  isKnockedDown = false;
  /** Its detail page is up or on its way. When that closes, the bidding opens. */
  isOnShow = false;
  /** The share of the base price up to which the others bid by themselves. */
  readonly #stopShare: number;

  constructor(
    /** Its place in the running order, from 1. */
    readonly orderId: number,
    /** Of the house; otherwise the player's own. */
    readonly isNpcItem: boolean,
    readonly itemData: ItemData,
    readonly itemConfig: ItemRow,
  ) {
    const { Type, Cost } = itemConfig;
    this.basePrice = Type === ITEM_TYPE.jadeSlicing ? (itemData.itemPrice ?? Cost) : Cost;
    this.price = this.#share(Core.config.getAuctionSetConfig(AUCTION_SET.StartingPrice));
    this.#stopShare = Util.randomInt(...Core.config.getAuctionSetConfig(AUCTION_SET.NPCShillRange)) / 100;
  }

  /** Nobody but who answers the player bids any more. */
  get isDear(): boolean {
    return this.basePrice <= 0 || this.price / this.basePrice >= this.#stopShare;
  }

  /** The least by which a bid raises the price. */
  get smallestRaise(): number {
    return this.#share(Core.config.getAuctionSetConfig(AUCTION_SET.BannerRange)[0]);
  }

  bid(isMine: boolean): void {
    const [least, most] = Core.config.getAuctionSetConfig(AUCTION_SET.BannerRange);
    this.price += this.#share(isMine ? least : Util.randomFloat(least, most));
    this.isMine = isMine;
    if (isMine) this.ownBids += 1;
  }

  /** In per cent, that another bidder goes beyond the player's last bid. */
  get answerRate(): number {
    const rates = Core.config.getAuctionSetConfig(
      this.isNpcItem ? AUCTION_SET.NPCBattleRate : AUCTION_SET.PlayerBattleRate,
    );
    return rates.find(([upTo]) => upTo >= this.ownBids)?.[1] ?? 0;
  }

  #share(percent: number): number {
    return (this.basePrice * percent) / 100;
  }
}
