import { Color } from "#engine/math";
import type { UiComponent } from "#engine/ui";
import { WindowBase } from "../../ui";

/** The shop stays in sight behind it, and a tap beside it closes it. */
export abstract class ShopWindow<View extends UiComponent, Arg extends object = object> extends WindowBase<View, Arg> {
  override anyClose = true;
  override maskColor = new Color(0, 0, 0, 140);
}
