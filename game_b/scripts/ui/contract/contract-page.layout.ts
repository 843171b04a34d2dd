import { at, box, middle, part, picture, text } from "#engine/layout";
import { mainButton, page, price, signKey, sized, sparks, TALK, veil } from "../../../assets/pieces";
import { ContractPage } from "./contract-page";

export const contractPage = page("ContractPage", { parts: [part(ContractPage)] }, [
  veil(),
  box("mainLayer", at(0, 0, 650, 812), [
    picture("sheet", "contract://sheet", {}, [
      picture("", "contract://scroll", middle(325, 4)),
      text("$nameLb", "", sized(TALK, 42), middle(325, 122, 560, 60)),
      text("", "金额:", sized(TALK, 38), middle(105, 478)),
      price("$goldLb", "", 265, 478, 46),
      picture("$nameSp", "contract://signature", { x: 330, y: 540, fill: "horizontal", hidden: true }),
      picture("$fingerprintSp", "contract://thumb", {
        ...middle(572, 594),
        fill: "vertical",
        fillStart: 1,
        hidden: true,
      }),
      picture("$pencilSp", "contract://pencil", { x: 520, y: 534, pivot: [12 / 104, 130 / 138] }),
      mainButton("$sureBtn", "签约", { x: 115, y: 672, w: 420, size: 46 }),
      signKey("$closeBtn", "close", { x: 582, y: -30 }),
      sparks("$sparksNd", { x: 572, y: 594 }),
    ]),
  ]),
]);
