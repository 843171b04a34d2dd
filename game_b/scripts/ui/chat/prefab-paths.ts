/** What the phone's pages add to their lists, spelled as the bundle has it. */
export const CHAT_DETAIL_ITEM = "chat/preafab/ChatDetailItem";
export const CHAT_OPTION_ITEM = "chat/preafab/ChatOptionItem";
export const CHAT_LIST_ITEM = "chat/preafab/ChatListItem";
