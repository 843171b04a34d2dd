/*
 * Builds one row of the daily mission list and fills it from a mission's target, count and state.
 * The row decides what to show but pays nothing: its buttons only emit an event with the key, and
 * the missions page handles the claim. Rows are refilled through init(), so everything that
 * depends on the mission has to be set there.
 */
import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageImage, type StageLabel } from "#engine/stage";
import { GlobalData, type Mission, type MissionKey, MissionState } from "../global";
import { Bar, bar, coin, film, onTap, row, tile, words } from "./pieces";

export const MISSION_GOLD = 1000;

export interface MissionEntry {
  key: MissionKey;
  value: Mission;
}

/**
 * The Record type makes the compiler demand a text for each mission key.
 */
const TASKS: Record<MissionKey, (target: number) => string> = {
  sign: () => "每日签到",
  vedio: (target) => `观看${target}次视频`,
  skip: (target) => `跳过${target}个关卡`,
  zhuanpan: (target) => `转${target}次转盘`,
  box: (target) => `开${target}个幸运宝箱`,
};

/** A row of the mission list. Its node emits "claim" with the mission's key. */
export class missionItem extends Script {
  /**
   * Replaced by init(); the buttons read it at the moment of the tap.
   */
  #key: MissionKey = "sign";

  override onBuilt(): void {
    // Both buttons send the same event. The receiver tells a free claim from a video claim by the
    // mission's state.
    for (const name of ["get", "vedioget"])
      onTap(this.owner.at(`bg/${name}`), () => this.owner.event("claim", this.#key));
  }

  init({ key, value: [target, count, state] }: MissionEntry): void {
    this.#key = key;
    const bg = this.owner.at<StageImage>("bg");
    // The count keeps rising after completion. With a target of 3 and a count of 5, the row shows
    // 3/3 and a full bar instead of overflowing.
    const done = Math.min(count, target);
    const isFree = state === MissionState.complete;
    // The second claim is offered only after the first, and only while checkvideotime() allows it.
    const isByVideo = state === MissionState.claimedOnce && GlobalData.checkvideotime();
    bg.skin = `texturl/mission/row${isFree || isByVideo ? "-ready" : ""}.png`;
    bg.at<StageImage>("mission").skin = `texturl/mission/${key}.png`;
    bg.at<StageLabel>("task").text = TASKS[key](target);
    bg.at<StageLabel>("barbg/progress").text = `(${done}/${target})`;
    bg.at("barbg").getScript(Bar)!.share = done / target;
    bg.at("get").visible = isFree;
    bg.at("vedioget").visible = isByVideo;
    // Exactly one of the three is visible, because the two claim states exclude each other.
    bg.at("got").visible = !isFree && !isByVideo;
    bg.at<StageLabel>("got/words").text = state === MissionState.running ? "未完成" : "已领取";
  }
}

const [WIDTH, HEIGHT] = [634, 188];
/**
 * Shared by both buttons and the grey plate, which take turns in the same spot.
 */
const BUTTON = middle(528, 122, 172, 84);

export const missionRow = () =>
  box("row", { w: WIDTH, h: HEIGHT, parts: [part(missionItem)] }, [
    picture("bg", "texturl/mission/row.png", { w: WIDTH, h: HEIGHT }, [
      picture("mission", null, middle(78, 94, 108, 108)),
      words("task", "", "plain", 36, { x: 150, y: 58, pivot: [0, 0.5] }),
      bar("barbg", { x: 156, y: 104, w: 256 }, [words("progress", "", "deep", 28, { x: 128, y: 19 })]),
      row(528, 46, [coin(40), words("gold", String(MISSION_GOLD), "ink", 36)], 8),
      tile("get", "pill", "gold", { ...BUTTON, breath: 0.001 }, [words("words", "领取", "gold", 40, { x: 86, y: 38 })]),
      tile("vedioget", "pill", "mint", BUTTON, [row(86, 38, [film(44), words("words", "领取", "mint", 36)], 10)]),
      picture("got", "ui/pill-off.png", BUTTON, [words("words", "", "off", 36, { x: 86, y: 38 })]),
    ]),
  ]);
