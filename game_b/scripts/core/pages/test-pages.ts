import { vi } from "vitest";
import { assets } from "#engine/assets";
import { box, type Element, FILL, PREFAB, part } from "#engine/layout";
import { type ComponentClass, Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { type VideoResult, videos } from "#engine/videos";
import { Core } from "../core";
import "../fill-core";
import { GuideMgr } from "../guide/guide-mgr";
import { MessageCenter } from "../messages/message-center";
import { startGame } from "../rules/test-game";
import { ComponentBase } from "./component-base";
import { UiMgr } from "./ui-mgr";

/** Events since the start of the scene: "ShopPage opens", and the messages that were sent. */
export const callLog: string[] = [];

/** Creates a page that logs what happens to it. */
export function pageFor(path: string, ...panel: Element[]): [string, Element] {
  const [, name] = /([^/]+)$/.exec(path)!;
  const Page = {
    [name]: class extends ComponentBase {
      override initView(): void {
        callLog.push(`${name} shows ${this.data ?? "nothing"}`);
      }
      override afterOpenPage(): void {
        callLog.push(`${name} is open`);
      }
      override afterClosePage(): void {
        callLog.push(`${name} has gone`);
      }
    },
  }[name];
  return [path, box(name, { w: 750, h: 1334, follow: FILL, parts: [part(Page as ComponentClass)] }, panel)];
}

/** Creates bundles with these pages, and a new main scene. */
export function openScene(pages: [path: string, layout: Element][]): void {
  const entriesOf = (bundle: string) =>
    pages
      .filter(([path]) => path.startsWith(`${bundle}/`))
      .map(([path, page]) => [path.slice(bundle.length + 1), page]);
  const bundles = ["publicRes", ...pages.map(([path]) => path.split("/")[0])].map((bundle) => [
    bundle,
    async () => ({ default: [PREFAB.at(Object.fromEntries(entriesOf(bundle)))] }),
  ]);
  assets.declare({ bundles: Object.fromEntries(bundles), made: null });
  const scene = new Scene();
  scene.addChild(new Node("Canvas")).setSize(750, 1334);
  scenes.run(scene);
  Core.dialog ??= { openToast() {}, showLoading() {}, hideLoading() {} };
  Core.ui.init();
  callLog.length = 0;
}

const { error } = console;

/**
 * Starts a new game in which these pages can be opened, without pictures and sounds. Toasts are recorded in `callLog`.
 */
export async function openGame(...pages: [path: string, layout: Element][]): Promise<void> {
  await startGame();
  Core.calendar.initData();
  Core.adHost = undefined;
  const silent = { playSound: async () => 0, playMusic() {}, stopEffect() {} };
  Object.assign(Core, { ui: UiMgr.Ins, mc: MessageCenter.Ins, guide: GuideMgr.Ins, audio: silent, audio2: silent });
  vi.spyOn(console, "error").mockImplementation(
    (...words) => /load (picture|bundle|skeleton)/.test(String(words[0])) || error(...words),
  );
  openScene(pages);
}

/** From now on, videos don't end by themselves. Returns the functions that end them, in the order of the requests. */
export function holdVideos(): ((result: VideoResult) => void)[] {
  const ends: ((result: VideoResult) => void)[] = [];
  const showRewardedVideo = () => {
    ends.push((result) => videos.end(result));
    return new Promise(() => {});
  };
  Core.adHost = { showRewardedVideo, reportVideo() {}, share() {} };
  return ends;
}

/** Advances time, so that assets load and promises resolve. */
export const pass = (seconds = 0.05) => loop.step(seconds);
