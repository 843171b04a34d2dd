import { GlobalData } from "../global";

export const SKINS_ON_A_PAGE = 9;
/** Ids of special skins follow those of the ordinary ones, which fill the first page. */
export const FIRST_SPECIAL_SKIN = SKINS_ON_A_PAGE;

export const skinPicture = (id: number) => `texturl/store/skin/${id}.png`;

const flagsOf = (id: number) => GlobalData.data.skindata[Math.floor(id / SKINS_ON_A_PAGE)];

export const isOwned = (id: number) => flagsOf(id)[id % SKINS_ON_A_PAGE] !== 0;

const locked = () => Array.from({ length: GlobalData.Maxskinnum }, (_, id) => id).filter((id) => !isOwned(id));

export const lockedOrdinarySkins = () => locked().filter((id) => id < FIRST_SPECIAL_SKIN);
export const lockedSpecialSkins = () => locked().filter((id) => id >= FIRST_SPECIAL_SKIN);

/** Also selects the new skin. */
export function unlockSkin(id: number): void {
  flagsOf(id)[id % SKINS_ON_A_PAGE] = 1;
  GlobalData.data.usingskin = id;
  GlobalData.savedata();
}
