import { assets } from "#engine/assets";
import { type Point3, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { MATERIAL, type Material, MODEL, Particles, rehearse, SCENE_3D, type Scene3D } from "#engine/space";
import { timer, tweenTo } from "#engine/stage";
import type { Easing, TweenValues } from "#engine/time";
import type { D3Conf, MaterialRecord, SceneRecord, SpriteRecord } from "./d3/conf";
import { Instances } from "./d3/instances";
import { type Complete, loadList, type Progress } from "./d3/load-list";

export type { D3Conf };

export interface Transform {
  position?: Point3;
  rotationEuler?: Point3;
  scale?: Point3;
  /** Linear by default. */
  easing?: Easing;
}

/** Registry of the 3D resources: loads them by name and creates instances. Unknown or unloaded ones return null. */
export class D3Cache {
  static readonly I = new D3Cache();

  #materials: Record<string, MaterialRecord> = {};
  #sprites: Record<string, SpriteRecord> = {};
  #scenes: Record<string, SceneRecord> = {};
  readonly #instances = new Instances();

  init({ material, sprite3d, scene3d }: D3Conf): void {
    if (material) this.initMaterial(material);
    if (sprite3d) this.initSprite3d(sprite3d);
    if (scene3d) this.initScene3d(scene3d);
  }

  initMaterial(table: Record<string, MaterialRecord>): void {
    this.#materials = named(table);
  }

  initSprite3d(table: Record<string, SpriteRecord>): void {
    this.#sprites = named(table);
  }

  initScene3d(table: Record<string, SceneRecord>): void {
    this.#scenes = table;
  }

  loadAllMaterialCache(complete?: Complete, progress?: Progress): void {
    loadList(MATERIAL, cachedUrls(this.#materials), { tag: "loadAllMaterialCache", complete, progress });
  }

  /** The same material is returned to all callers. */
  getMaterial(name: string): Material | null {
    return this.#materials[name] ? this.getMaterial2url(this.#materials[name].url) : null;
  }

  getMaterial2url(url: string): Material | null {
    return assets.get(MATERIAL, url);
  }

  createMaterial(name: string): Material | null {
    return this.getMaterial(name)?.copy() ?? null;
  }

  createMaterial2url(url: string): Material | null {
    return this.getMaterial2url(url)?.copy() ?? null;
  }

  /** Tries again if an earlier load has failed. */
  loadSprite3dCache(names: string | string[], complete?: Complete, progress?: Progress, stagger = false): void {
    const due = [names].flat().filter((name) => this.#sprites[name] && !this.isSprite3dLoaded(name));
    loadList(
      MODEL,
      due.map((name) => this.#sprites[name].url),
      { tag: "loadSprite3dCache", complete, progress, stagger },
    );
  }

  loadAllSprite3dCache(complete?: Complete, progress?: Progress, stagger = false): void {
    loadList(MODEL, cachedUrls(this.#sprites), { tag: "loadAllache", complete, progress, stagger });
  }

  isSprite3dLoaded(name: string): boolean {
    return Object.hasOwn(this.#sprites, name) && assets.get(MODEL, this.#sprites[name].url) !== null;
  }

  createSprite3d(name: string): Node | null {
    return this.#sprites[name] ? this.createSprite3d2url(this.#sprites[name].url) : null;
  }

  /** If two records have the same path, the later one is used. */
  createSprite3d2url(url: string): Node | null {
    const record = Object.values(this.#sprites).findLast((each) => each.url === url);
    return record ? this.#instances.take(record) : null;
  }

  getSprite3dInstance(id: number): Node | null {
    return this.#instances.get(id);
  }

  clearSprite3d2id(ids: number | number[]): void {
    for (const id of [ids].flat()) this.#instances.release(id);
  }

  /** Destroys them, even if their record has `pool` set. */
  clearSprite3d2url(url: string): void {
    for (const id of this.#instances.ids(url)) this.#instances.release(id, false);
  }

  clearAllSprite3d(): void {
    this.clearSprite3d2id(this.#instances.ids());
  }

  /** Returns a new scene for each call. */
  async loadScene3d(name: string, complete?: (scene: Scene3D | null) => unknown, progress?: Progress): Promise<void> {
    const record = this.#scenes[name];
    const create = record && (await assets.load(SCENE_3D, record.url, (ended, all) => progress?.(ended / all)));
    if (!complete) return;
    const scene = create?.() ?? null;
    for (const Script of record?.script ?? []) scene?.addComponent(Script);
    complete(scene);
  }

  playParticle3D(sprite: Node): void {
    Particles.play(sprite);
  }

  stopParticle3D(sprite: Node): void {
    Particles.stop(sprite);
  }

  /** Call it before a loaded sprite, or a hidden part of it, is first drawn, so that this causes no delay. */
  compileShader(sprite: Node | string): void {
    const model = typeof sprite === "string" ? assets.get(MODEL, this.#sprites[sprite]?.url ?? "") : sprite;
    if (model) rehearse(model);
  }

  /** Returns the match nearest to the root, which may be the root itself. */
  findChild(root: Node, name: string): Node | null {
    for (let level = [root]; level.length > 0; level = level.flatMap((node) => node.children)) {
      const found = level.find((node) => node.name === name);
      if (found) return found;
    }
    return null;
  }

  findParent(sprite: Node | null, name = "Root"): Node | null {
    return !sprite || sprite.name === name ? sprite : this.findParent(sprite.parent, name);
  }

  positionWorld2local(point: Point3, sprite: Node): Vec3 {
    return sprite.toLocal(point);
  }

  /** Earlier tweens of the sprite continue. */
  tween(
    sprite: Node,
    { position, rotationEuler, scale, easing }: Transform,
    ms: number,
    handler?: () => unknown,
  ): void {
    const values: TweenValues<Node> = {};
    const aim = (point: Point3 | undefined, [x, y, z]: (keyof typeof values)[]) =>
      point && Object.assign(values, { [x]: point.x, [y]: point.y, [z]: Vec3.from(point).z });
    aim(position, ["x", "y", "z"]);
    aim(rotationEuler, ["eulerX", "eulerY", "eulerZ"]);
    aim(scale, ["scaleX", "scaleY", "scaleZ"]);
    tweenTo(sprite, values, ms, { easing });
    if (handler) timer.after(ms, null, handler);
  }
}

function named<Entry extends { name?: string }>(table: Record<string, Entry>): Record<string, Entry> {
  return Object.fromEntries(
    Object.entries(table).map(([key, record]) => [key, { ...record, name: record.name ?? key }]),
  );
}

function cachedUrls(table: Record<string, { url: string; cache?: boolean }>): string[] {
  return Object.values(table).flatMap(({ url, cache }) => (cache ? url : []));
}
