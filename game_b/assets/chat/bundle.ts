/*
 * Binds the chat's layouts and the skeleton of the voice message's bars to path-like keys. Pages,
 * the items of their lists and the cards for money, goods and voice are all registered as prefabs.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { goodsCard, moneyCard, voiceCard } from "../../scripts/ui/chat/cards.layout";
import { chatDetailItem } from "../../scripts/ui/chat/chat-detail-item.layout";
import { chatDetailPage } from "../../scripts/ui/chat/chat-detail-page.layout";
import { chatListItem } from "../../scripts/ui/chat/chat-list-item.layout";
import { chatListPage } from "../../scripts/ui/chat/chat-list-page.layout";
import { chatMemoryPage } from "../../scripts/ui/chat/chat-memory-page.layout";
import { chatOptionItem } from "../../scripts/ui/chat/chat-option-item.layout";
import { voiceBars } from "./voice-bars";

/**
 * The keys are plain strings, so whoever asks for an entry must use exactly the same spelling, and
 * renaming one here means changing it there too.
 */
export default [
  SKELETON.at({ "skel/voice": voiceBars }),
  PREFAB.at({
    "page/ChatListPage": chatListPage,
    "page/ChatDetailPage": chatDetailPage,
    "page/ChatMemoryPage": chatMemoryPage,
    "preafab/ChatListItem": chatListItem,
    "preafab/ChatDetailItem": chatDetailItem,
    "preafab/ChatOptionItem": chatOptionItem,
    "card/MoneyCard": moneyCard,
    "card/GoodsCard": goodsCard,
    "card/VoiceCard": voiceCard,
  }),
];
