import { afterEach, expect, test, vi } from "vitest";
import { seededRandom } from "#engine/time";
import type { VideoRequest } from "#engine/videos";
import { endVideo, tellLoaded, type VideoEnd } from "../game_a/hosts/end-video";
import type { PendingCall } from ".";
import { GAMES_ON_HOSTS } from "./games-on-hosts";

const ROUNDS = 40;
const MOVES = 30;
/** Longer than the game waits for a video to begin. */
const CALM_SECONDS = 24;
const NO_AD = { errCode: 1004 };

/** The host answers these in its own time. */
const silent = [
  ...["RewardedVideoAd", "RewardedAd"].flatMap((ad) => [`${ad}.load`, `${ad}.show`]),
  ...["callStatic", "send"],
];
const isLoad = ({ operation }: PendingCall) => operation.endsWith(".load");
/** Apps give one reply to each request, when the video is over. */
const isForApp = ({ args }: PendingCall) => args.includes("showRewardVideoAd");
const isShow = (call: PendingCall) => call.operation.endsWith(".show") || isForApp(call);

// Most of the time is needed to import the games.
vi.setConfig({ testTimeout: 120_000 });

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each(Object.entries(GAMES_ON_HOSTS))("%s: whatever the host does, the game goes on and pays", async (_, open) => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const { host, askForVideo } = await open({ silent, reuses: true });
  const { input } = await import("#engine/input");
  const { page } = await import("#engine/page");
  const { sound } = await import("#engine/sound");
  const { loop } = await import("#engine/time");
  const { videos } = await import("#engine/videos");
  loop.frameRate = 1;

  let random = seededRandom(1);
  const oneOf = <Value>(...values: Value[]) => values[Math.floor(random() * values.length)];
  let story: string[] = [];

  /** How often each request was answered. */
  let answers: number[] = [];
  let paid = 0;
  const request = videos.request.bind(videos);
  videos.request = (asked: VideoRequest) => {
    const { onEnd, payLate } = asked;
    const index = answers.push(0) - 1;
    request({
      ...asked,
      onEnd(result) {
        story.push(`(${result})`);
        answers[index]++;
        if (result === "watched") paid++;
        onEnd.call(asked, result);
      },
      payLate: payLate && (() => [paid++, story.push("(late)"), payLate.call(asked)]),
    });
  };

  /** The video that covers the page. */
  let shown: PendingCall | null = null;
  let watched = 0;
  /** Ends that were reported again after several requests. Nobody can tell them from the ends of other videos. */
  let doubtful = 0;
  const late: (() => unknown)[] = [];

  const isHeld = () => input.isDeaf || loop.paused || sound.paused;
  const find = (is: (call: PendingCall) => boolean) => oneOf(...host.pending.filter(is));
  const take = (call: PendingCall) => host.pending.splice(host.pending.indexOf(call), 1);

  function tap(): void {
    // So does the page if it has missed the end of the last touch.
    input.cancel();
    input.press({ x: 0, y: 0 });
    input.lift({ x: 0, y: 0 });
  }

  function refuse(call: PendingCall): void {
    take(call);
    call.fail(NO_AD);
    if (isForApp(call)) endVideo(host, "failed");
  }

  function reportAgain(end: VideoEnd): void {
    if (answers.length > 1) doubtful++;
    endVideo(host, end);
  }

  /** Those that are impossible now return false. */
  const moves: Record<string, () => unknown> = {
    "time passes": () => loop.step(oneOf(1, 1, 4, 16)),
    "the app is left or entered": () => page.emit(page.isHidden ? "shown" : "hidden"),
    "the player taps": () => {
      if (shown || page.isHidden) return false;
      const isHeard = !input.isDeaf;
      tap();
      if (isHeard && oneOf(true, false)) askForVideo();
    },
    "a video loads": () => {
      const load = find(isLoad);
      if (load) take(load);
      load?.succeed();
      tellLoaded(host);
      return Boolean(load);
    },
    "the host refuses": () => {
      const call = find(isShow) ?? find(isLoad);
      if (!call) return false;
      if (isForApp(call) || oneOf(true, false)) refuse(call);
      else endVideo(host, "failed");
    },
    "the host shows a video": async () => {
      const call = find(isShow);
      if (shown || !call) return false;
      take(call);
      const begins = oneOf("now", "now", "soon", "late", "never");
      story.push(`reported ${begins}`);
      if (begins === "late") late.push(() => call.succeed());
      else if (begins !== "never") call.succeed();
      if (begins === "soon") {
        await loop.step(1);
        tap();
      }
      // The video interrupts a touch.
      input.press({ x: 0, y: 0 });
      shown = call;
    },
    "the video ends": () => {
      if (!shown) return false;
      const end = oneOf("watched", "watched", "left");
      const reported = isForApp(shown) ? oneOf("now", "late", "never") : oneOf("now", "now", "late", "twice", "never");
      story.push(`${end}, reported ${reported}`);
      shown = null;
      if (reported === "never") return;
      if (end === "watched") watched++;
      if (reported === "late") late.push(() => endVideo(host, end));
      else endVideo(host, end);
      if (reported === "twice") oneOf(reportAgain, (end: VideoEnd) => late.push(() => reportAgain(end)))(end);
    },
    "a late report arrives": () => late.length > 0 && late.shift()?.(),
  };

  async function tapUntilFree(): Promise<void> {
    for (let second = 0; second < CALM_SECONDS && isHeld(); second++) {
      await loop.step(1);
      tap();
    }
    expect(isHeld(), story.join(", ")).toBe(false);
  }

  /** The host makes up for all that it has left open. */
  async function settle(): Promise<void> {
    tellLoaded(host);
    for (let call = find(isShow) ?? find(isLoad); call; call = find(isShow) ?? find(isLoad)) {
      refuse(call);
      await loop.step(0);
    }
    for (const _ of answers) endVideo(host, "left");
    await loop.step(1);
  }

  for (let round = 1; round <= ROUNDS; round++) {
    random = seededRandom(round);
    story = [`round ${round}`];
    answers = [];
    paid = watched = doubtful = 0;
    while (story.length < MOVES) {
      const name = oneOf(...Object.keys(moves));
      const place = story.push(name);
      if ((await moves[name]()) === false) story.splice(place - 1, 1);
      await loop.step(0);
    }
    story.push("then it's calm");
    if (page.isHidden) page.emit("shown");
    if (shown) watched++;
    if (shown) endVideo(host, "watched");
    shown = null;
    for (const report of late.splice(0)) report();
    await tapUntilFree();
    await settle();
    // Those that were watched too late pay for the next ones.
    for (let before = -1; before < paid; await loop.step(0)) {
      before = paid;
      askForVideo();
    }
    await tapUntilFree();
    await settle();
    story.push(`watched ${watched}, paid ${paid}`);
    expect(new Set(answers), story.join(", ")).toEqual(new Set([1]));
    expect(Math.abs(paid - watched), story.join(", ")).toBeLessThanOrEqual(doubtful);
  }
});
