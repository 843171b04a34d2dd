/** The name and version of the game, and ids that are used in its code. */
export class Dao {
  static readonly gameNameZh = "Ferrimo";
  /** Prefix of all storage keys. */
  static readonly gameNameEn = "pebko";
  static readonly gameVersion = "0.0.6";
  /**
   * In test mode there is no opening story, and all buildings are open. At start-up it is turned off unless the URL
   * contains "localhost".
   */
  static bTest = true;
  /** Save records that were last used by an older version than this are deleted. */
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
