import { Emitter } from "../events";
import { Mat4, type Point3, Quat, Rect, Vec3 } from "../math";
import { Change, type Watcher } from "./watcher";

/**
 * The position, rotation, scale and size of a node, with y up and counter-clockwise degrees. Positions are relative to
 * the anchor. Emits "size-changed" with the previous width and height, also if only the anchor has changed.
 */
export abstract class Spatial extends Emitter {
  watcher: Watcher | null = null;

  #x = 0;
  #y = 0;
  #z = 0;
  #eulerX = 0;
  #eulerY = 0;
  #angle = 0;
  #scaleX = 1;
  #scaleY = 1;
  #scaleZ = 1;
  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #local: Mat4 | null = null;
  /** The cached result, with the parent's matrix for which it was calculated. */
  #world: { above: Mat4; matrix: Mat4 } | null = null;

  abstract get parent(): Spatial | null;

  get x(): number {
    return this.#x;
  }

  set x(x: number) {
    this.setPosition(x, this.#y);
  }

  get y(): number {
    return this.#y;
  }

  set y(y: number) {
    this.setPosition(this.#x, y);
  }

  get z(): number {
    return this.#z;
  }

  set z(z: number) {
    this.setPosition(this.#x, this.#y, z);
  }

  get position(): Vec3 {
    return new Vec3(this.#x, this.#y, this.#z);
  }

  set position({ x, y, z }: Point3) {
    this.setPosition(x, y, z);
  }

  setPosition(x: number, y: number, z = this.#z): void {
    this.#x = x;
    this.#y = y;
    this.#z = z;
    this.#moved();
  }

  /** The rotation around the z axis. It can be greater than 360. */
  get angle(): number {
    return this.#angle;
  }

  set angle(degrees: number) {
    this.#angle = degrees;
    this.#moved();
  }

  get euler(): Vec3 {
    return new Vec3(this.#eulerX, this.#eulerY, this.#angle);
  }

  set euler({ x, y, z = 0 }: Point3) {
    this.#eulerX = x;
    this.#eulerY = y;
    this.angle = z;
  }

  get eulerX(): number {
    return this.#eulerX;
  }

  set eulerX(degrees: number) {
    this.#eulerX = degrees;
    this.#moved();
  }

  get eulerY(): number {
    return this.#eulerY;
  }

  set eulerY(degrees: number) {
    this.#eulerY = degrees;
    this.#moved();
  }

  get eulerZ(): number {
    return this.#angle;
  }

  set eulerZ(degrees: number) {
    this.angle = degrees;
  }

  /** Whether the node isn't rotated around the x or y axis. */
  get isFlat(): boolean {
    return this.#eulerX === 0 && this.#eulerY === 0;
  }

  get rotation(): Quat {
    return Quat.fromEuler(this.euler);
  }

  set rotation(rotation: Quat) {
    this.euler = rotation.toEuler();
  }

  get scaleX(): number {
    return this.#scaleX;
  }

  set scaleX(scale: number) {
    this.setScale(scale, this.#scaleY);
  }

  get scaleY(): number {
    return this.#scaleY;
  }

  set scaleY(scale: number) {
    this.setScale(this.#scaleX, scale);
  }

  get scaleZ(): number {
    return this.#scaleZ;
  }

  set scaleZ(scale: number) {
    this.setScale(this.#scaleX, this.#scaleY, scale);
  }

  get scale(): Vec3 {
    return new Vec3(this.#scaleX, this.#scaleY, this.#scaleZ);
  }

  set scale({ x, y, z }: Point3) {
    this.setScale(x, y, z);
  }

  setScale(x: number, y = x, z = this.#scaleZ): void {
    this.#scaleX = x;
    this.#scaleY = y;
    this.#scaleZ = z;
    this.#moved();
  }

  get width(): number {
    return this.#width;
  }

  set width(width: number) {
    this.setSize(width, this.#height);
  }

  get height(): number {
    return this.#height;
  }

  set height(height: number) {
    this.setSize(this.#width, height);
  }

  setSize(width: number, height: number): void {
    const widthBefore = this.#width;
    const heightBefore = this.#height;
    if (width === widthBefore && height === heightBefore) return;
    this.#width = width;
    this.#height = height;
    this.watcher?.changed(Change.Size);
    this.emit("size-changed", widthBefore, heightBefore);
  }

  get anchorX(): number {
    return this.#anchorX;
  }

  get anchorY(): number {
    return this.#anchorY;
  }

  /** Relative to the size, from the lower left corner. */
  setAnchor(x: number, y: number): void {
    if (x === this.#anchorX && y === this.#anchorY) return;
    this.#anchorX = x;
    this.#anchorY = y;
    this.watcher?.changed(Change.Size);
    this.emit("size-changed", this.#width, this.#height);
  }

  get localMatrix(): Mat4 {
    this.#local ??= this.#compose();
    return this.#local;
  }

  /** Always up to date. If nothing has changed, it is the same object. */
  get worldMatrix(): Mat4 {
    const above = this.parent?.worldMatrix;
    if (!above) return this.localMatrix;
    if (this.#world?.above !== above) this.#world = { above, matrix: above.times(this.localMatrix) };
    return this.#world.matrix;
  }

  /** Keeps the signs of the scale. */
  set worldMatrix(matrix: Mat4) {
    const local = this.parent?.worldMatrix.inverse()?.times(matrix) ?? matrix;
    Object.assign(this, local.decompose(this.scale));
  }

  get worldPosition(): Vec3 {
    return this.parent ? this.parent.toWorld(this) : this.position;
  }

  set worldPosition(point: Point3) {
    const { x, y, z = this.worldPosition.z } = point;
    this.position = this.parent ? this.parent.toLocal({ x, y, z }) : { x, y, z };
  }

  get worldRotation(): Quat {
    return this.parent ? this.parent.worldRotation.times(this.rotation) : this.rotation;
  }

  set worldRotation(rotation: Quat) {
    this.rotation = this.parent ? this.parent.worldRotation.inverse().times(rotation) : rotation;
  }

  get worldScale(): Vec3 {
    const above = this.parent?.worldScale ?? new Vec3(1, 1, 1);
    const signs = new Vec3(above.x * this.#scaleX, above.y * this.#scaleY, above.z * this.#scaleZ);
    return this.worldMatrix.decompose(signs).scale;
  }

  set worldScale({ x, y, z = 1 }: Point3) {
    this.setScale(1, 1, 1);
    const unit = this.worldScale;
    this.setScale(x / (unit.x || 1), y / (unit.y || 1), z / (unit.z || 1));
  }

  toWorld(local: Point3): Vec3 {
    return this.worldMatrix.transformPoint(local);
  }

  /** Converts from world coordinates, or from those of the node `from`. */
  toLocal(point: Point3, from?: Spatial): Vec3 {
    return this.worldMatrix.inverse()?.transformPoint(from ? from.toWorld(point) : point) ?? new Vec3();
  }

  /** The rectangle of the node relative to its anchor. */
  get localRect(): Rect {
    return new Rect(-this.#anchorX * this.#width, -this.#anchorY * this.#height, this.#width, this.#height);
  }

  get worldRect(): Rect {
    const { worldMatrix } = this;
    return Rect.around(this.localRect.corners.map((corner) => worldMatrix.transformPoint(corner)));
  }

  /** The rectangle around the anchor's world position, without scale and rotation. */
  get unscaledWorldRect(): Rect {
    const [{ x, y }, rect] = [this.worldPosition, this.localRect];
    return new Rect(x + rect.x, y + rect.y, rect.width, rect.height);
  }

  #compose(): Mat4 {
    const isUnscaled = this.scaleX === 1 && this.scaleY === 1 && this.scaleZ === 1;
    if (isUnscaled && this.isFlat && this.angle === 0) return Mat4.translation(this.x, this.y, this.z);
    return Mat4.compose(this.position, this.rotation, this.scale);
  }

  #moved(): void {
    this.#local = this.#world = null;
    this.watcher?.changed(Change.Pose);
  }
}
