import { assets, type BundleCode, firstScreen } from "#engine/assets";
import { loadLetters } from "#engine/draw";
import { loadScene, SCENE } from "#engine/layout";
import { startEngine } from "#engine/start";
import { clock } from "#engine/time";
import { DialogMgr } from "./FrameWork/dialogs/dialog-mgr";
import { GameLogic } from "./FrameWork/game-logic";
import { Core } from "./scripts/core/core";
import "./scripts/core/fill-core";
import { persistRoot } from "./scripts/core/util/scenes";

const LOAD_SCENE = "start://LoadScene";
const RETRY_MS = 3000;

/** Each folder of "assets" that has a "bundle.ts" is a bundle. */
const bundles = Object.fromEntries(
  Object.entries(import.meta.glob<Awaited<ReturnType<BundleCode>>>("./assets/*/bundle.ts")).map(([file, code]) => [
    file.split("/")[2],
    code,
  ]),
);

async function start(): Promise<void> {
  firstScreen.expect();
  assets.declare({ bundles, home: "resources" });
  const engine = startEngine({
    game: "game_b",
    container: document.getElementById("game")!,
    background: "#6fcbf2",
    column: { width: 750, height: 1334 },
  });
  await Promise.all([engine, loadLetters(), assets.load(SCENE, LOAD_SCENE)]);
  Core.dialog = DialogMgr;
  persistRoot(GameLogic);
  const offline = document.getElementById("offline")!;
  while (!(await loadScene(LOAD_SCENE))) {
    offline.hidden = false;
    await clock.sleep(RETRY_MS);
  }
  offline.remove();
}

start();
