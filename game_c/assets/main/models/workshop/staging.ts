import { clamp, lerp, toDegrees, Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Camera3D, Light, lookAt, Mesh, Scene3D } from "#engine/space";
import { stage } from "#engine/stage";
import { ease, stopTweens, tween } from "#engine/time";
import { noise } from "../noise";

export const NIGHT = "#0c0a0b";

/**
 * Focal length in stage pixels. It doesn't depend on the screen's height, so a tall phone shows more above and below.
 */
const FOCAL = 1389;
const LAMP_DISTANCE = 0.9;
/** Extra height of a tall phone, in pixels. On shorter ones the lamp is moved to make room for the titles. */
const TALL_PHONE_GAIN = 290;
/** Positions of the light, nearer to the camera than the lampshade, so that the front of objects isn't black. */
const OVER_SHELF = new Vec3(-0.38, 0.62, 2.1);
const OVER_HAND = new Vec3(-0.24, 0.42, 1.42);

const [CLOTH_LOW, CLOTH_HIGH] = [new Vec3(0, -0.29, 0), new Vec3(0, -0.097, 0.12)];
/** Positions of the greenish light that the jade casts on the cloth. */
const [BEHIND_CLOTH, UNDER_STONE] = [new Vec3(0, -0.1, 0.56), new Vec3(0.02, -0.035, 0.95)];

export interface Shot {
  zoom: number;
  /** Offset of the picture's middle from the stage's in pixels, upwards and to the right. */
  raised: number;
  aside: number;
  /** Position of the lamp: 0 above the shelf, 1 above the object in the hand. */
  hand: number;
  /** How dark the shelf is, from 0 to 1. */
  dark: number;
  /** Brightness of the environment that polished jade reflects, from 0 to 1. */
  lustre: number;
  /** Extra light for the dark crust, with a cool rim light, from 0 to 1. */
  crust: number;
  /** Height of the cloth: 1 if it lies directly below the stone. */
  table: number;
  beams: number;
  /** Strength of the green light on the cloth. */
  green: number;
}

/** An animated change to a shot. */
export type Move = readonly [shot: Shot, seconds: number];

/** Camera framing and lighting of the workshop. The camera doesn't move; only its lens zooms and shifts. */
export class Staging extends Component {
  /** Set while a saw cuts: the node of its sparks. */
  sparks: Node | null = null;

  readonly #shot = {
    // Its tweens wait while the scene is frozen.
    staging: this as Component,
    get isFrozen(): boolean {
      return this.staging.isFrozen;
    },
    zoom: 0.93,
    raised: 0,
    aside: 0,
    hand: 0,
    dark: 1,
    lustre: 0,
    crust: 0,
    table: 0,
    beams: 0,
    green: 0,
  };
  readonly #parts = new Map<string, Node>();
  #shake = 0;
  #seconds = 0;
  #lampTurn = 0;
  #hasChanged = true;

  static of(node: Node): Staging | null {
    return Scene3D.of(node)?.getComponent(Staging) ?? null;
  }

  /** Animates from the current shot to each of these, one after the other. */
  take(...moves: Move[]): void {
    stopTweens(this.#shot);
    const glide = tween(this.#shot);
    for (const [shot, seconds] of moves) glide.to(seconds, shot, { easing: ease.cubicOut, onUpdate: this.#change });
    glide.start();
  }

  /** Shakes the picture by this many pixels, then fades out. */
  shake(pixels: number): void {
    this.#shake = Math.max(this.#shake, pixels);
  }

  override onEnable(): void {
    stage.on("resize", this, this.#change);
    this.#change();
    this.lateUpdate(0);
  }

  override onDisable(): void {
    stage.offAllCaller(this);
  }

  override lateUpdate(dt: number): void {
    this.#seconds += dt;
    this.#shake = Math.max(this.#shake * Math.exp(-12 * dt), this.sparks ? 3 : 0);
    if (this.#hasChanged || this.#shake > 0.01) this.#aim();
    if (this.#hasChanged) this.#light();
    this.#hasChanged = false;
    this.#animateIdle();
  }

  override onDestroy(): void {
    stopTweens(this.#shot);
  }

  readonly #change = (): void => {
    this.#hasChanged = true;
  };

  #aim(): void {
    const { zoom, raised, aside, hand } = this.#shot;
    const focal = FOCAL * zoom;
    const [shakeX, shakeY] = [3, 9].map((row) => this.#shake * noise(this.#seconds * 47, row, 0) * 1.5);
    const camera = this.#part("MainCamera").getComponent(Camera3D)!;
    Object.assign(camera, { focal, shiftX: (shakeX - aside) / focal, shiftY: (shakeY - raised) / focal });

    // The lampshade stays at the top edge of the window, independent of zoom and shift.
    const [lamp, pixel] = [this.#part("MainCamera/lamp"), LAMP_DISTANCE / focal];
    const hangs = lerp(62, 125, clamp((stage.window.height - stage.height) / TALL_PHONE_GAIN, 0, 1));
    const [x, y] = [-310 - 40 * (zoom - 1) - aside, stage.window.height / 2 - hangs + 30 * (zoom - 1)];
    lamp.setPosition(x * pixel, (y - raised) * pixel, -LAMP_DISTANCE);
    lamp.setScale(190 * pixel, 190 * pixel, 190 * pixel);
    lamp.eulerX = 16;
    this.#lampTurn = toDegrees(Math.atan2(-x, y - raised)) * lerp(1.25, 1.05, hand);
  }

  #light(): void {
    const { hand, dark, lustre, crust, table, beams, green } = this.#shot;
    const lamplight = this.#part("lamplight");
    lamplight.position = OVER_SHELF.lerp(OVER_HAND, hand);
    lamplight.getComponent(Light)!.angle = lerp(27, 46, hand);
    lookAt(lamplight, { x: 0, y: -0.02, z: hand });
    this.#shine("DirectionalLight", lerp(1.2, 3.6, crust));
    this.#shine("bounce", lerp(0.9, 2.2, crust));
    this.#shine("jadelight", 0.16 * green * lerp(1, 0.55, table));
    this.#part("jadelight").position = BEHIND_CLOTH.lerp(UNDER_STONE, table);
    const cloth = this.#part("cloth");
    cloth.position = CLOTH_LOW.lerp(CLOTH_HIGH, table);
    const satin = cloth.getComponent(Mesh)!.material!;
    satin.setFloat("laden", table);
    satin.setFloat("greened", green);
    satin.setFloat("shelf", 1 - Math.max(hand, dark));

    const scene = this.node as Scene3D;
    scene.environmentIntensity = lerp(0.7, 1.15, lustre);
    scene.exposure = lerp(1, 1.2, lustre);
    scene.fog = { color: NIGHT, near: lerp(1.7, 0.75, dark), far: lerp(2.6, 1.35, dark) };
    this.#part("shelf").active = dark < 0.999;
    // Moves the haze from behind the shelf to the front while it is invisible.
    const haze = this.#part("haze");
    haze.z = hand < 0.5 ? -0.2 : 0.2;
    haze.getComponent(Mesh)!.material!.set({ uniforms: { warmth: Math.abs(2 * hand - 1), beams, raw: table } });
  }

  /** Continuous motion, also while the shot doesn't change. */
  #animateIdle(): void {
    this.#part("MainCamera/lamp").eulerZ = this.#lampTurn + 0.6 * Math.sin(this.#seconds * 0.9);
    for (const path of ["haze", "MainCamera/lamp/halo"])
      this.#part(path)
        .getComponent(Mesh)!
        .material!.setFloat("breath", this.#seconds * 0.5);
    this.#shine(
      "lamplight",
      lerp(6, 8, this.#shot.crust) * lerp(1.5, 1, this.#shot.hand) + 0.12 * Math.sin(this.#seconds * 1.5),
    );
    this.#shine("sparklight", this.sparks ? 0.28 + 0.14 * noise(this.#seconds * 31, 0, 0) : 0);
    if (this.sparks) this.#part("sparklight").position = this.sparks.worldPosition.plus({ x: 0.01, y: 0, z: 0.03 });
  }

  #shine(name: string, intensity: number): void {
    this.#part(name).getComponent(Light)!.intensity = intensity;
  }

  #part(path: string): Node {
    if (!this.#parts.has(path)) this.#parts.set(path, this.node.getChildByPath(path)!);
    return this.#parts.get(path)!;
  }
}
