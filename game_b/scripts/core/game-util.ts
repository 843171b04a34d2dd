// The rules of the game, which pages use as "GameUtil".
export { initTE, reportAnalytics, share, watchAd } from "./ads";
export {
  getBuildingEarning,
  getSecretaryEarningCoef,
  isShowBuildEarningItem,
  isUnlockSecretary,
  refreshBuildEarningTime,
} from "./rules/buildings/earnings";
export { isShowBuildHint } from "./rules/buildings/hint";
export { type BuildingHint, nextBuilding } from "./rules/buildings/next-building";
export { changeRefugeSign, isShowRefuge, openClearCarsGame } from "./rules/buildings/refuge";
export { getUnlockBuildIdArr, isUnlockBuild, unlockBuildNeedTaskNum } from "./rules/buildings/unlocking";
export * from "./rules/draws";
export { getSeedItemConfig, holdsType, isForSale } from "./rules/items";
export { isLacking } from "./rules/orders/lacking";
export {
  addRandomIndent,
  getRandomIndent,
  isExistRandomIndent,
  isRandomIndentDue,
  isUnlockRandomIndent,
  refreshRandomIndentCD,
  secondsToRandomIndent,
  unlockRandomIndent,
} from "./rules/orders/random-order";
export {
  addMerchantIndent,
  getUnfinishedMerchantIndent,
  isExistUnfinishedMerchantIndent,
} from "./rules/orders/story-order";
export { payOwedRewards, payReward } from "./rules/rewards/owed";
export { showReward } from "./rules/rewards/show-reward";
export {
  createChatData,
  createChatOrDialogue,
  createDialogueData,
  initDialogueData,
  unlockChatOrDialogue,
} from "./rules/story/next-script";
export { isOnBuilding } from "./rules/story/on-building";
export { isExistCanSubmitChatTask, isExistPhoneRedDot } from "./rules/story/phone";
export { isShowPlot, showDialogue, showPlotDialogue } from "./rules/story/show-dialogue";
export {
  buildingOfDialogue,
  getUnfinishedChat,
  isExistUnfinishedChat,
  isExistUnfinishedDialogue,
  isFinishDialogue,
  latestStoryId,
  waitingDialogue,
} from "./rules/story/story-records";
export { currentSky } from "./rules/story/weather";
export { finishFarmGuide, isFarmGuideStep } from "./rules/tasks/farm-guide";
export {
  getTaskItemProgressArr,
  isEnoughAllTaskItem,
  isExistUnfinishedTaskItem,
  isFreeForTask,
  isTaskEnoughMoney,
  type TaskItemProgress,
} from "./rules/tasks/progress";
export { submitTask, unlockTask } from "./rules/tasks/task-flow";
export {
  addTaskItemAdNum,
  createTaskData,
  getUnfinishedTask,
  isExistUnfinishedTask,
  isFinishedPlayingMethod,
  isFinishTask,
  isSomeGame,
  isUnlockTask,
} from "./rules/tasks/task-records";
export { addTaskItem, isFinishClickBuildTask, isFinishGoSomeBuildTask, isTaskItem } from "./rules/tasks/triggers";
export { finishGuide, unlockGuide } from "./rules/tasks/tutorial-stages";
export { getTries, refillTries } from "./rules/tries";
export { celebrate } from "./rules/widgets/celebrate";
export { cloudMoveAct } from "./rules/widgets/clouds";
export {
  addBuildEarningItem,
  addOrderUi,
  renewOrderUi,
  showBuildHintUi,
  showBuyHintUi,
  showFingerClick,
} from "./rules/widgets/hints";
export { loadBagItemSpFr, loadNpcProfileSpFr } from "./rules/widgets/icons";
export { showItem } from "./rules/widgets/item-cell";
export { addMenu, initSecretaryItem, showMoreGold } from "./rules/widgets/menu";
export { addTaskBtnUi, addTaskFinishUi, removeTaskFinishUi, taskFinishUiArr } from "./rules/widgets/task-bars";
