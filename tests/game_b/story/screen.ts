import type { Component, Node } from "#engine/node";
import type { ComponentBase } from "../../../game_b/scripts/core";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { game } from "./game";

const LAYERS = ["GUIDE_LAYER", "DIALOG_LAYER", "WINDOW_LAYER", "MAIN_LAYER"] as const;

export interface Shown {
  name: string;
  node: Node;
  /** It is on its way out. */
  isClosing: boolean;
}

/** The page that a finger would meet first. */
export function topPage(): Shown | undefined {
  for (const layer of LAYERS) {
    const node = game.core.ui.getLayer(layer)?.children.findLast((page) => page.active);
    if (node) return { name: node.name, node, isClosing: pageOf(node)?.bOnClose ?? false };
  }
}

/** The page's name, and which of its scenes it plays. */
export function sceneOf({ name }: Shown): string {
  if (name !== "DialoguePage2") return name;
  const dialogue = game.core.data.get(DATA_NAME.dialogueDataArr).find(({ bFinished }) => !bFinished);
  return dialogue ? `${name} ${dialogue.dialogueId}` : name;
}

const pageOf = (node: Node) => node.getComponent<ComponentBase>(node.name);

/** What the pages of a list show, in the order of the list. */
export function dataOf<Data>(page: Node, item: string): Data[] {
  return [...page.walk()].flatMap((node) => {
    const one = node.getComponent(item) as (Component & { data?: Data }) | null;
    return one?.data && node.isLive ? [one.data] : [];
  });
}

export const nodeCalled = (root: Node, name: string): Node => [...root.walk()].find((node) => node.name === name)!;
