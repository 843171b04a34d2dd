/** Prefabs for the rows of the phone's lists. The folder's misspelled name is that of the bundle. */
export const CHAT_DETAIL_ITEM = "chat/preafab/ChatDetailItem";
export const CHAT_OPTION_ITEM = "chat/preafab/ChatOptionItem";
export const CHAT_LIST_ITEM = "chat/preafab/ChatListItem";
