import type { TextStyle } from "../../draw";
import { type Child, type Element, type ElementOptions, element, FILL, text } from "../../layout";
import type {
  ButtonOptions,
  ComponentOptions,
  GaugeOptions,
  LabelOptions,
  ListOptions,
  LoaderOptions,
  SliderOptions,
  TextInputOptions,
} from "./options";

type Use = ElementOptions & { used: Element };

const container =
  <Options extends ComponentOptions>(kind: string) =>
  (name: string, options: Options, children?: readonly Child[]): Element<Options> =>
    element(kind, name, options, children);

/** An element that can have controllers and transitions. */
export const component = container<ComponentOptions>("box");
/** A component with a title and an icon. */
export const label = container<LabelOptions>("label");
export const button = container<ButtonOptions>("button");
export const progressBar = container<GaugeOptions>("progressBar");
export const slider = container<SliderOptions>("slider");

/** The children are the items. Their `x` and `y` are ignored. */
export function list(name: string, options: ListOptions, items?: readonly Child[]): Element<ListOptions> {
  return element("list", name, { scrolls: true, ...options }, items);
}

/** Shows a picture or a prefab whose address can change at runtime. */
export function loader(name: string, options: LoaderOptions, children?: readonly Child[]): Element<LoaderOptions> {
  return element("loader", name, options, children);
}

export function textInput(name: string, style: TextStyle, options: TextInputOptions): Element<TextInputOptions> {
  const { w, h, multiline } = options;
  const words = text("", "", style, { w, h, follow: FILL, align: "left", verticalAlign: multiline ? "top" : "middle" });
  return element("textInput", name, options, [words]);
}

/**
 * Adds an item of a package. Its class is the one that is registered for the item. The options replace the item's own.
 */
export function use<Options extends ComponentOptions>(
  name: string,
  item: Element<Options>,
  options: Omit<NoInfer<Options>, "controllers" | "transitions" | "bound"> | Record<string, never> = {},
): Element {
  return element<Use>("use", name, { ...options, used: item });
}

/** Returns the item if the element was created by `use`. */
export function usedBy({ kind, options }: Element): Element | null {
  return kind === "use" ? (options as Use).used : null;
}
