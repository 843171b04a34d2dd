import { box, type Child, type Element, FILL, mask, middle, part, picture, shape, text, use } from "#engine/layout";
import { mainButton, PAGE, SIGN, signKey, sized } from "../../../assets/pieces";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { outdoors } from "../prefabs/street/night.layout";

/** Size of the phone's display on the shortest screen. */
export const SCREEN = { w: 682, h: 1140 };
export const TITLE_HEIGHT = 94;

const BODY = { w: SCREEN.w + 44, h: SCREEN.h + 44 };
const place = { x: 12, y: 116, ...BODY, follow: FILL };

/** The phone in the player's hand. The current app is in "$appNd", the background in "$groundNd". */
export const phone = (app: readonly Child[]): Element[] => [
  box("$groundNd", { ...middle(PAGE.w / 2, PAGE.h / 2, PAGE.w, PAGE.h), follow: FILL }, outdoors),
  box("$phoneNd", { ...PAGE, follow: FILL }, [
    // Loads the atlas with all portraits before the phone appears.
    picture("", "publicRes://img/profile/2001", { hidden: true }),
    box("$bodyNd", place, [
      shape("", { x: BODY.w - 6, y: 190, w: 14, h: 96, fill: "#3b2136", radius: 7, follow: { x: 1 } }),
      shape("", { x: BODY.w - 6, y: 306, w: 14, h: 60, fill: "#3b2136", radius: 7, follow: { x: 1 } }),
      picture("", "chat://body", { ...BODY, follow: FILL }),
    ]),
    mask("screen", { x: 34, y: 138, ...SCREEN, follow: FILL }, [
      box("$appNd", { ...SCREEN, follow: FILL }, [picture("", "chat://screen", { ...SCREEN, follow: FILL }), app]),
    ]),
    box("", place, [
      picture("", "chat://rim", { ...BODY, follow: FILL }),
      shape("", { ...middle(BODY.w / 2, 12), w: 96, h: 8, fill: "#3b2136", radius: 4 }),
    ]),
  ]),
];

/** The green title bar of an app. */
export const titleBar = (name: string, title: string) =>
  picture("", "chat://title", { w: SCREEN.w, h: TITLE_HEIGHT }, [
    text(name, title, sized(SIGN, 42), middle(SCREEN.w / 2, 48, 560, 70)),
  ]);

/** The back button and the gold counter, above the phone. Toasts appear between them, so that they don't hide the chat. */
export const topBar = (way: "back" | "close", name: string) =>
  box("$topNd", { w: PAGE.w, h: 116, follow: { y: 0 } }, [
    signKey(name, way, { x: 22, y: 20 }),
    box("toasts", { ...middle(320, 61, 410, 112), parts: [part(ToastPlace)] }),
    use(menuGold, { name: "$MenuGold", x: 530, y: 34 }),
  ]);

/** A button at the bottom of the display. That of the next page is on the other side, so that nobody taps both. */
export const footButton = (name: string, title: string, side: "left" | "right") => {
  const place = { x: 0, y: SCREEN.h - 168, w: SCREEN.w, h: 168, follow: { y: 1 } };
  return box("", { ...place, hidden: true }, [
    picture("", "chat://tray", { w: SCREEN.w, h: 168 }),
    mainButton(name, title, { x: side === "left" ? 32 : 350, y: 34, w: 300 }),
  ]);
};
