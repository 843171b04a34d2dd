import { at, box, middle, part, picture, text } from "#engine/layout";
import { mainButton, page, rays, sized, TALK, veil } from "../../../assets/pieces";
import { ChatMemoryPage } from "./chat-memory-page";

const [WIDTH, HEIGHT] = [650, 812];

export const chatMemoryPage = page("ChatMemoryPage", { parts: [part(ChatMemoryPage)] }, [
  veil(),
  box("mainLayer", at(0, 0, WIDTH, HEIGHT), [
    rays("$lightNd", { ...middle(WIDTH / 2, 210, 1150, 1150), alpha: 0.55 }),
    picture("", "chat://letter", { w: WIDTH, h: HEIGHT }),
    picture("$iconSp", "chat://keepsake", middle(WIDTH / 2, 200)),
    text(
      "$descLb",
      "",
      { ...sized(TALK, 33), lineHeight: 1.5 },
      { x: 70, y: 424, w: 510, h: 220, align: "left", verticalAlign: "top" },
    ),
    mainButton("$sureBtn", "确定", { x: 115, y: 664, w: 420, size: 46 }),
  ]),
]);
