import type { Samples } from "../../../trial/samples";
import { BLOW_SKILL_TYPE, Core, UI_PATH } from "../../core";

const nothing = () => {};

export default {
  [UI_PATH.BlowResultPage]: () => ({ bWin: true, levelId: 1, succCb: nothing, failCb: nothing, closeCb: nothing }),
  [UI_PATH.BlowSkillDetailPage]: () => ({
    currSkillConfig: Core.config.getBlowSkillConfig(BLOW_SKILL_TYPE.blow, 24),
    nextSkillConfig: Core.config.getBlowSkillConfig(BLOW_SKILL_TYPE.blow, 25),
    bMaxLv: false,
  }),
} satisfies Samples;
