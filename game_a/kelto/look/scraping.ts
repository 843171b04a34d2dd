import type { Particles } from "#engine/draw";
import { clamp, lerp, type Point, Quat, toDegrees, Vec2 } from "#engine/math";
import { Component } from "#engine/node";
import type { Clip } from "#engine/sound";
import { seededRandom } from "#engine/time";
import { playVoice } from "../audio";
import { KELTO_MASK_EVENT_LOOSE, KELTO_MASK_EVENT_PAINT, KELTO_MASK_EVENT_STROKE_END, type KeltoMask } from "../mask";
import { type LivingStone, PEEL_SECONDS } from "./living-stone";
import { ScrapeSound } from "./scrape-sound";
import { SkinLeft } from "./skin-left";
import { skinsOf } from "./skins";

/** Scraped area per particle, in square units: for chips and dust, and over green jade also glints and blooms. */
const AREA_OF = { chip: 42, dust: 330, glint: 480, bloom: 1500 };
/** Speed of the tool, in units per second, at which it is loudest. */
const FULL_SPEED = 420;
/** Loudness of a tool that is held still on the stone. */
const RESTING = 0.16;
/** How far the stone shakes under the tool, in its own units. */
const JOLT = 1.1;
/** The sound for green jade plays again only after the tool has been off green for this long. */
const RING_PAUSE_SECONDS = 2.5;
/** Playback speeds for rock, nuo and boli: notes of the shop's music. */
const RING_SPEEDS = [1, 1.335, 1.682];
const PEEL_BURSTS = 70;
/** For skin that falls by itself. */
const PLACES_PER_BURST = 12;
const BURST_AREA = 130;
/** Colours by the green fraction of the stone. */
const DULL_HALO = "#8a7a58";
const HALOS = [
  { from: 0, colour: DULL_HALO },
  { from: 0.06, colour: "#7fcf9c" },
  { from: 0.3, colour: "#45ffa0" },
];
/** Darkens the leather around the halo. */
const GLOOM = { colors: ["#120703"], size: 840 };
const HALO_PROBES = 60;
const GOLDEN_ANGLE = 2.4;

const chance = seededRandom(5);

/** Effects while a stone is scraped: chips, dust, shaking and sound. It never changes the stone. */
export class Scraping extends Component {
  mask!: KeltoMask;
  look!: LivingStone;
  chips!: Particles;
  dust!: Particles;
  glints!: Particles;
  bloom!: Particles;
  halo!: Particles;
  /** References that keep the sounds in memory before the first stroke. */
  clips: (Clip | null)[] = [];

  #skin: SkinLeft | null = null;
  #sound: ScrapeSound | null = null;
  /** Distance and area scraped since the last tick. */
  #work = { way: 0, area: 0 };
  #effort = 0;
  #bite = 0;
  #jade = 0;
  #sinceGreen = Infinity;

  override onEnable(): void {
    this.mask.node.on(KELTO_MASK_EVENT_PAINT, this.#scrape, this);
    this.mask.node.on(KELTO_MASK_EVENT_STROKE_END, this.#lift, this);
    this.mask.node.on(KELTO_MASK_EVENT_LOOSE, this.#dropPieces, this);
    this.look.node.on("peel", this.#peel, this);
  }

  override onDisable(): void {
    this.mask.node.offAll(this);
    this.look.node.offAll(this);
    this.#lift();
  }

  override update(dt: number): void {
    this.#sinceGreen += dt;
    if (!this.#sound || dt === 0) return;
    if (!this.mask.isInputEnabled) {
      this.#lift();
      return;
    }
    const { way, area } = this.#work;
    const follow = 1 - Math.exp(-dt / 0.06);
    const rubbed = Math.min(1, Math.sqrt(way / dt / FULL_SPEED));
    this.#work = { way: 0, area: 0 };
    this.#bite = lerp(this.#bite, Math.min(1, area / dt / (FULL_SPEED * 8)), follow);
    this.#effort = lerp(this.#effort, rubbed, follow);
    this.#sound.bend(Math.min(1, RESTING + 0.5 * this.#effort + 0.5 * this.#bite), this.#jade);
    this.look.shake = new Vec2(chance() * 2 - 1, chance() * 2 - 1).times(JOLT * this.#bite);
  }

  #scrape(to: Point, before: Point | null): void {
    if (!before) this.#press();
    if (!this.#skin) return;
    const way = Vec2.from(to).minus(before ?? to);
    const area = this.#skin.bite(before ?? to, to, this.mask.brushSize);
    const { fineness, green } = this.look.contents.around(to);
    this.#work.area += area;
    if (this.#skin.touchesStone(to)) this.#work.way += way.length;
    this.#jade = clamp(green + 0.3 * fineness + (area > 0 ? 0 : 0.25), 0, 1);
    if (area === 0) return;
    const heading = before ? toDegrees(Math.atan2(way.y, way.x)) : null;
    const rim = way.normalized().times(this.mask.brushSize * 0.6);
    this.#emitParticles(rim.plus(to), area, green, heading);
    if (green < 0.5) return;
    if (this.#sinceGreen > RING_PAUSE_SECONDS) this.#ring(to, fineness);
    this.#sinceGreen = 0;
  }

  #press(): void {
    const grid = this.mask.buildValuationGrid();
    this.#skin = grid && new SkinLeft(grid);
    this.#sound ??= new ScrapeSound();
    this.glints.node.worldRotation = new Quat();
  }

  #lift(): void {
    this.#sound?.stop();
    this.#sound = null;
    this.#effort = this.#bite = 0;
    this.look.shake = new Vec2();
  }

  /** Plays when green jade is first uncovered: the better the jade, the higher the pitch. */
  #ring(place: Point, fineness: number): void {
    playVoice("greenShows", { speed: RING_SPEEDS[Math.round(fineness * 2)] });
    this.glints.node.position = this.bloom.node.position = place;
    this.glints.emit(6, { speed: [60, 190] });
    this.bloom.emit(2, { size: [220, 300] });
  }

  #dropPieces(places: Point[]): void {
    playVoice("chips", { volume: 0.6 });
    for (let index = 0; index < places.length; index += PLACES_PER_BURST) {
      const place = places[index];
      this.#emitParticles(place, BURST_AREA, this.look.contents.around(place).green, null);
    }
  }

  /** Emits bursts of particles where the falling skin comes off. */
  #peel(): void {
    const left = this.#skin?.places() ?? [];
    const { node } = this.look;
    const { stockData, valueCal } = this.look.stone;
    const isProfit = (valueCal?.estimatedValue ?? 0) > (stockData?.price ?? 0);
    playVoice("chips");
    if (isProfit) this.scheduleOnce(() => playVoice("priceLeaps"), PEEL_SECONDS / 3);
    this.#shine(isProfit);
    for (let burst = 0; burst < PEEL_BURSTS; burst++) {
      const onRim = new Vec2(node.width * lerp(0.36, 0.43, chance()), 0).rotated(chance() * 2 * Math.PI);
      const place = (burst % 2 === 0 && left[Math.floor(chance() * left.length)]) || onRim;
      const onScreen = node.worldRotation.rotate(place);
      const passed = (1.3 + ((onScreen.x - onScreen.y) * Math.SQRT2) / node.width) / 3;
      const outward = toDegrees(Math.atan2(place.y, place.x));
      const green = () => (isProfit ? this.look.contents.around(place).green * 3 : 0);
      const throwOff = () => this.#emitParticles(place, 110, green(), outward);
      this.scheduleOnce(throwOff, Math.max(0, passed * PEEL_SECONDS));
    }
  }

  /** Shows the halo: the greener the stone, the greener and brighter. It stays dull if the stone made a loss. */
  #shine(isProfit: boolean): void {
    const { contents, node } = this.look;
    const places = Array.from({ length: HALO_PROBES }, (_, at) =>
      new Vec2(0.4 * node.width * Math.sqrt(at / HALO_PROBES), 0).rotated(at * GOLDEN_ANGLE),
    );
    const share = places.reduce((sum, place) => sum + contents.around(place).green, 0) / HALO_PROBES;
    this.halo.emit(2, GLOOM);
    const { colour } = HALOS.findLast(({ from }) => share >= from)!;
    this.halo.emit(2, { colors: [isProfit ? colour : DULL_HALO] });
  }

  /** `heading` is in degrees in the stone's space; without it particles fly in all directions. */
  #emitParticles(place: Point, area: number, green: number, heading: number | null): void {
    const countOf = (each: number, share = 1) => Math.min(10, Math.floor((area * share) / each + chance()));
    const colors = skinsOf(this.look.stone.randomSeed).flatMap(({ colours }) => [...colours.slice(2), "#e9d3a8"]);
    const reach = this.mask.brushSize;
    for (const { node } of [this.chips, this.dust, this.glints, this.bloom]) node.position = place;
    const fan = heading === null ? { spread: 360 } : { direction: heading };
    this.chips.emit(countOf(AREA_OF.chip), { colors, area: [reach, reach], ...fan });
    this.dust.emit(countOf(AREA_OF.dust));
    this.glints.emit(countOf(AREA_OF.glint, green), { area: [2 * reach, 2 * reach] });
    this.bloom.emit(countOf(AREA_OF.bloom, green));
  }
}
