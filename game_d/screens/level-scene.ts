import { box, part } from "#engine/layout";
import { finishPanel, verdict } from "./finish";
import { GameUI } from "./game-ui";
import { gameBox } from "./gamebox";
import { newSkinPopUp } from "./getview";
import { luckBoxPopUp } from "./luckbox";
import { trophy } from "./made-tool";
import { hud } from "./main";
import { homeMenu } from "./menu";
import { missionsPage } from "./mission";
import { goldCounter } from "./mygold";
import { nativeAds } from "./native-ads";
import { rewardPopUp } from "./onemore";
import { onlinePopUp } from "./online";
import { STAGE } from "./pieces";
import { trialPopUp } from "./shiyong";
import { signInPage } from "./sign";
import { specialSkinPopUp } from "./spskin";
import { storePage } from "./store";
import { Switchboard } from "./switchboard";
import { toast } from "./toast";
import { wheelPopUp } from "./zhuanpan";

/** The scene that contains all screens as panels. It stays open for the rest of the session. */
export const levelScene = () =>
  box("TestScene", { ...STAGE, parts: [part(Switchboard), part(GameUI)] }, [
    box("_touchevent", STAGE),
    hud(),
    homeMenu(),
    gameBox(),
    finishPanel(),
    signInPage(),
    missionsPage(),
    storePage(),
    wheelPopUp(),
    rewardPopUp(),
    onlinePopUp(),
    luckBoxPopUp(),
    newSkinPopUp(),
    trialPopUp(),
    specialSkinPopUp(),
    verdict(),
    trophy(),
    goldCounter(),
    nativeAds(),
    toast(),
  ]);
