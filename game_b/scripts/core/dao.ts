/** The game's identity, and the ids that its code names. */
export class Dao {
  static readonly gameNameZh = "Ferrimo";
  /** Prefix of every stored key. */
  static readonly gameNameEn = "pebko";
  static readonly gameVersion = "0.0.6";
  /** Test mode: no opening story, every building open. The start turns it off unless the address says "localhost". */
  static bTest = true;
  /** A save record that was last used by an older version than this one is wiped. */
  static gameVersionOfClearUserData: string | null = null;

  static readonly color = { greed: "#AFFFB1", red: "#FF7760" } as const;

  static readonly goldId = 1;
  static readonly selfNpcId = 1001;
  static readonly fristRandomIndentItemIdArr: readonly number[] = [51004, 50007, 50011, 50013, 51022];
  static readonly pubTaskId = 10086;

  static readonly mountainGuideTaskId = 10001;
  static readonly mountainBackHouseGuideTaskId = 10002;
  static readonly shopGuideTaskId = 10003;
  static readonly stallGuideTaskId = 10005;
  static readonly quarryGuideTaskId = 10008;
  static readonly getMoneyTaskId2 = 10012;
  static readonly wishGuideTaskId = 10016;
  static readonly huntGuideTaskId = 10021;
  static readonly fishGuideTaskId = 10025;
  static readonly farmGuideTaskId = 10056;
  static readonly toPubGuideTaskId = 10076;
  static readonly pubGuideTaskId = 10077;
  static readonly jadeGuideTaskId = 10090;
  static readonly jadeSlicingTaskId = 10117;
  static readonly jadeSculptureTaskId = 10118;
  static readonly getMoneyTaskId1 = 11009;
}
