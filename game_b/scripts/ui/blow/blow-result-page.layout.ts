import { box, type Child, FILL, middle, part, picture } from "#engine/layout";
import { dialog, mainButton, page, rays, ribbon, sparks, travelButton } from "../../../assets/pieces";
import { BlowResultPage } from "./blow-result-page";

const [W, H] = [646, 560];

/** The layout for a won or a lost match. */
const end = (name: string, title: string, picture: Child, back: string, on: [name: string, title: string]) =>
  box(name, { w: W, h: H, follow: FILL }, [
    ribbon(title, W / 2, 0),
    picture,
    travelButton(back, "返回", { x: 36, y: 402, w: 250, h: 100, size: 40 }),
    mainButton(on[0], on[1], { x: 304, y: 392, w: 306, h: 116, size: 46 }),
  ]);

export const blowResultPage = page("BlowResultPage", { parts: [part(BlowResultPage)] }, [
  dialog("", { w: W, h: H, behind: [rays("$lightNd", middle(W / 2, 200, 1080, 1080))] }, [
    end("$succLayer", "挑战成功", picture("trophy", "blow://trophy", middle(W / 2, 216)), "$succBackBtn", [
      "$nextBtn",
      "下一关",
    ]),
    end(
      "$failLayer",
      "挑战失败",
      picture("cockroach", "blow://cockroach", { ...middle(W / 2, 216), turn: 96 }),
      "$failBackBtn",
      ["$replayBtn", "再来一次"],
    ),
    sparks("$sparksNd", { x: W / 2, y: 0 }),
  ]),
]);
