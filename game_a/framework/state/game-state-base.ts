import type { Scene } from "#engine/node";
import { clock } from "#engine/time";
import { closeAllWindowInsts } from "../../ui/window-base";
import { deepCopy } from "../../util/records";
import { type AudioRow, VqAudioMgr } from "../audio/audio-manager";
import { LoadingGroup } from "../loading/loading-group";
import { LoadingManager } from "../loading/loading-manager";
import { DATAHelper } from "../saves/game-data";
import type { RecordClass, SaveDataBase } from "../saves/save-data";
import { AutoConfigSetter } from "../tables/auto-config-setter";
import { ConfigManager } from "../tables/config-manager";
import type { ConfigTable } from "../tables/config-table";
import { Vq } from "../vq";

const RETRY_MS = 3000;

/** A state of the game, from entering to leaving it. The assets that it declares are loaded before `_doEnterState`. */
export abstract class GameStateBase<Data extends SaveDataBase = SaveDataBase> {
  abstract readonly bundle: string;
  /** Names of UI packages in its bundle. */
  uiPackages: string[] | null = null;
  /** Keeps its UI packages loaded when the state is left. */
  keepBundle = false;
  scene: Scene | null = null;

  protected _sceneName: string | null = null;
  protected AudioNamespace: ConfigTable<AudioRow> | null = null;
  protected _dataCls: RecordClass<Data> | null = null;
  /** A stored record of another version is replaced by a new one. */
  protected _dataVersion = "1";
  protected _data: Data | null = null;
  /** The contents of a record that was replaced because of its version. */
  protected _oldData: Partial<Data> | null = null;
  protected _isNewData?: boolean;
  protected _isCrossDay?: boolean;

  #isDestroyed = false;
  #isReady = false;

  constructor(readonly stateName: string) {}

  get updatable(): boolean {
    return this.#isReady && !this.#isDestroyed;
  }

  async onEnterState(...args: unknown[]): Promise<void> {
    await this._onPreEnter(...args);
    await this.loadData();
    await this._loadBundle();
    await this._loadConfigs();
    await this._initGameData();
    await this._loadUIPackage();
    await this._doPreload();
    await this._loadScene();
    await this._addAudio();
    await this._doEnterState(...args);
    this.#isReady = true;
  }

  destroy(): void {
    this.#isDestroyed = true;
    this._doDestroy();
    VqAudioMgr.Destroy();
    this._data = null;
    closeAllWindowInsts();
  }

  update(_dt: number, _unscaledDt: number): void {}

  lateUpdate(_dt: number, _unscaledDt: number): void {}

  protected abstract _doEnterState(...args: unknown[]): unknown;

  protected abstract _doDestroy(): void;

  protected async _onPreEnter(..._args: unknown[]): Promise<void> {}

  protected async loadData(): Promise<void> {
    if (!this._dataCls) return;
    const stored = await DATAHelper.getData(this.stateName, this._dataCls, Vq.sdk.canUseCloudStorage);
    console.warn(`数据Key: ${this.stateName} - 数据版本: ${stored.version} - 当前数据版本: ${this._dataVersion}`);
    this._isNewData = String(stored.version) !== this._dataVersion;
    this._isCrossDay = this._isNewData || DATAHelper.isCrossDay;
    this._data = stored;
    if (this._isNewData) {
      this._oldData = deepCopy(stored);
      this._data = Object.assign(DATAHelper.renew(stored, this._dataCls), { version: this._dataVersion, save: true });
    }
    DATAHelper.registData(this._data);
  }

  /** Without its bundle a state can't start, so this is repeated until the network is back. */
  protected async _loadBundle(): Promise<void> {
    while (!(await Vq.res.loadBundleAsync(this.bundle))) await clock.sleep(RETRY_MS);
  }

  protected async _loadConfigs(bundle = this.bundle): Promise<void> {
    console.log(`load configs${bundle}`);
    AutoConfigSetter.SetConfig(bundle);
    await ConfigManager.StartLoad(undefined, bundle);
  }

  protected async _initGameData(): Promise<void> {
    console.log(`_initGameData ==> ${this._isNewData} - ${this._isCrossDay}`);
  }

  protected async _loadUIPackage(): Promise<void> {
    await LoadingManager.instance.loadUIPackage(this.uiPackages?.map((name) => `${this.bundle}@${name}`));
  }

  protected async _doPreload(): Promise<void> {
    const group = new LoadingGroup();
    this._getPreloads(group);
    const start = clock.now;
    console.log(` 预加载 ${group.datas.length} 项 `);
    await new Promise<void>((done) => LoadingManager.instance.startLoad(group, done));
    console.log(` 预加载耗时: ${Math.round(clock.now - start)}ms`);
  }

  protected _getPreloads(_group: LoadingGroup): void {}

  protected async _loadScene(): Promise<void> {
    const { _sceneName: name, bundle } = this;
    if (!name || !bundle) return;
    this.scene = await new Promise((done) => LoadingManager.instance.loadScene(name, bundle, done));
    await Vq.nextFrame();
  }

  protected async _addAudio(): Promise<void> {
    VqAudioMgr.Create(this.bundle, this.AudioNamespace);
  }
}
