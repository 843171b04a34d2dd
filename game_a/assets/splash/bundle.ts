import { PREFAB, SCENE } from "#engine/layout";
import { privacyPolicy, userAgreement } from "./legal-texts";
import { splashScene } from "./splash-scene";
import { statement } from "./statement";
import { toast } from "./toast";

export default [
  SCENE.at({ Splash: splashScene }),
  PREFAB.at({ "prefabs/Toast": toast, "prefabs/Statement": statement(privacyPolicy, userAgreement) }),
];
