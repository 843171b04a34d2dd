import { assets, DATA } from "#engine/assets";
import { host } from "#engine/page";
import { clock } from "#engine/time";
import type { AUCTION_SET, BLOW_SKILL_TYPE, CONSTANT_NAME, JADE_TRAIL_TYPE } from "../enums";
import { Logger } from "../logger";
import { getWeightValue } from "../util/draws";
import { getValueArrOfEnum } from "../util/enumerations";
import { CONFIG_NAME, type ConfigName } from "./config-name";
import { HttpHelper } from "./http-helper";
import { parseCells } from "./parse-cells";
import type * as rows from "./rows";
import type { Table, TableRows } from "./tables";

/** The id of a row. It may be a text, if it comes from the name of a node or from input. */
type Id = number | string | null | undefined;

const BUNDLE = "configs";

/** Gives access to the tables. Rows are shared: don't modify them. */
export class ConfigMgr {
  static readonly Ins = new ConfigMgr();

  readonly #tables = new Map<ConfigName, unknown>();
  /** Indexes by column, created on first use, since lists look up hundreds of items at once. */
  readonly #indexes = new WeakMap<object, Map<PropertyKey, Map<unknown, unknown>>>();

  /** Loads all tables that aren't loaded yet. If it returns false it can be called again. */
  async init(): Promise<boolean> {
    const missing = getValueArrOfEnum(CONFIG_NAME).filter((name) => !this.#tables.has(name));
    const loaded = await Promise.all(missing.map((name) => this.#load(name)));
    if (!loaded.every(Boolean)) return false;
    Logger.logConfig(Object.fromEntries(this.#tables), "[remote config]");
    return true;
  }

  get<Name extends ConfigName>(name: Name): Table<Name> {
    return this.#tables.get(name) as Table<Name>;
  }

  /** Looks for a file next to the page, then in the game's bundle. Null if neither exists. */
  async loadConfig(name: ConfigName): Promise<unknown[] | null> {
    const folder = host.isBrowser ? "pebko_cs2" : "pebko_cs";
    const address = `${folder}/json/${name}.json?timestamp=${clock.wallTime}`;
    const answer = await new Promise((done) => HttpHelper.sendRequest("GET", address, done));
    if (Array.isArray(answer)) return answer;
    Logger.logConfig(`[${name}]`, "远程加载失败");
    const bundled = await assets.load(DATA, `${BUNDLE}://${name}`);
    return Array.isArray(bundled) ? bundled : null;
  }

  parseJson(table: unknown): void {
    parseCells(table);
  }

  /** Groups the lines of scripts by id. Returns null for all other tables. */
  specialProcessing(name: ConfigName, table: unknown[]): Map<number, unknown[]> | null {
    if (name === "Chat") return byId(table as rows.ChatRow[], "ChatId");
    if (name === "Dialogue") return byId(table as rows.DialogueRow[], "DialogueId");
    return null;
  }

  getChatConfig(chatId: Id): rows.ChatRow[] | null {
    return this.get("Chat").get(Number(chatId)) ?? null;
  }

  getDialogueConfig(dialogueId: Id): rows.DialogueRow[] | null {
    return this.get("Dialogue").get(Number(dialogueId)) ?? null;
  }

  getItem(itemId: Id): rows.ItemRow | undefined {
    return this.#find("Item", "ItemId", itemId);
  }

  getTaskConfig(taskId: Id): rows.TaskRow | undefined {
    return this.#find("Task", "TaskId", taskId);
  }

  getShopItem({ shopId, itemId }: { shopId?: Id; itemId?: Id }): rows.ShopRow | null {
    const row = shopId ? this.#find("Shop", "ShopId", shopId) : this.#find("Shop", "ItemId", itemId);
    return row ?? null;
  }

  /** Null for a field that the table lacks. */
  getConstantConfig<Name extends keyof typeof CONSTANT_NAME>(field: Name): rows.ConstantValues[Name] {
    const row = this.get("Constant").find((row) => row.field === field);
    return (row?.value ?? null) as rows.ConstantValues[Name];
  }

  getMerchantIndentConfig(indentId: Id): rows.IndentRow | undefined {
    return this.#find("Indent", "IndentId", indentId);
  }

  getBuildingConfig(buildingId: Id): rows.BuildRow | undefined {
    return this.#find("Build", "BuildId", buildingId);
  }

  getLanguage(id: Id): string {
    const row = this.#find("Language", "Id", id);
    if (!row) Logger.error(`Language has no row ${id}`);
    return row?.Text ?? "";
  }

  getFarmConfig(itemId: Id): rows.FarmRow | undefined {
    return this.#find("Farm", "ItemId", itemId);
  }

  getJadeConfig(idenId: Id): rows.IdentifyPoolRow | undefined {
    return this.#find("IdentifyPool", "IdenId", idenId);
  }

  /** Draws a row of the pool by weight. */
  getJadeTrailConfig(poolId: Id): rows.IdentifyRow | undefined {
    return drawn(this.#findAll("Identify", "PoolId", poolId));
  }

  /** Draws a row for this kind of mark by weight. */
  getJadeTalkConfig(type: JADE_TRAIL_TYPE): rows.IdentifyTalkRow | undefined {
    return drawn(this.#findAll("IdentifyTalk", "Type", type));
  }

  /** The ornaments that can be carved from a cut jade. */
  getJadeSculptureConfig(itemId: Id): rows.OrnamentRow[] {
    return this.#findAll("Ornament", "Index", itemId);
  }

  /** Null if the table doesn't have the field. */
  getAuctionSetConfig<Name extends keyof typeof AUCTION_SET>(field: Name): rows.AuctionSetValues[Name] {
    const row = this.get("AuctionSet").find((row) => row.Field === field);
    return (row?.Value ?? null) as rows.AuctionSetValues[Name];
  }

  getBegConfig(npcId: Id): rows.PauperRow | undefined {
    return this.#find("Pauper", "NpcId", npcId);
  }

  getNpcConfig(npcId: Id): rows.NpcRow | undefined {
    return this.#find("NPC", "NpcId", npcId);
  }

  getBlowConfig(id: Id): rows.BlowRow | undefined {
    return this.#find("Blow", "Id", id);
  }

  getBlowSkillConfigArr(type: BLOW_SKILL_TYPE): rows.BlowSkillRow[] {
    return this.#findAll("BlowSkill", "Type", type);
  }

  getBlowSkillConfig(type: BLOW_SKILL_TYPE, level: number): rows.BlowSkillRow | undefined {
    return this.getBlowSkillConfigArr(type).find(({ Level }) => Level === level);
  }

  getBlowSkillMaxLv(type: BLOW_SKILL_TYPE): number {
    return Math.max(...this.getBlowSkillConfigArr(type).map(({ Level }) => Level));
  }

  /** All lines of a voiced scene, or the one with the given order. */
  getPlot(plotId: Id): rows.ChapterRow[];
  getPlot(plotId: Id, order: number): rows.ChapterRow | undefined;
  getPlot(plotId: Id, order?: number): rows.ChapterRow[] | rows.ChapterRow | undefined {
    const lines = this.#findAll("Chapter", "Id", plotId);
    return order === undefined ? lines : lines.find(({ Order }) => Order === order);
  }

  getGame(gameId: Id): rows.GameRow | undefined {
    return this.#find("Games", "GameId", gameId);
  }

  getChatVoice(voiceId: Id): rows.VoiceRow | undefined {
    return this.#find("Voice", "VoiceId", voiceId);
  }

  getMemory(memoryId: Id): rows.MemoryRow | undefined {
    return this.#find("Memory", "MemoryId", memoryId);
  }

  async #load(name: ConfigName): Promise<boolean> {
    const table = await this.loadConfig(name);
    if (!table) return false;
    this.parseJson(table);
    this.#tables.set(name, this.specialProcessing(name, table) ?? table);
    return true;
  }

  #find<Name extends keyof TableRows>(name: Name, column: keyof TableRows[Name], id: Id): TableRows[Name] | undefined {
    const rows = this.get(name) as TableRows[Name][];
    const indexes = this.#indexes.get(rows) ?? new Map();
    this.#indexes.set(rows, indexes);
    // The list is reversed, so that the first of several rows with the same id is used.
    if (!indexes.has(column)) indexes.set(column, new Map(rows.toReversed().map((row) => [row[column], row])));
    return indexes.get(column)?.get(Number(id)) as TableRows[Name] | undefined;
  }

  #findAll<Name extends keyof TableRows>(name: Name, column: keyof TableRows[Name], id: Id): TableRows[Name][] {
    const wanted = Number(id);
    return (this.get(name) as TableRows[Name][]).filter((row) => row[column] === wanted);
  }
}

function drawn<Row extends { Weight: number }>(rows: Row[]): Row | undefined {
  return getWeightValue(
    rows.map(({ Weight }) => Weight),
    rows,
  );
}

/** Rows whose id isn't an integer are dropped. */
function byId<Row>(rows: Row[], column: keyof Row): Map<number, Row[]> {
  const ids = new Set(rows.map((row) => row[column]).filter((id) => Number.isInteger(id) && Number(id) >= 0));
  const scripts = new Map(
    [...ids]
      .map(Number)
      .sort((a, b) => a - b)
      .map((id) => [id, [] as Row[]]),
  );
  for (const row of rows) scripts.get(row[column] as number)?.push(row);
  return scripts;
}
