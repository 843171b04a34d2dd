import { Label, MeshLook, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import { isShown, nodeAt } from "./find";

/**
 * For the id of each node inside the element that shows a picture, a figure or a text: its path, and what it shows.
 * Pictures whose image isn't loaded are left out.
 */
export function looks(path: string): Record<string, string> {
  const root = nodeAt(path);
  const seen = [...(root?.walk() ?? [])].filter((node) => contentOf(node) && isShown(node));
  return Object.fromEntries(
    seen.map((node) => [node.id, `${node.path.split(`${root!.path}/`).at(-1)}: ${contentOf(node)}`]),
  );
}

function contentOf(node: Node): string | undefined {
  const figure = node.getComponent(MeshLook)?.texture;
  if (figure) return figure.image ? "figure" : undefined;
  const frame = node.getComponent(Sprite)?.frame;
  if (frame) return frame.texture.image ? frame.name : undefined;
  return node.getComponent(Label)?.plainText;
}
