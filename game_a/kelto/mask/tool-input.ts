import type { Touch } from "#engine/input";
import { Component, type Node } from "#engine/node";
import { KeltoTool } from "./tool";

/** Translates touches on its node to press, drag and release of a tool. */
export class KeltoInput extends Component {
  toolContainer: Node | null = null;
  /** The tool that handles touches that hit no other tool. */
  activeTool: KeltoTool | null = null;

  #tools: KeltoTool[] = [];
  #pressed: KeltoTool | null = null;

  override start(): void {
    this.refreshTools();
    this.node.on("touch-start", this.#press, this);
    this.node.on("touch-move", ({ location }: Touch) => this.#pressed?.drag(location), this);
    this.node.on("touch-end", this.cancelDrag, this);
    this.node.on("touch-cancel", this.cancelDrag, this);
  }

  override onDestroy(): void {
    this.node.offAll(this);
  }

  /** Call it after tools were added or removed. */
  refreshTools(): KeltoTool[] {
    this.#tools = this.toolContainer?.children.flatMap((child) => child.getComponent(KeltoTool) ?? []) ?? [];
    return this.#tools;
  }

  setActiveTool(tool: KeltoTool | null): void {
    this.cancelDrag();
    this.activeTool = tool;
  }

  cancelDrag(): void {
    this.#pressed?.pressEnd();
    this.#pressed = null;
  }

  #press({ location }: Touch): void {
    if (this.#pressed) return;
    this.#pressed = this.#tools.find(({ node }) => node.active && node.worldRect.contains(location)) ?? this.activeTool;
    this.#pressed?.pressBegin(location);
  }
}
