import { Timers } from "./timers";

/** Where the cockroach turns round: at the girl's end of the track, and at the player's. */
export const TRACK = { girl: -110, player: 255 };
const LENGTH = TRACK.player - TRACK.girl;
/** Pixels a second. */
const SPEED = 100;
/** From the tap until the cockroach feels it. */
export const BLOW_SECONDS = 0.3;
/** So long before her blow the girl begins to draw breath. */
export const WIND_UP = 0.587;
/** So many of the girl's blows also stop what the player has set in motion. */
const STOPPING_BLOWS = 1;

/** What a level and the player's skills make of a match. Pushes are told in units, of which the track has `groove`. */
export interface DuelRules {
  seconds: number;
  groove: number;
  girl: readonly [units: number, seconds: number];
  tank: number;
  penaltySeconds: number;
  endlessSeconds: number;
  /** Of one blow: its push, and the oxygen that it takes. */
  blow: number;
  inhale: { oxygen: number; seconds: number };
}

export interface DuelEvents {
  onGirlWindUp(): void;
  onGirlBlow(): void;
  /** A blow took it, or a breath brought it. */
  onOxygen(change: number): void;
  /** More was blown than there was. */
  onPenalty(isOn: boolean): void;
  /** Seconds of endless breath; 0 is its end. */
  onEndless(secondsLeft: number): void;
  onEnd(isWon: boolean): void;
}

/** One match. It knows nothing of pictures, and is thrown away at its end with all its timers. */
export class Duel {
  isOn = true;
  x = TRACK.player;
  secondsLeft: number;
  oxygen: number;
  endlessLeft = 0;
  penaltyLeft = 0;
  /** Pixels still to go. */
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

  /** 0 at the player's end of the track, 1 at the girl's. */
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

  /** A push goes up to one step too far; two that meet hold each other up. */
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
