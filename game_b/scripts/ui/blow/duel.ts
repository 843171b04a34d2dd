import { Timers } from "./timers";

/** The ends of the track: at the opponent, and at the player. */
export const TRACK = { girl: -110, player: 255 };
const LENGTH = TRACK.player - TRACK.girl;
/** Pixels a second. */
const SPEED = 100;
/** Seconds from a tap until the cockroach moves. */
export const BLOW_SECONDS = 0.3;
/** The opponent starts to inhale this many seconds before she blows. */
export const WIND_UP = 0.587;
/** This many of the opponent's blows also cancel the movement caused by the player. */
const STOPPING_BLOWS = 1;

/**
 * The values of a match, from the level and the player's skills. Pushes are in units; the whole track has `groove`
 * units.
 */
export interface DuelRules {
  seconds: number;
  groove: number;
  girl: readonly [units: number, seconds: number];
  tank: number;
  penaltySeconds: number;
  endlessSeconds: number;
  /** The strength of a blow, which is also the oxygen that it uses. */
  blow: number;
  inhale: { oxygen: number; seconds: number };
}

export interface DuelEvents {
  onGirlWindUp(): void;
  onGirlBlow(): void;
  /** Called when a blow has used oxygen, or some was restored. */
  onOxygen(change: number): void;
  /** Called when the player has blown without enough oxygen, and when the penalty ends. */
  onPenalty(isOn: boolean): void;
  /** Seconds for which oxygen is unlimited; 0 when that ends. */
  onEndless(secondsLeft: number): void;
  onEnd(isWon: boolean): void;
}

/** The logic of one match, without graphics. It is discarded at the end, together with its timers. */
export class Duel {
  isOn = true;
  x = TRACK.player;
  secondsLeft: number;
  oxygen: number;
  endlessLeft = 0;
  penaltyLeft = 0;
  /** Remaining movement in each direction, in pixels. */
  readonly #way = { left: 0, right: 0 };
  #stoppingBlows = STOPPING_BLOWS;
  readonly #timers = new Timers();

  constructor(
    readonly rules: DuelRules,
    private readonly events: DuelEvents,
  ) {
    this.secondsLeft = rules.seconds;
    this.oxygen = rules.tank;
    this.#timers.every(rules.inhale.seconds, this.#inhale);
    const [, pause] = rules.girl;
    const windUp = () => events.onGirlWindUp();
    this.#timers.every(pause, () => this.#girlBlows());
    this.#timers.after(pause - WIND_UP, () => {
      windUp();
      this.#timers.every(pause, windUp);
    });
  }

  /** From 0 at the player's end of the track to 1 at the opponent's. */
  get progress(): number {
    return 1 - Math.abs(this.x - TRACK.girl) / LENGTH;
  }

  get isMoving(): boolean {
    return this.#way.left > 0 !== this.#way.right > 0;
  }

  blow(): "blown" | "empty" | "panting" {
    const isEndless = this.endlessLeft > 0;
    if (!isEndless && this.oxygen <= 0) return "empty";
    if (!isEndless && this.penaltyLeft > 0) return "panting";
    this.#timers.after(BLOW_SECONDS, () => {
      this.#way.left += this.#pixels(this.rules.blow);
    });
    if (!isEndless) this.#exhale();
    return "blown";
  }

  breatheEndlessly(): void {
    const { endlessSeconds, tank, inhale } = this.rules;
    this.endlessLeft = endlessSeconds;
    this.#endPenalty();
    this.oxygen = tank;
    this.#timers.every(inhale.seconds, this.#inhale);
    this.#timers.every(1, this.#countEndless, endlessSeconds);
    this.events.onEndless(endlessSeconds);
  }

  step(dt: number): void {
    if (!this.isOn) return;
    this.#timers.step(dt);
    this.secondsLeft = Math.max(0, this.secondsLeft - dt);
    if (this.secondsLeft === 0) this.#end(false);
    else this.#move(dt);
    if (!this.isOn) return;
    if (this.penaltyLeft > 0 && this.penaltyLeft <= dt) this.#endPenalty();
    this.penaltyLeft = Math.max(0, this.penaltyLeft - dt);
  }

  /** The cockroach may pass the target by up to one step. Opposite movements block each other. */
  #move(dt: number): void {
    const step = SPEED * dt;
    if (this.#way.left > 0) {
      this.#way.left -= step;
      this.x -= step;
      if (this.x < TRACK.girl) {
        this.x = TRACK.girl;
        this.#end(true);
        return;
      }
    }
    if (this.#way.right > 0) {
      this.#way.right -= step;
      this.x = Math.min(TRACK.player, this.x + step);
    }
  }

  readonly #inhale = (): void => {
    const { tank, inhale } = this.rules;
    if (this.endlessLeft > 0 || this.oxygen >= tank) return;
    this.oxygen = Math.min(tank, this.oxygen + inhale.oxygen);
    this.events.onOxygen(inhale.oxygen);
  };

  readonly #countEndless = (): void => {
    this.endlessLeft--;
    this.events.onEndless(this.endlessLeft);
  };

  #exhale(): void {
    const { blow, penaltySeconds } = this.rules;
    const left = this.oxygen - blow;
    this.oxygen = Math.max(0, left);
    if (left < 0) {
      this.penaltyLeft = penaltySeconds;
      this.events.onPenalty(true);
    }
    this.events.onOxygen(-blow);
  }

  #endPenalty(): void {
    if (this.penaltyLeft <= 0) return;
    this.penaltyLeft = 0;
    this.events.onPenalty(false);
  }

  #girlBlows(): void {
    this.#way.right += this.#pixels(this.rules.girl[0]);
    if (this.#stoppingBlows-- > 0) this.#way.left = 0;
    this.events.onGirlBlow();
  }

  #pixels(units: number): number {
    return (Math.abs(units) / this.rules.groove) * LENGTH;
  }

  #end(isWon: boolean): void {
    this.isOn = false;
    this.events.onEnd(isWon);
  }
}
