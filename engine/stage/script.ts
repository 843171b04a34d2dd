import { TouchArea } from "../input";
import { Box, Component, type Node } from "../node";
import { HOOKS, type StageEvent } from "./stage-event";
import type { StageNode } from "./stage-node";

/**
 * The behaviour of a stage node. `onBuilt` comes once, when the whole tree is there, on the stage or not;
 * `onLoad` at the first entry; `onEnable` and `onDisable` inside the calls that add and remove the node.
 */
export class Script<Owner extends StageNode = StageNode> extends Component {
  constructor(node: Node) {
    super(node);
    if (Object.values(HOOKS).some((hook) => this[hook])) node.addComponent(TouchArea, { solid: true });
  }

  get owner(): Owner {
    return Box.of<StageNode>(this.node) as Owner;
  }

  onMouseDown?(event: StageEvent): unknown;
  onMouseMove?(event: StageEvent): unknown;
  onMouseUp?(event: StageEvent): unknown;
  onClick?(event: StageEvent): unknown;
}
