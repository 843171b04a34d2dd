import { expect, type Game, playThrough } from "#tests/play";

const openShare = async (game: Game) => Number.parseInt((await game.find("bench/rate"))?.text ?? "", 10);

const middleOfPage = ({ page }: Game) => page.evaluate(() => ({ x: innerWidth / 2, y: innerHeight / 2 }));

playThrough("game_a/kelto/lab/scrape.tile.ts", "scrapes a stone until its skin comes off", async (game) => {
  await game.step(0.1);
  await game.shot("closed");
  // From side to side, with strokes that overlap a little for the widest brush.
  let strokes = 0;
  const middle = await middleOfPage(game);
  for (let y = middle.y - 135; y < middle.y + 170 && (await openShare(game)) < 92; y += 23) {
    const [left, right] = [-160, 160].map((aside) => ({ x: middle.x + aside, y }));
    const halfWay = ++strokes === 8;
    if (halfWay) {
      await game.drag([right, { x: 170, y }], 0.15, { lift: false });
      await game.shot("scraping");
    }
    await game.drag(halfWay ? [{ x: 170, y }, left] : [right, left], 0.25, { press: !halfWay });
  }
  console.log(`92 % took ${strokes} strokes of 0.25 s`);
  await game.step(0.2);
  await game.shot("peeling");
  await game.step(1);
  await game.shot("bare");
  expect(await openShare(game)).toBe(100);
  expect(strokes).toBeGreaterThan(8);
});

playThrough("game_a/kelto/lab/stone-lab.tile.ts", "finds a window again after a reload", async (game) => {
  await game.step(0.5);
  await game.tap("shelf/stone 6");
  const { x, y } = await middleOfPage(game);
  const corner = [
    { x: x - 45, y: y - 60 },
    { x: x - 45, y },
    { x: x + 35, y },
  ];
  await game.drag(corner, 0.5);
  const scraped = await openShare(game);
  await game.press("To the shelf");
  const stored = await game.storage();

  await game.reload();
  await game.step(0.5);
  await game.shot("shelf");
  await game.tap("shelf/stone 6");
  await game.press("Grid");
  await game.step(0.2);
  await game.shot("grid");
  expect(scraped).toBeGreaterThan(2);
  expect(await openShare(game)).toBe(scraped);
  expect(await game.storage()).toEqual(stored);
});
