/*
 * Builds marked-up texts for UI fields. `setRichText` wraps a text in size, colour and outline
 * tags through `formatRichText`, which fills gaps from the field's own style. `autoRichTextNumber`
 * works on its own and colours only the numbers inside a text.
 */
import { Color } from "#engine/math";
import type { UiText } from "#engine/ui";

/** Options that are missing, 0 or empty are taken from the field. */
interface RichOptions {
  fontSize?: number;
  color?: string;
  strokeColor?: string;
  stroke?: number;
}

const RUN = /[+\-\d%.]+/g;
const NUMBER = /^[+-]?(\d+(\.\d+)?|\.\d+)%?$/;

export function formatRichText(field: UiText, text: string, options: RichOptions = {}): string {
  const { size, fill = "#fff", outline = { color: "#000", width: 0 } } = field.style;
  const color = options.color || Color.from(field.color ?? (typeof fill === "string" ? fill : fill[0][1])).hex;
  const strokeColor = options.strokeColor || Color.from(outline.color).hex;
  // The style's width is relative to the font size: 0.1 at size 40 gives 2.
  const stroke = options.stroke || Math.round((outline.width * size) / 2);
  const opening = `<size=${options.fontSize || size}><color=${color}><outline color=${strokeColor} width=${stroke}>`;
  return `${opening}${text}</size></color></outline>`;
}

/** Stores the field's initial `y` in `originY`. */
export function setRichText(field: UiText & { originY?: number }, text: string, options?: RichOptions): void {
  field.originY ||= field.y;
  field.text = options ? formatRichText(field, text, options) : text;
}

/** Makes negative numbers red and all others green. */
export function autoRichTextNumber(text: string): string {
  // Candidates are matched broadly and then checked as a whole, so "-5%" turns red while "1.2.3"
  // stays plain.
  return text.replace(RUN, (run) =>
    NUMBER.test(run) ? `<color=${run.startsWith("-") ? "red" : "green"}>${run}</color>` : run,
  );
}
