import { PREFAB, SCENE } from "#engine/layout";
import { privacyPolicy, userAgreement } from "./legal-texts";
import { splashScene } from "./splash-scene";
import { statement } from "./statement";
import { toast } from "./toast";

/** For players who have already agreed. */
const statementToRead = statement(privacyPolicy, userAgreement, "请阅读本游戏的\n以下协议与政策。");

export default [
  SCENE.at({ Splash: splashScene }),
  PREFAB.at({ "prefabs/Toast": toast, "prefabs/Statement": statementToRead }),
];
