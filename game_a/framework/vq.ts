import { guard } from "#engine/events";
import { Rect, type Size } from "#engine/math";
import { page } from "#engine/page";
import { clock } from "#engine/time";
import { EventDispatcher, VqCommon } from "../sdk";
import type { LanguageManager } from "../ui/language/language-manager";
import type { UIManager } from "../ui/ui-manager";
import type { VqAudioMgr } from "./audio/audio-manager";
import type { VqConfig } from "./config";
import { ResLoader } from "./loading/res-loader";
import type { CommonSaveData } from "./saves/common-save-data";
import type { GameEntry } from "./state/game-entry";
import type { GameManager } from "./state/game-manager";
import type { TimeManager } from "./time-manager";
import type { ResManager } from "./wallet/res-manager";

/** A reward that is granted sooner than this came without a video, and isn't reported. */
const MIN_VIDEO_MS = 5000;

/**
 * The game's global services, set at start-up. It imports most of them as types only, so that all modules can import
 * it.
 */
class Services {
  readonly config = {} as VqConfig;
  readonly message = new EventDispatcher();
  readonly res = new ResLoader();

  viewportSize: Size = { width: 0, height: 0 };
  viewportRect = new Rect(0, 0, 0, 0);
  /** Seconds since the last frame, multiplied by the time scale. */
  deltaTime = 0;

  audio: VqAudioMgr | null = null;
  gui!: UIManager;
  game!: GameEntry;
  logic!: GameManager;
  timer!: TimeManager;
  language!: LanguageManager;
  settings!: CommonSaveData;
  resMgr!: ResManager;

  /** Whether test mode is on. */
  get isGM(): boolean {
    return Boolean(page.global("__GM")) || VqCommon.platform.isGM;
  }

  get dataSdk() {
    return VqCommon.platform.dataSdk;
  }

  get sdk() {
    return VqCommon.platform.sdk;
  }

  get platform() {
    return VqCommon.platform.platform;
  }

  get recorder() {
    return this.platform.recorder;
  }

  /** Plays a rewarded video, and returns whether the reward was granted. */
  async watchAD(adTag = "", state = ""): Promise<boolean> {
    const start = clock.now;
    const granted = await this.platform.ads.showRewardvideoAdAsync();
    if (granted && clock.now - start > MIN_VIDEO_MS)
      this.dataSdk.reportEvent("ad_watch_finish", { ad_tag: adTag, state });
    return granted;
  }

  vibrate(long = false): void {
    if (this.settings.isVibrate) guard(() => this.platform.Vibrate(long));
  }

  /** In scaled seconds: the delay is paused together with the game. */
  delay(seconds: number, callback?: () => unknown): Promise<void> {
    return new Promise((done) =>
      this.timer.scheduleOnce(() => {
        // Resolved first, so that awaiting code also continues if the callback throws. It runs after the callback
        // anyway.
        done();
        return callback?.();
      }, seconds),
    );
  }

  nextFrame(callback?: () => unknown): Promise<void> {
    return this.delay(0, callback);
  }
}

export const Vq = new Services();
