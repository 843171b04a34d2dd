import { TouchArea } from "../input";
import { Box, Component, type Node } from "../node";
import { HOOKS, type StageEvent } from "./stage-event";
import type { StageNode } from "./stage-node";

/**
 * The base class of scripts for stage nodes. `onBuilt` is called once when the whole layout has been built, even if it
 * isn't on the stage yet. `onLoad` is called when the node is added to the stage for the first time, `onEnable` and
 * `onDisable` whenever it is added or removed.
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
