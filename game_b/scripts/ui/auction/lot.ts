import { AUCTION_SET, Core, ITEM_TYPE, type ItemData, type ItemRow, Util } from "../../core";

/** An item that is being auctioned, with its current price. */
export class Lot {
  readonly basePrice: number;
  price: number;
  /** Number of the player's bids. */
  ownBids = 0;
  /** Whether the last bid was the player's. */
  isMine = false;
  isKnockedDown = false;
  /** Whether its details are visible or about to be shown. Bidding starts when they are closed. */
  isOnShow = false;
  /** Up to this multiple of the base price, others bid without being provoked by the player. */
  readonly #stopShare: number;

  constructor(
    /** Its position in the auction, starting at 1. */
    readonly orderId: number,
    /** True for items of the auction house, false for the player's. */
    readonly isNpcItem: boolean,
    readonly itemData: ItemData,
    readonly itemConfig: ItemRow,
  ) {
    const { Type, Cost } = itemConfig;
    this.basePrice = Type === ITEM_TYPE.jadeSlicing ? (itemData.itemPrice ?? Cost) : Cost;
    this.price = this.#share(Core.config.getAuctionSetConfig(AUCTION_SET.StartingPrice));
    this.#stopShare = Util.randomInt(...Core.config.getAuctionSetConfig(AUCTION_SET.NPCShillRange)) / 100;
  }

  /** Whether the price is so high that others only bid in reaction to the player. */
  get isExpensive(): boolean {
    return this.basePrice <= 0 || this.price / this.basePrice >= this.#stopShare;
  }

  /** The minimum amount by which a bid raises the price. */
  get smallestRaise(): number {
    return this.#share(Core.config.getAuctionSetConfig(AUCTION_SET.BannerRange)[0]);
  }

  bid(isMine: boolean): void {
    const [least, most] = Core.config.getAuctionSetConfig(AUCTION_SET.BannerRange);
    this.price += this.#share(isMine ? least : Util.randomFloat(least, most));
    this.isMine = isMine;
    if (isMine) this.ownBids += 1;
  }

  /** Probability in percent that another bidder reacts to the player's last bid. */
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
