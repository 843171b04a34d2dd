import { type AssetKind, assets, type Need } from "../assets";
import { Box, type Component, type ComponentKind, type Node } from "../node";

/**
 * A placeholder in a layout for something that exists when the layout is built. For TypeScript, it has the type of that
 * object.
 */
export class Reference {
  constructor(
    readonly resolve: (root: Node) => unknown,
    readonly need?: Need,
  ) {}
}

/** An asset that is loaded with the layout. It is null if this has failed. */
export function asset<Asset>(kind: AssetKind<Asset, never>, address: string): Asset {
  let isReported = false;
  const resolve = () => {
    const loaded = assets.get(kind, address);
    if (loaded === null && !isReported && !assets.hasFailed(kind, address)) {
      isReported = true;
      console.error(`A layout was built before its ${kind.name} "${address}" was loaded`);
    }
    return loaded;
  };
  return new Reference(resolve, { kind, address }) as Asset;
}

/** The element at a path below the root of the layout, as a node or box. */
export function nodeAt<Found = Node>(path: string): Found {
  return new Reference((root) => {
    const node = find(root, path);
    return Box.of(node) ?? node;
  }) as Found;
}

/** A component of the element at a path below the root of the layout. */
export function partAt<Kind extends Component>(path: string, kind: ComponentKind<Kind>): Kind {
  return new Reference((root) => find(root, path)?.getComponent(kind) ?? null) as unknown as Kind;
}

function find(root: Node, path: string): Node | null {
  const node = root.getChildByPath(path);
  if (!node) console.error(`Layout "${root.name}" has no element "${path}"`);
  return node;
}
