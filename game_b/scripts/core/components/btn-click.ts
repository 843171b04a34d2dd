import { Button } from "#engine/widgets";
import { ComponentBase } from "../pages/component-base";
import { answerFinger } from "./fm-button";

/** As `FMButton`, for who needs the page base. */
export class BtnClick extends ComponentBase {
  static override requires = [Button];

  override onLoad(): void {
    super.onLoad();
    answerFinger(this);
  }
}
