import { clamp } from "../math";
import type { Motion } from "./motion";
import { Track, wordAt } from "./track";

export type Pose = Record<string, number>;

/** How the values of a motion are converted to a pose. */
export interface Manner {
  /** The pose without a motion. */
  rest: Pose;
  /** The words without a motion. */
  words: Record<string, string>;
  /** The delays of some channels, in seconds. */
  late?: Record<string, number>;
  /** By default, the value of the motion replaces that of the resting pose. */
  combine?(channel: string, rest: number, value: number): number;
}

/** An event of a motion, or its end ("complete"). */
export interface Happening {
  kind: "event" | "complete";
  name: string;
  text: string;
}

interface Course {
  motion: Motion;
  curves: [channel: string, track: Track][];
}

const courses = new WeakMap<Motion, Course>();

function courseOf(motion: Motion): Course {
  const known = courses.get(motion);
  if (known) return known;
  const curves = Object.entries(motion.curves);
  const course = {
    motion,
    curves: curves.map(([channel, keys]): [string, Track] => [channel, new Track(keys, motion.loop)]),
  };
  courses.set(motion, course);
  return course;
}

/** Calculates the pose for the current motion. */
export class Player {
  readonly pose: Pose;
  readonly words: Record<string, string>;

  #course: Course | null = null;
  #loops = false;
  #time = 0;
  #before: Pose;
  #fadeSeconds = 0;
  #faded = 1;

  constructor(private readonly manner: Manner) {
    this.pose = { ...manner.rest };
    this.words = { ...manner.words };
    this.#before = { ...manner.rest };
  }

  /** Starts a motion and replaces the current one. The pose changes gradually. */
  play(motion: Motion | null, loops: boolean, fadeSeconds: number): void {
    this.#course = motion && courseOf(motion);
    this.#loops = loops;
    this.#time = 0;
    this.#fade(fadeSeconds);
    this.#show();
    this.#blend(0);
  }

  /** Returns the events in this time, sorted by time. */
  advance(seconds: number): Happening[] {
    const from = this.#time;
    this.#time += seconds;
    const happenings = this.#happenings(from, this.#time);
    const motion = this.#course?.motion;
    const isPatched = motion && this.#loops && !motion.loop;
    if (isPatched && Math.floor(from / motion.length) < Math.floor(this.#time / motion.length))
      this.#fade(Math.min(0.16, motion.length / 4));
    this.#show();
    this.#blend(seconds);
    return happenings;
  }

  #fade(seconds: number): void {
    this.#before = { ...this.pose };
    this.#fadeSeconds = seconds;
    this.#faded = seconds > 0 ? 0 : 1;
  }

  #show(): void {
    const { pose, words, manner } = this;
    const { rest, late, combine } = manner;
    Object.assign(pose, rest);
    for (const channel in words) words[channel] = manner.words[channel] ?? "";
    const course = this.#course;
    if (!course) return;
    for (const [channel, track] of course.curves) {
      const value = track.at(this.#hundredths(late?.[channel] ?? 0));
      pose[channel] = combine ? combine(channel, rest[channel], value) : value;
    }
    const { words: spoken } = course.motion;
    if (!spoken) return;
    const now = this.#hundredths(0);
    for (const channel in spoken) words[channel] = wordAt(spoken[channel], this.#loops ? now % 100 : now);
  }

  /** The position in the motion in percent, minus the delay of a channel. */
  #hundredths(late: number): number {
    const { length, loop } = this.#course!.motion;
    if (length === 0) return 100;
    if (!this.#loops) return (clamp(this.#time - late, 0, length) / length) * 100;
    // If the end doesn't fit to the start, a delayed channel restarts with each round.
    const time = loop ? this.#time : this.#time % length;
    return (Math.max(0, time - late) / length) * 100;
  }

  #blend(seconds: number): void {
    if (this.#faded === 1) return;
    const { pose } = this;
    this.#faded = Math.min(1, this.#faded + seconds / this.#fadeSeconds);
    const share = this.#faded * this.#faded * (3 - 2 * this.#faded);
    for (const channel in pose) pose[channel] = this.#before[channel] + (pose[channel] - this.#before[channel]) * share;
  }

  #happenings(from: number, to: number): Happening[] {
    const motion = this.#course?.motion;
    if (!motion || to === from) return [];
    const { length, events = [] } = motion;
    const rounds = this.#loops && length > 0 ? [Math.floor(from / length), Math.floor(to / length)] : [0, 0];
    const list: (Happening & { at: number })[] = [];
    for (let round = rounds[0]; round <= rounds[1]; round++) {
      const [start, end] = [round * length, (round + 1) * length];
      for (const [time, name, text = ""] of events) {
        const at = start + (time / 100) * length;
        // An event at 100 % belongs to this round, even if the step ends exactly there.
        const isDue = at === end ? from < end && to >= end : from <= at && at < to;
        if (isDue) list.push({ at, kind: "event", name, text });
      }
      const isOver = length === 0 ? from === 0 : from < end && to >= end;
      if (isOver) list.push({ at: end, kind: "complete", name: "", text: "" });
    }
    return list.sort((a, b) => a.at - b.at);
  }
}
