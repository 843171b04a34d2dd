import { buildBoxes, type Element } from "../../layout";
import { usedBy } from "../authoring/elements";
import type { ListOptions, LoaderOptions } from "../authoring/options";
import { urlOf } from "../authoring/package-plan";
import { tieToPages } from "../motion/page-ties";
import { UiButton } from "../objects/button";
import { UiComponent } from "../objects/component";
import { UiLabel } from "../objects/label";
import { UiList } from "../objects/list";
import { UiLoader } from "../objects/loader";
import type { UiObject } from "../objects/object";
import { UiPicture } from "../objects/picture";
import { UiProgressBar } from "../objects/progress-bar";
import { UiShape } from "../objects/shape";
import { UiSkeletonLoader } from "../objects/skeleton-loader";
import { UiSlider } from "../objects/slider";
import { UiText } from "../objects/text";
import { UiTextInput } from "../objects/text-input";
import { UiVirtualList } from "../objects/virtual-list";
import { inBranch } from "./branches";
import { classFor, type UiClass } from "./classes";
import { findItem } from "./loaded";

/** Returns the default class for a kind of element. */
export function baseClassOf({ kind, options }: Element): UiClass {
  const classes: Record<string, UiClass> = {
    label: UiLabel,
    button: UiButton,
    progressBar: UiProgressBar,
    slider: UiSlider,
    list: (options as ListOptions).virtual ? UiVirtualList : UiList,
    loader: (options as LoaderOptions).plays === undefined ? UiLoader : UiSkeletonLoader,
    picture: UiPicture,
    shape: UiShape,
    text: UiText,
    textInput: UiTextInput,
  };
  return classes[kind] ?? UiComponent;
}

/** Logs a message and returns null if no loaded package contains it. */
export function buildFromUrl(url: string, Class?: UiClass): UiObject | null {
  const item = findItem(url);
  if (!item) console.error(`No loaded UI package has "${url}"`);
  return item && buildItem(item.layout, Class);
}

/**
 * Creates an object from a layout whose assets are loaded. Its class is the one that is registered for it.
 * `onConstruct` of inner items is called first.
 */
export function buildItem(layout: Element, Class = classFor(urlOf(layout)) ?? baseClassOf(layout)): UiObject {
  const built = new Map<UiObject, Element>();
  const root = buildBoxes<UiObject, UiObject>(inBranch(layout), new Class(), {
    make(element) {
      const used = usedBy(element);
      return used ? buildItem(used) : new (baseClassOf(element))();
    },
    settle(object, element) {
      if (object instanceof UiList)
        object.makeItem = (source) => (typeof source === "string" ? buildFromUrl(source) : buildItem(source));
      object.configure(element.options);
      built.set(object, element);
    },
  });
  root.madeFrom = urlOf(layout);
  for (const [object, { options }] of built) tieToPages(object, options);
  if (root instanceof UiComponent) root.onConstruct();
  return root;
}
