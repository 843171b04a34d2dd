import { Kelto } from "../../ui/bindings";
import { addLoan, KeltoData, spendGold } from "../record";
import { LoanPerday, LoanTotal } from "../tuning";
import { OfferWindow } from "./offer-window";

/** Offers a loan for a video, and grants it itself. */
export class WindowNoMoney extends OfferWindow<Kelto.UI_WindowNoMoney, object> {
  static override cls = Kelto.UI_WindowNoMoney;

  protected readonly adPoint = "贷款";

  protected override beforeShow(): void {
    super.beforeShow();
    this.view.m_info.setVariables({ total: LoanTotal, perday: LoanPerday });
  }

  protected grant(): void {
    addLoan();
  }
}

/** Pays a price. If the gold doesn't suffice it first offers a loan; returns false if that wasn't enough. */
export async function PayGold(price: number): Promise<boolean> {
  if (KeltoData.inst.gold < price) await WindowNoMoney.show();
  return spendGold(price);
}
