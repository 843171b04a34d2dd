/*
 * Gives a component direct access to the text and picture of its parts. The inherited `title`
 * forwards to `text`, which is overridden here, so both reach the same part. Nothing is cached:
 * each access looks the part up again.
 */
import type { Color } from "../../math";
import { assignGiven } from "../assign-given";
import type { LabelOptions } from "../authoring/options";
import { UiComponent } from "./component";
import { UiLoader } from "./loader";
import { UiText } from "./text";

/** A component with a text "title" and a loader "icon". */
export class UiLabel extends UiComponent {
  override configure(options: LabelOptions): void {
    super.configure(options);
    assignGiven(this as UiLabel, { title: options.title, icon: options.icon });
  }

  override get text(): string {
    return this.#title?.text ?? "";
  }

  override set text(text: string) {
    if (this.#title) this.#title.text = text;
  }

  /** Null selects the fill of the title's style. */
  get titleColor(): Color | null {
    return this.#title?.color ?? null;
  }

  set titleColor(color: Color | string | null) {
    if (this.#title) this.#title.color = color;
  }

  /** The address of the picture. */
  get icon(): string {
    return this.#icon?.url ?? "";
  }

  set icon(url: string) {
    if (this.#icon) this.#icon.url = url;
  }

  /**
   * A part of another type counts as absent: reading then gives an empty string or null, and
   * writing does nothing.
   */
  get #title(): UiText | null {
    const part = this.findPart("title");
    return part instanceof UiText ? part : null;
  }

  get #icon(): UiLoader | null {
    const part = this.findPart("icon");
    return part instanceof UiLoader ? part : null;
  }
}
