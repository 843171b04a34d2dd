/*
 * Demonstrates UI loaders with three kinds of content: a picture, a skeleton and an image from the
 * web. The static page holds a named, framed loader for each. Opening the tile builds that page,
 * finds the loaders by name and sets their `url`, which decides what they show. The buttons then
 * work on the same loaders, and clearing them means setting an empty `url`.
 */
import { box, middle, text } from "#engine/layout";
import { Box } from "#engine/node";
import {
  buildItem,
  component,
  type FillMode,
  loader,
  type UiComponent,
  type UiLoader,
  type UiObject,
  UiRoot,
  type UiSkeletonLoader,
} from "#engine/ui";
import { tile } from "#tools/tile";
import shopfront from "../../docs/game_a.webp?url";
import { backdrop, ON_WOOD, sized, slate } from "../assets/pieces";
import { Vq } from "../framework";
import { openUi } from "../ui/tile-ground";
import { Snippet } from "./globals";

const PRICE = { ...sized(ON_WOOD, 64), font: "" };

/**
 * The frame leaves a border of 14 on each side, so a tray of 305 by 300 holds a loader of 277 by
 * 272, clipped to that area.
 */
const tray = (name: string, x: number, y: number, [w, h]: [number, number], fill?: FillMode) =>
  box("", { x, y }, [
    slate({ w, h }),
    component("", { x: 14, y: 14, w: w - 28, h: h - 28, clips: true }, [loader(name, { w: w - 28, h: h - 28, fill })]),
  ]);

const page = component("page", {}, [
  backdrop("kelto://places/counter"),
  tray("picture", 60, 280, [305, 300]),
  tray("figure", 385, 280, [305, 300]),
  tray("remote", 60, 610, [630, 420], "noBorder"),
  text("", "1318  +25%", PRICE, middle(375, 1130)),
]);

export const loaders = tile(
  "Loaders: a picture, a skeleton, an image from the web; fonts",
  async ({ canvas, button }) => {
    await openUi(canvas, "kelto@Kelto");
    const shown = Vq.gui.getParent(0).addChild(buildItem(page)) as UiComponent;
    const find = (name: string) =>
      Box.of<UiObject>([...shown.node.walk()].find((node) => node.name === name)!) as UiLoader;
    shown.setSize(UiRoot.current!.width, UiRoot.current!.height);
    // The returned loader is kept, since the skeleton's address, animation and speed are all set
    // through it.
    const pendant: UiSkeletonLoader = Snippet.bindLoader3dOverwrite(find("figure"));
    find("picture").url = "resources://gold";
    pendant.url = "draft://skel/pendant";
    find("remote").url = new URL(shopfront, location.href).href;

    button("Spin twice as fast", () => {
      pendant.animation = "spin";
      Snippet.setLoader3dSpeed(pendant, 2);
    });
    button("Load a font", () => Snippet.loadUIFont("draft", "fonts/round"));
    button("Clear them", () => {
      for (const each of [find("picture"), pendant, find("remote")]) each.url = "";
    });
  },
);
