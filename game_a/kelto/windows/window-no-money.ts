import { Kelto } from "../../ui/bindings";
import { addLoan, KeltoData, spendGold } from "../record";
import { LoanPerday, LoanTotal } from "../tuning";
import { OfferWindow } from "./offer-window";

/** Offers a loan, and grants it itself. */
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

/** Pays, after the offer of a loan where the gold is short. False when it still is. */
export async function PayGold(price: number): Promise<boolean> {
  if (KeltoData.inst.gold < price) await WindowNoMoney.show();
  return spendGold(price);
}
