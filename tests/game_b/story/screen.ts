import type { Component, Node } from "#engine/node";
import type { ComponentBase } from "../../../game_b/scripts/core";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { game, isReady } from "./game";

const LAYERS = ["GUIDE_LAYER", "DIALOG_LAYER", "WINDOW_LAYER", "MAIN_LAYER"] as const;

export interface Shown {
  name: string;
  node: Node;
  /** Whether it is closing. */
  isClosing: boolean;
}

/** The topmost page, which gets the touches. */
export function topPage(): Shown | undefined {
  if (!isReady()) return;
  for (const layer of LAYERS) {
    const node = game.core.ui.getLayer(layer)?.children.findLast((page) => page.active);
    if (node) return { name: node.name, node, isClosing: pageOf(node)?.bOnClose ?? false };
  }
}

/** The name of the page, and the scene that it currently plays. */
export function sceneOf({ name }: Shown): string {
  if (name !== "DialoguePage2") return name;
  const dialogue = game.core.data.get(DATA_NAME.dialogueDataArr).find(({ bFinished }) => !bFinished);
  return dialogue ? `${name} ${dialogue.dialogueId}` : name;
}

const pageOf = (node: Node) => node.getComponent<ComponentBase>(node.name);

/** The data of all items of a list, in order. */
export function dataOf<Data>(page: Node, item: string): Data[] {
  return [...page.walk()].flatMap((node) => {
    const one = node.getComponent(item) as (Component & { data?: Data }) | null;
    return one?.data && node.isLive ? [one.data] : [];
  });
}

export const nodeCalled = (root: Node, name: string): Node => [...root.walk()].find((node) => node.name === name)!;
