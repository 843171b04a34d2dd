import { Blocker } from "#engine/input";
import { FILL, part } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import { page } from "../../../assets/pieces";
import { ChatListPage } from "./chat-list-page";
import { footButton, phone, SCREEN, TITLE_HEIGHT, titleBar, topBar } from "./phone.layout";

const VIEW = { y: TITLE_HEIGHT, w: SCREEN.w, h: SCREEN.h - TITLE_HEIGHT, follow: FILL };

export const chatListPage = page("ChatListPage", { parts: [part(ChatListPage), part(Blocker)] }, [
  phone([
    scrollView("$chatListSv", VIEW, autoLayout("content", { gap: 22, margins: { top: 30, bottom: 30 } })),
    titleBar("titleLb", "联系人"),
    footButton("$putDownPhoneBtn", "放下手机", "right"),
  ]),
  topBar("close", "$closeBtn"),
]);
