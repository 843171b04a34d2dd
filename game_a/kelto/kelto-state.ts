import { AutoConfigSetter, GameStateBase, StateBinder } from "../framework";
import { BindClickEvent } from "../ui";
import { playAudio } from "./audio";
import { KeltoDebugDraw } from "./debug";
import { JadeConfig } from "./jade";
import { STONE_PROGRAM } from "./look/stone-shader";
import { KeltoData, refreshStonesForBuy, repairRecord } from "./record";
import { HomeView } from "./screens/home-view";
import { SeConfig } from "./stone";
import { removeTexesExcept } from "./store";
import { AudioConfig, CustomerConfig, RentConfig, StoneConfig } from "./tables";
// The pages register themselves for their components.
import "./screens/buy-view";
import "./screens/intro-page";
import "./screens/sell-view";
import "./workshop";

AutoConfigSetter.declare("kelto", [AudioConfig, CustomerConfig, JadeConfig, RentConfig, SeConfig, StoneConfig]);

/** The jade shop: the game's main state. */
@StateBinder("kelto")
export class KeltoState extends GameStateBase<KeltoData> {
  readonly bundle = "kelto";
  override uiPackages = ["Kelto"];

  protected override _sceneName = "Game";
  protected override AudioNamespace = AudioConfig;
  protected override _dataCls = KeltoData;

  _setDebugEnable(isOn: boolean): void {
    KeltoDebugDraw.enabled = isOn;
  }

  protected override async _loadBundle(): Promise<void> {
    STONE_PROGRAM.prepare();
    await super._loadBundle();
    this._setDebugEnable(false);
  }

  protected override async _initGameData(): Promise<void> {
    await super._initGameData();
    const record = KeltoData.inst;
    repairRecord(
      record,
      JadeConfig.dataList.map(({ type }) => type),
    );
    removeTexesExcept([...record.buy, ...record.stock].map(({ mask }) => mask));
  }

  protected _doEnterState(): void {
    if (KeltoData.inst.buy.length === 0) refreshStonesForBuy();
    playAudio("BGM");
    HomeView.show();
    BindClickEvent(() => playAudio("UI"));
  }

  protected _doDestroy(): void {}
}
