import type { TextStyle } from "../../draw";
import type { Element, ElementOptions } from "../../layout";
import type { Timeline } from "./timeline";

/** A page by name or index; `false` and `true` are the pages of a switch. */
export type Page = string | number | boolean;

/** Holds while every controller named stands on its page, or on one of its pages: `{ state: ["buy", "sell"] }`. */
export type PageCondition = Readonly<Record<string, Page | readonly Page[]>>;

/** Page names, of which the first is selected by default. A boolean is a switch with the pages "off" and "on". */
export type ControllerPlan = readonly string[] | boolean | { pages: readonly string[]; start: string };

/** What a page changes on an element. On other pages the element is as its own options say. */
export interface PageLook {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  scale?: number;
  turn?: number;
  alpha?: number;
  /** Of a picture, loader, shape or text. */
  color?: string;
  /** Of a picture: the address of another. */
  picture?: string;
  /** Of a text, or the title of a label or button. */
  text?: string;
  style?: TextStyle;
}

/** What every element may say when it stands in a UI package. */
export interface UiOptions {
  shownOn?: PageCondition;
  /** By controller, then by page name: `{ state: { buy: { x: 40, alpha: 0.5 } } }`. */
  looks?: Readonly<Record<string, Readonly<Record<string, PageLook>>>>;
  /** Seconds in which the numbers of `looks` are reached; at once by default. */
  glide?: number;
  /** Whether its rectangle takes touches. Default: while it is draggable or has a listener for touches. */
  opaque?: boolean;
  /** When false, it and all below it let touches through. */
  touchable?: boolean;
  /** Pixels around its rectangle that take touches too. */
  reach?: number;
  draggable?: boolean;
  enabled?: boolean;
  /** Inside a button: pixels by which it goes down under the finger. */
  sinks?: number;
}

declare module "../../layout/element" {
  interface ElementOptions extends UiOptions {}
}

export interface ComponentOptions extends ElementOptions {
  /** Numbered in the order written. They drive the elements below, down to but not into other package items. */
  controllers?: Readonly<Record<string, ControllerPlan>>;
  /** Numbered in the order written. */
  transitions?: Readonly<Record<string, Timeline>>;
  /** Pages that its own controllers start on: for one use of a shared component. */
  startOn?: Readonly<Record<string, Page>>;
  /** Cuts off what reaches over its rectangle. */
  clips?: boolean;
  /** False for an item of a package that gets no binding class. */
  bound?: boolean;
}

export interface LabelOptions extends ComponentOptions {
  /** Goes to the text named "title" inside it. */
  title?: string;
  /** Goes to the loader named "icon" inside it. */
  icon?: string;
}

/** Every button has the controllers `face` ("up", "down", "off") and `selected` (a switch) for its elements. */
export interface ButtonOptions extends LabelOptions {
  /** Scale under the finger. Default: 0.94, or 1 when something in it sinks. */
  squeeze?: number;
  /** A tab: a click selects this page, and it is selected while the page is. */
  selects?: Readonly<Record<string, Page>>;
  /** A click turns `selected` over; with a name, also that switch, which it then follows. */
  toggles?: true | string;
  selected?: boolean;
}

/** Its elements: "bar" (grows to the right) or "bar_v" (downwards), at full length; "grip", placed by its middle; "title". */
export interface GaugeOptions extends ComponentOptions {
  min?: number;
  max?: number;
  value?: number;
  /** The bar grows from its other end. */
  reversed?: boolean;
  /** What the text named "title" tells. */
  tells?: "percent" | "value" | "value/max";
}

export interface SliderOptions extends GaugeOptions {
  wholeNumbers?: boolean;
  /** A touch beside the grip fetches it; true by default. */
  changeOnClick?: boolean;
}

export interface ListOptions extends ComponentOptions {
  /** What its rows are made of. */
  item?: Element;
  /** Which way the lines follow each other, and it scrolls; "down" by default. */
  runs?: "down" | "right";
  /** Items side by side in a line. */
  columns?: number;
  gap?: number | readonly [columns: number, lines: number];
  /** Free pixels before the first line and after the last. */
  margin?: number;
  /** Of each line, across the way it runs; "center" by default. */
  align?: "start" | "center" | "end";
  /** Clips, and scrolls where it overflows; true by default. */
  scrolls?: boolean;
  /** For long lists of equal rows: makes only those in sight, and renders them anew as they come round. */
  virtual?: boolean;
  /** Items slide into a gap that opens, in place of jumping. */
  closesUp?: boolean;
  selectedIndex?: number;
}

export type FillMode = "none" | "scale" | "matchHeight" | "matchWidth" | "free" | "noBorder";
export type Align = "left" | "center" | "right";
export type VerticalAlign = "top" | "middle" | "bottom";

export interface LoaderOptions extends ElementOptions {
  url?: string;
  /** "scale" by default: as large as fits whole. */
  fill?: FillMode;
  /** In the middle by default. */
  align?: Align;
  verticalAlign?: VerticalAlign;
  shrinkOnly?: boolean;
  /** Takes the size of what it has loaded. */
  autoSize?: boolean;
  tint?: string;
  /** An animation: `url` then names a skeleton, not a picture. "" is its first one. */
  plays?: string;
}

export interface TextInputOptions extends ElementOptions {
  w: number;
  h: number;
  /** Shown pale while it is empty. */
  prompt?: string;
  maxLength?: number;
  multiline?: boolean;
}
