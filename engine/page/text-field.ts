import type { Rect } from "../math";

export interface TextField {
  /** In page pixels. */
  rect: Rect;
  text: string;
  /** In CSS syntax. */
  font: string;
  color: string;
  align: "left" | "center" | "right";
  multiline: boolean;
  maxLength: number;
  onInput(text: string): void;
  onClose(): void;
}

/**
 * Opens an HTML text field above the game, because browsers only show the keyboard for these. Returns a function that
 * closes it.
 */
export function openTextField({
  rect,
  text,
  font,
  color,
  align,
  multiline,
  maxLength,
  ...calls
}: TextField): () => void {
  const field: HTMLElement & { value: string } = document.createElement(multiline ? "textarea" : "input");
  const listening = new AbortController();
  const { signal } = listening;
  const close = () => {
    if (signal.aborted) return;
    listening.abort();
    field.remove();
    calls.onClose();
  };
  const onKey = (event: KeyboardEvent) => {
    event.stopPropagation();
    if (event.key === "Enter" && !multiline && !event.isComposing) close();
  };
  Object.assign(field, { value: text, maxLength });
  field.style.cssText = `position: fixed; z-index: 1000; left: ${rect.x}px; top: ${rect.y}px; width: ${rect.width}px;
    height: ${rect.height}px; font: ${font}; color: ${color}; text-align: ${align}; background: none; border: 0; outline: 0; padding: 0;
    resize: none`;
  field.addEventListener("input", () => calls.onInput(field.value), { signal });
  field.addEventListener("keydown", onKey, { signal });
  field.addEventListener("blur", close, { signal });
  const onPress = ({ target }: PointerEvent) => {
    // When the field is gone, phones close the keyboard and may enlarge the page, which would end the touch.
    if (target !== field) window.addEventListener("pointerup", close, { signal, capture: true });
  };
  window.addEventListener("pointerdown", onPress, { signal, capture: true });
  document.body.appendChild(field).focus();
  return close;
}
