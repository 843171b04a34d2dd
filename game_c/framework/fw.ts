import { page } from "#engine/page";
import { D3Cache, type D3Conf } from "./d3-cache";
import { GuideOverlay } from "./guide/guide-overlay";
import type { BasePlatform } from "./platform/base-platform";
import type { PlatformConf } from "./platform/conf";
import { PlatformFactory } from "./platform/platform-factory";
import { Sound, type SoundConf } from "./sound";
import type { Functions } from "./store/vm-module";
import { type StateConf, VmStore } from "./store/vm-store";

/** The type of the state. The game declares its own properties here. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RootState {}

const vm = VmStore.I;

/** The framework's interface for the game. */
class Framework {
  static readonly I = new Framework();

  readonly vm = vm;
  readonly guide = GuideOverlay.I;
  readonly sound = Sound.I;

  readonly onState = vm.onState.bind(vm);
  readonly onceState = vm.onceState.bind(vm);
  readonly offState = vm.offState.bind(vm);
  readonly hasState = vm.hasState.bind(vm);
  readonly getState = vm.getState.bind(vm);

  readonly hasListener = vm.hasListener.bind(vm);
  readonly on = vm.on.bind(vm);
  readonly once = vm.once.bind(vm);
  readonly off = vm.off.bind(vm);
  readonly offAll = vm.offAll.bind(vm);
  readonly offAllCaller = vm.offAllCaller.bind(vm);
  readonly emit = vm.emit.bind(vm);

  get state(): RootState {
    return vm.state as unknown as RootState;
  }

  get getter(): Functions {
    return vm.getter;
  }

  get setter(): Functions {
    return vm.setter;
  }

  get d3(): D3Cache {
    return D3Cache.I;
  }

  /** Available after `init`. */
  get platform(): BasePlatform {
    return PlatformFactory.I.platform;
  }

  /** The store and the platform come first, since sound needs both. */
  init(platform: PlatformConf, state: StateConf, sounds: SoundConf, d3?: D3Conf): void {
    vm.init(state);
    PlatformFactory.I.init(platform.name, platform.conf);
    this.sound.init(sounds);
    if (d3) this.d3.init(d3);
  }
}

export const Fw = Framework.I;
page.setGlobal("Fw", Fw);
