import { Sprite } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";
import type { UiLoader } from "#engine/ui";
import { bindLoaderPrefab } from "../../util";
import { syncSpriteNodeSizeFromFrame } from "../geometry/sprite-sizes";
import { JadeRes } from "./jade-res";

/** Shows a finished carving: children of `maskSprite` are masked to its shape, and highlights and an edge are added. */
export class KeltoJade extends Component {
  // Found by name if the prefab doesn't set them.
  maskSprite: Sprite | null = null;
  lightSprite: Sprite | null = null;
  outlineSprite: Sprite | null = null;

  #type: string | null = null;
  #loading: Promise<void> | null = null;

  get type(): string | null {
    return this.#type;
  }

  /** If called again while pictures are loading, the last call wins. */
  setType(type: string): void {
    if (type === this.#type && !this.#loading) return;
    this.#type = type;
    const loading = this.#load(type).then(() => {
      if (this.#loading === loading) this.#loading = null;
    });
    this.#loading = loading;
  }

  whenReady(): Promise<void> {
    return this.#loading ?? Promise.resolve();
  }

  override onLoad(): void {
    this.#findSprites();
  }

  #findSprites(): void {
    const spriteOf = (name: string) => this.node.getChildByName(name)?.getComponent(Sprite) ?? null;
    this.maskSprite ??= spriteOf("mask");
    this.lightSprite ??= spriteOf("light");
    this.outlineSprite ??= spriteOf("outline");
  }

  async #load(type: string): Promise<void> {
    const paths = [JadeRes.maskPath(type), JadeRes.lightPath(type), JadeRes.outlinePath(type)];
    const isShown = () => type === this.#type && this.node.isValid;
    const [mask, light, outline] = await Promise.all(
      paths.map((path) => JadeRes.loadSpriteFrame(`kelto://${path}`, isShown)),
    );
    if (!isShown()) return;
    this.#findSprites();
    if (mask && this.maskSprite) this.maskSprite.frame = mask;
    if (light && this.lightSprite) this.lightSprite.frame = light;
    if (!outline || !this.outlineSprite) return;
    this.outlineSprite.frame = outline;
    syncSpriteNodeSizeFromFrame(this.outlineSprite.node, outline);
  }
}

registerComponent("KeltoJade", KeltoJade);

/** Puts a carving into a loader. Resolves before its pictures have loaded. */
export async function bindJadePreview(loader: UiLoader, type: string): Promise<KeltoJade | null> {
  const node = await bindLoaderPrefab(loader, JadeRes.JADE_PREFAB_URL);
  const jade = node?.isValid ? node.addComponent(KeltoJade) : null;
  jade?.setType(type);
  return jade;
}
