export { SaveType } from "../../enums";

export enum ChanllengeResult {
  ChanllengeResult_None,
  ChanllengeResult_SUCCESS,
  ChanllengeResult_CodeError,
  ChanllengeResult_CodeExpired,
}

export enum RefreshType {
  RefreshType_None,
  RefreshType_Rand,
  RefreshType_Rank,
}

export enum RankType {
  RankType_None,
  RankType_LadderPoint,
  RankType_PowerPoint,
  RankType_ChallengePoint,
}

export enum LoginType {
  None,
  DouYin,
  WeChat,
}

/**
 * A number field that is absent decodes to 0. Here that means `Success`, whereas the other enums
 * declared here start with a member for none.
 */
export enum Result {
  Success,
  Fail,
  Duplicate,
  Illegal,
}

export enum AdType {
  AD_None,
  AD_AdventureGold,
}

export enum UploadType {
  UploadType_None,
  UploadType_Avatar,
}
