import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import type { LoadingGroup } from "../../framework/loading/loading-group";
import { createPrefabNode } from "../../util/asset-use";
import { type ObjChar, ObjCharFactory } from "./obj-char";
import { ObjText } from "./obj-text";

export interface ObjCharData {
  path: string;
  bundle: string;
  width: number;
  height: number;
}

/** Maps characters to prefabs. All texts use the manager that was created last. */
export class ObjTextManager {
  static #instance?: ObjTextManager;

  readonly #templates = new Map<number, ObjCharData>();

  constructor() {
    ObjCharFactory.gen = (charCode) => this.GenCharObj(charCode);
    ObjCharFactory.return = (char) => this.ReturnCharObj(char);
  }

  static get instance(): ObjTextManager {
    ObjTextManager.#instance ??= new ObjTextManager();
    return ObjTextManager.#instance;
  }

  Regist(path: string, bundle: string, charCode: number, width = 0.6, height = 1): void {
    this.#templates.set(charCode, { path, bundle, width, height });
  }

  /** Adds the prefabs to a group, which must be loaded before the first text is created. */
  Preload(group: LoadingGroup): void {
    for (const { path, bundle } of this.#templates.values()) group.add(path, bundle, PREFAB);
  }

  createText(text: string, parent: Node): ObjText {
    const made = new ObjText(text);
    parent.addChild(made.rootObj);
    return made;
  }

  GenCharObj(charCode: number): ObjChar | null {
    const template = this.#templates.get(charCode);
    if (!template) {
      console.error(`charcode未注册:${charCode}`);
      return null;
    }
    const { path, bundle, width, height } = template;
    return { viewObj: createPrefabNode(path, bundle), charCode, width, height };
  }

  ReturnCharObj({ viewObj }: ObjChar): void {
    viewObj?.destroy();
  }

  /** Existing texts keep their nodes. */
  Free(): void {
    this.#templates.clear();
  }
}
