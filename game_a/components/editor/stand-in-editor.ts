import { componentClass, type Node, Node as SceneNode } from "#engine/node";
import type { Editor } from "./editor-utils";

interface NodeRequest {
  uuid: string;
  name: string;
  parent: string;
  component: string;
  path: string;
  dump: { value: never };
}

/** A simulated editor for tests and tiles. It records all requests, and executes those that concern nodes. */
export class StandInEditor implements Editor {
  readonly namespace = "engine";
  readonly requests: unknown[][] = [];

  readonly #nodes: Node[] = [];

  /** `assets` holds the replies to queries about assets, by their URLs. */
  constructor(private readonly assets: Record<string, unknown> = {}) {}

  uuidOf(node: Node): string {
    if (!this.#nodes.includes(node)) this.#nodes.push(node);
    return `node-${this.#nodes.indexOf(node)}`;
  }

  async request(channel: string, message: string, ...args: unknown[]): Promise<unknown> {
    this.requests.push([channel, message, ...args]);
    await null;
    if (channel === "scene") this.#edit(message, args[0] as NodeRequest);
    const address = args[0] as string;
    return message === "create-asset" ? { uuid: `uuid of ${address}` } : this.assets[address];
  }

  #edit(message: string, { uuid, name, parent, component, path, dump }: NodeRequest): void {
    const nodeOf = (id: string) => this.#nodes.find((node) => this.uuidOf(node) === id)!;
    if (message === "create-node") nodeOf(parent).addChild(new SceneNode(name));
    if (message === "create-component") nodeOf(uuid).addComponent(componentClass(component)!);
    if (message === "remove-node") nodeOf(uuid).destroy();
    if (message !== "set-property") return;
    const [first, index, key] = path.split(".");
    const target = first === "__comps__" ? nodeOf(uuid).components[Number(index)] : nodeOf(uuid);
    Object.assign(target, { [key ?? (first === "rotation" ? "euler" : first)]: dump.value });
  }
}
