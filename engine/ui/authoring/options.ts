import type { TextStyle } from "../../draw";
import type { Element, ElementOptions } from "../../layout";
import type { Timeline } from "./timeline";

/** The name or index of a page. `false` and `true` are the pages of a switch. */
export type Page = string | number | boolean;

/** True if each of these controllers is on its page, or on one of several: `{ state: ["buy", "sell"] }`. */
export type PageCondition = Readonly<Record<string, Page | readonly Page[]>>;

/**
 * The names of the pages. The first one is selected by default. A boolean is a switch with the pages "off" and "on".
 */
export type ControllerPlan = readonly string[] | boolean | { pages: readonly string[]; start: string };

/** Properties of an element while a page is selected. On other pages, its own options apply. */
export interface PageLook {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  scale?: number;
  turn?: number;
  alpha?: number;
  /** For pictures, loaders, shapes and texts. */
  color?: string;
  /** For pictures: the address of a different one. */
  picture?: string;
  /** For texts, or the title of a label or button. */
  text?: string;
  style?: TextStyle;
}

/** The options of all elements in a UI package. */
export interface UiOptions {
  shownOn?: PageCondition;
  /** By name of the controller, then of the page: `{ state: { buy: { x: 40, alpha: 0.5 } } }`. */
  looks?: Readonly<Record<string, Readonly<Record<string, PageLook>>>>;
  /** The duration of the animation between the numbers of `looks`, in seconds. By default, they change immediately. */
  glide?: number;
  /** Whether its rectangle can be touched. By default, this is the case if it is draggable or has a touch listener. */
  opaque?: boolean;
  /** If it is false, neither the element nor its descendants can be touched. */
  touchable?: boolean;
  /** The size of the additional touch area around its rectangle, in pixels. */
  reach?: number;
  draggable?: boolean;
  enabled?: boolean;
  /** For elements of a button: how far they move down while it is pressed, in pixels. */
  sinks?: number;
}

declare module "../../layout/element" {
  interface ElementOptions extends UiOptions {}
}

export interface ComponentOptions extends ElementOptions {
  /** Their indices follow the order here. They affect all descendants, except those inside other package items. */
  controllers?: Readonly<Record<string, ControllerPlan>>;
  /** Their indices follow the order here. */
  transitions?: Readonly<Record<string, Timeline>>;
  /** The first pages of its own controllers. Use it to change a shared component in one place. */
  startOn?: Readonly<Record<string, Page>>;
  /** Hides parts of descendants that are outside its rectangle. */
  clips?: boolean;
  /** If it is false, no binding class is generated for this package item. */
  bound?: boolean;
}

export interface LabelOptions extends ComponentOptions {
  /** The content of its text "title". */
  title?: string;
  /** The address for its loader "icon". */
  icon?: string;
}

/** Each button has the controllers `face` ("up", "down", "off") and `selected` (a switch). */
export interface ButtonOptions extends LabelOptions {
  /** The scale while it is pressed. The default is 0.94, or 1 if one of its elements has `sinks`. */
  squeeze?: number;
  /** Makes the button a tab: it selects this page when it is clicked, and is selected while the page is. */
  selects?: Readonly<Record<string, Page>>;
  /**
   * A click changes `selected`. If it is the name of a switch, that changes as well, and the button always has the same
   * state.
   */
  toggles?: true | string;
  selected?: boolean;
}

/**
 * The elements "bar" (grows to the right) or "bar_v" (grows downwards) must be laid out at full length. The position of
 * "grip" is that of its middle. "title" shows the value.
 */
export interface GaugeOptions extends ComponentOptions {
  min?: number;
  max?: number;
  value?: number;
  /** The bar grows in the opposite direction. */
  reversed?: boolean;
  /** What the text "title" shows. */
  tells?: "percent" | "value" | "value/max";
}

export interface SliderOptions extends GaugeOptions {
  wholeNumbers?: boolean;
  /** Whether the grip moves to a touch beside it. The default is true. */
  changeOnClick?: boolean;
}

export interface ListOptions extends ComponentOptions {
  /** The layout of a row. */
  item?: Element;
  /** The direction in which the list continues and scrolls. The default is "down". */
  runs?: "down" | "right";
  /** The number of items per line. */
  columns?: number;
  gap?: number | readonly [columns: number, lines: number];
  /** The space before the first line and after the last one, in pixels. */
  margin?: number;
  /** The alignment of each line. The default is "center". */
  align?: "start" | "center" | "end";
  /** Whether the list is clipped, and scrolls if its items don't fit. The default is true. */
  scrolls?: boolean;
  /**
   * For long lists of rows with the same size: only visible rows exist, and they are reused for other entries while
   * scrolling.
   */
  virtual?: boolean;
  /** If an item disappears, those after it move to their new positions with an animation. */
  closesUp?: boolean;
  selectedIndex?: number;
}

export type FillMode = "none" | "scale" | "matchHeight" | "matchWidth" | "free" | "noBorder";
export type Align = "left" | "center" | "right";
export type VerticalAlign = "top" | "middle" | "bottom";

export interface LoaderOptions extends ElementOptions {
  url?: string;
  /** The default is "scale": the picture is as large as possible without being cut off. */
  fill?: FillMode;
  /** The default is the middle. */
  align?: Align;
  verticalAlign?: VerticalAlign;
  shrinkOnly?: boolean;
  /** The loader gets the size of its content. */
  autoSize?: boolean;
  tint?: string;
  /**
   * Animates a skeleton: `url` is its address then, and this is the name of the animation. "" selects the first one.
   */
  plays?: string;
}

export interface TextInputOptions extends ElementOptions {
  w: number;
  h: number;
  /** Shown in a pale colour if the text is empty. */
  prompt?: string;
  maxLength?: number;
  multiline?: boolean;
}
