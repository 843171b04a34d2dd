// Tiles that show one asset of a bundle in the gallery. The page's address tells which.
import { type AssetKind, assets } from "#engine/assets";
import { SKELETON, Skeleton } from "#engine/figures";
import { buildNodes, type Element, PREFAB, SCENE } from "#engine/layout";
import type { Size } from "#engine/math";
import { type ComponentClass, isRegistered, Node, Scene, scenes } from "#engine/node";
import { build, stage, VIEW } from "#engine/stage";
import { UI_PACKAGE, UiComponent, UiPackage, UiRoot } from "#engine/ui";
import { tile } from "#tools/tile";

const query = new URLSearchParams(location.search);

type IsScript = (Class: ComponentClass) => boolean;

/**
 * Called before an asset of the game is shown. It can return a test for components that only work in the running game.
 */
const preparations = import.meta.glob<() => IsScript | undefined>("/game_*/gallery.ts", { import: "default" });

async function load<Asset>(kind: AssetKind<Asset, never>): Promise<Asset> {
  const asset = await assets.load(kind, query.get("address") ?? "");
  if (!asset) throw new Error(`The ${kind.name} could not be loaded`);
  return asset;
}

const isPage = ({ width, height }: Size): boolean => width === 750 && height >= 1334;

/** Moves the node's visible content to the middle of `frame`, and shrinks it if it is wider. */
function centre(node: Node, frame: Node): void {
  const scale = Math.min(1, frame.width / (node.worldRectWithChildren.width || 1));
  node.setScale(node.scaleX * scale, node.scaleY * scale);
  const [own, around] = [node.worldRectWithChildren, frame.worldRect];
  node.x += around.x + around.width / 2 - (own.x + own.width / 2);
  node.y += around.y + around.height / 2 - (own.y + own.height / 2);
}

async function prepareGame(): Promise<IsScript | undefined> {
  return (await preparations[`/${query.get("owner")}/gallery.ts`]?.())?.();
}

/** Removes the components that `isScript` selects, and keeps those that only affect the layout. */
function withoutScripts(element: Element, isScript: IsScript): Element {
  const options = { ...element.options, parts: element.options.parts?.filter(({ Class }) => !isScript(Class)) };
  return { ...element, options, children: element.children.map((child) => withoutScripts(child, isScript)) };
}

export const scene = tile("Scene", async () => scenes.run(buildNodes((await load(SCENE)).layout, new Scene())));

export const prefab = tile("Prefab", async ({ canvas }) => {
  const isScript = await prepareGame();
  const { layout } = await load(PREFAB);
  const shown = canvas.addChild(buildNodes(isScript ? withoutScripts(layout, isScript) : layout));
  if (!isPage(shown)) centre(shown, canvas);
});

export const view = tile("Stage scene", { bare: true }, async () => {
  await prepareGame();
  const shown = build(withoutScripts((await load(VIEW)).layout, isRegistered));
  const isScene = shown.width >= 750;
  stage.setUp({ width: 750, height: isScene ? Math.max(1334, shown.height) : 1334 });
  stage.show(shown);
  if (!isScene) centre(shown.node, stage.node);
});

export const component = tile("UI component", async ({ canvas, button }) => {
  const { name } = await load(UI_PACKAGE);
  const root = UiRoot.create(canvas);
  const shown = root.addChild(UiPackage.create(name, query.get("item") ?? "")!);
  if (isPage(shown)) shown.setSize(root.width, root.height);
  else centre(shown.node, canvas);
  if (!(shown instanceof UiComponent)) return;
  for (const controller of shown.controllers)
    for (const [index, page] of controller.pages.entries())
      button(`${controller.name}: ${page}`, () => controller.select(index));
  for (const transition of shown.transitions) button(`play: ${transition.name}`, () => transition.play());
});

export const skeleton = tile("Skeleton", { background: "#f6e7c8" }, async ({ canvas, button }) => {
  const data = await load(SKELETON);
  const figure = canvas.addChild(new Node(data.name)).addComponent(Skeleton, { data });
  const { width, height } = figure.node;
  const scale = Math.min(3, 400 / width, 800 / height);
  figure.node.setScale(scale);
  figure.node.y = (-height * scale) / 2;
  figure.play(data.animations[0], true);
  for (const name of data.animations) button(name, () => figure.play(name, true));
  if (data.skins.length > 1)
    for (const name of data.skins) button(`skin: ${name}`, () => Object.assign(figure, { skin: name }));
});
