import { Button } from "#engine/widgets";
import { ComponentBase } from "../pages/component-base";
import { answerFinger } from "./fm-button";

/** Like `FMButton`, but derived from the base class of pages. */
export class BtnClick extends ComponentBase {
  static override requires = [Button];

  override onLoad(): void {
    super.onLoad();
    answerFinger(this);
  }
}
