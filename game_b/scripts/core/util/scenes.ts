import { loadScene } from "#engine/layout";
import { type Component, type ComponentClass, Node, scenes } from "#engine/node";
import { Core } from "../core";
import { initRecordUsers } from "../start-up";

/** From the next scene on, the component has its own node, which is kept when the scene changes. */
export function persistRoot(Class: ComponentClass<Component>): void {
  scenes.once("launched", (scene) => {
    const name = `[${Class.name}]`;
    if (scene.getChildByName(name)) return;
    const node = new Node(name);
    scenes.keep(node);
    node.addComponent(Class);
  });
}

/** Restarts the whole game. */
export async function replayGame(): Promise<void> {
  await Core.data.clearAllData();
  await Core.data.init();
  initRecordUsers();
  Core.audio.clearSwitch();
  await loadScene("start://FMMainScene");
}
