import { Blocker } from "#engine/input";
import { at, box, FILL, part, picture, shape } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import { page, ui } from "../../../assets/pieces";
import { ChatDetailPage } from "./chat-detail-page";
import { footButton, phone, SCREEN, TITLE_HEIGHT, titleBar, topBar } from "./phone.layout";
import { portrait } from "./portrait.layout";
import { TypingDots } from "./typing-dots";

const VIEW = { y: TITLE_HEIGHT, w: SCREEN.w, h: SCREEN.h - TITLE_HEIGHT, follow: FILL };

/** Shown while the contact is typing. Stays below all lines. */
const typing = box("$typingNd", { w: SCREEN.w, h: 108, z: 1, hidden: true }, [
  portrait("$typingSp", 60, 49),
  ui("bubble", { x: 124, y: 14, w: 116, h: 70 }, [
    picture("", "chat://tail", { x: -29, y: 20 }),
    box(
      "",
      { ...at(0, 0), x: 58, y: 35, from: "corner", parts: [part(TypingDots)] },
      [-24, 0, 24].map((x) => shape("", { ...at(x, 0, 14, 14), fill: "#8d7484", radius: 7 })),
    ),
  ]),
]);

export const chatDetailPage = page("ChatDetailPage", { parts: [part(ChatDetailPage), part(Blocker)] }, [
  phone([
    scrollView("$chatDetailSv", VIEW, autoLayout("content", { gap: 18, margins: { top: 24, bottom: 24 } }, [typing])),
    titleBar("$titleLb", ""),
    footButton("$finishChatBtn", "结束对话", "left"),
    box("$optionsNd", { y: SCREEN.h, follow: { y: 1 } }),
  ]),
  topBar("back", "$backBtn"),
]);
