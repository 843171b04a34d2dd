import { Container, Sprite as FlatSprite, ImageSource, NineSliceSprite, Rectangle, Text, Texture } from "pixi.js";
import { type Frame, Label, Sprite, screen } from "#engine/draw";
import type { Node } from "#engine/node";

const sheets = new Map<object, ImageSource>();

/** Copies the visible part of a panel to plain PixiJS sprites and texts, for a page of this width. */
export function copyPanel(panel: Node, width: number): Container {
  return new Container({ scale: width / screen.visibleSize.width, children: copyOf(panel) });
}

/** A flat list, except for the moving finger of the hint. */
function copyOf(node: Node): Container[] {
  if (!node.active || !node.visible) return [];
  const { x, yMax, width, height } = node.worldRect;
  const box = new Rectangle(x, screen.visibleSize.height - yMax, width, height);
  const [sprite, label] = [node.getComponent(Sprite), node.getComponent(Label)];
  const all = [
    ...(sprite?.frame && sprite.fillRange !== 0 && node.opacity > 0
      ? [tinted(pictureOf(sprite.frame, box), sprite)]
      : []),
    ...(label?.text ? [textOf(label, box)] : []),
    ...node.children.flatMap(copyOf),
  ];
  if (node.name !== "finger") return all;
  const finger = new Container({ label: "finger", children: all });
  finger.pivot.y = -node.y;
  return [finger];
}

const tinted = (picture: Container, { color, blend, node }: Sprite) =>
  Object.assign(picture, { tint: color.rgb, blendMode: blend, alpha: node.opacity / 255 });

function pictureOf({ texture: { image }, rect, untrimmed, density, slices }: Frame, box: Rectangle): Container {
  if (!sheets.has(image!)) sheets.set(image!, new ImageSource({ resource: image! }));
  const texture = new Texture({
    source: sheets.get(image!),
    frame: new Rectangle(rect.x, rect.y, rect.width, rect.height),
  });
  if (!slices) {
    const scale = { x: box.width / untrimmed.width, y: box.height / untrimmed.height };
    return new FlatSprite({ texture, scale, x: box.x + untrimmed.x * scale.x, y: box.y + untrimmed.y * scale.y });
  }
  const [left, top, right, bottom] = slices.map((border) => border * density);
  const fit = Math.min(1, (box.width * density) / (left + right || 1), (box.height * density) / (top + bottom || 1));
  const scale = fit / density;
  const [spareX, spareY] = [untrimmed.width - rect.width, untrimmed.height - rect.height];
  return new NineSliceSprite({
    texture,
    scale,
    x: box.x + untrimmed.x * scale,
    y: box.y + untrimmed.y * scale,
    width: box.width / scale - spareX,
    height: box.height / scale - spareY,
    leftWidth: Math.max(0, left - untrimmed.x),
    topHeight: Math.max(0, top - untrimmed.y),
    rightWidth: Math.max(0, right - spareX + untrimmed.x),
    bottomHeight: Math.max(0, bottom - spareY + untrimmed.y),
  });
}

function textOf({ text, style }: Label, box: Rectangle): Text {
  const { font: fontFamily, size: fontSize, fill, spacing = 0, shadows: [shadow] = [] } = style;
  const dropShadow = shadow && { color: shadow.color, blur: shadow.blur ?? 0, distance: shadow.y, angle: Math.PI / 2 };
  return new Text({
    text,
    style: {
      fontFamily,
      fontSize,
      fontWeight: "900",
      fill: fill as string,
      letterSpacing: spacing * fontSize,
      dropShadow,
    },
    anchor: 0.5,
    x: box.x + box.width / 2,
    y: box.y + box.height / 2,
  });
}
