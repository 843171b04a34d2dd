import { tile } from "#tools/tile";
import { statement } from "../../assets/splash/statement";
import { type LegalText, UIStatement } from ".";

const [BLOCK, DIFFERENT, FIRST] = [2400, 900, 0x4e00];

/** As long as a real text, and with as many different characters. */
const longText =
  (blocks: number): LegalText =>
  (game) =>
    Array.from({ length: blocks }, (_, block) => {
      const characters = Array.from({ length: BLOCK }, (_, at) =>
        at % 180 === 179 ? "\n" : String.fromCodePoint(FIRST + ((at * 37 + block * 101) % DIFFERENT)),
      );
      return `${game} ${block + 1}\n${characters.join("")}`;
    });

/** The dialog with texts of realistic length. */
export const agreement = tile("User agreement and privacy policy", async ({ add, button }) => {
  const dialog = (await add(statement(longText(3), longText(4)))).getComponent(UIStatement)!;
  dialog.SetName("Marvoly");
  button("User agreement", () => dialog.showXy());
  button("Its middle", () => dialog.scroll.scrollTo(7000));
  button("Its end", () => dialog.scroll.scrollToEnd());
  button("Privacy policy", () => dialog.showYs());
  button("To read again", () => dialog.onClickBack());
});
