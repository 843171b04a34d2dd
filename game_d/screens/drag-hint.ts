import { Graphics } from "#engine/draw";
import { box, part, picture } from "#engine/layout";
import { clamp, lerp, type Point } from "#engine/math";
import { Script } from "#engine/stage";
import { ease, stopTweens, tween } from "#engine/time";
import type { Lesson } from "../workshop/lesson";
import { STAGE } from "./pieces";

/** Minimum distance of the hand from the edges of the stage. */
const MARGIN = 100;
/** Half the width of the arrow's head. */
const ARROW = 34;
const SECONDS_PER_PLACE = 1 / 130;

/** An animated hand that repeatedly drags a transparent copy of the wood along the tool head. */
export class DragHint extends Script {
  /** From -1 to 0 it moves to the head, from 0 to 1 along it. */
  progress = -1;
  /** From 0 to 1: how firmly the finger is pressed down. */
  hold = 0;

  show(lesson: Lesson): void {
    const onUpdate = () => this.#pose(lesson);
    const pen = this.owner.at("ghost").getScript(Graphics)!.clear();
    trace(pen, lesson.wood).fill("#c9772d");
    trace(pen, lesson.blade).fill("#fbdcae");
    trace(pen, lesson.wood).stroke("#ffffff", 5);
    this.#drawArrow(lesson);
    const gently = { onUpdate, easing: ease.sineInOut };
    const round = tween<DragHint>(this).set({ progress: -1, hold: 0 }).to(0.25, { hold: 1 }, gently).delay(0.1);
    if (lesson.way.length > 0)
      round.to(0.6, { progress: 0 }, gently).to(0.6 + lesson.way.length * SECONDS_PER_PLACE, { progress: 1 }, gently);
    this.hide();
    this.hold = 0;
    onUpdate();
    this.owner.visible = true;
    round.to(0.3, { hold: 0 }, gently).delay(0.6).forever().start();
  }

  hide(): void {
    stopTweens(this);
    this.owner.visible = false;
  }

  /** From the wood to the head, to tell a drag from a tap at first sight. */
  #drawArrow({ start, way }: Lesson): void {
    const pen = this.owner.at("arrow").getScript(Graphics)!.clear();
    if (way.length === 0) return;
    const [across, up] = [way[0].x - start.x, start.y - way[0].y];
    const length = Math.hypot(across, up);
    if (length < 3 * ARROW) return;
    const along = (share: number, aside = 0) => ({
      x: start.x + across * share - (up / length) * aside,
      y: -start.y + up * share + (across / length) * aside,
    });
    const neck = 1 - (1.4 * ARROW) / length;
    const corners = [
      along(0, ARROW / 3),
      along(neck, ARROW / 3),
      along(neck, ARROW),
      along(1),
      along(neck, -ARROW),
      along(neck, -ARROW / 3),
      along(0, -ARROW / 3),
    ];
    for (const [index, { x, y }] of corners.entries()) index === 0 ? pen.moveTo(x, y) : pen.lineTo(x, y);
    pen.close().fill("#ffc22e").stroke("#ffffff", 6);
  }

  #pose(lesson: Lesson): void {
    const [ghost, hand] = [this.owner.at("ghost"), this.owner.at("finger")];
    const { x, y } = placeAt(lesson, this.progress);
    ghost.setPosition(x, y);
    ghost.alpha = 0.75 * this.hold;
    this.owner.at("arrow").alpha = clamp(Math.min(2 * this.hold, 1 - 6 * this.progress), 0, 1);
    hand.setPosition(clamp(x, MARGIN, STAGE.w - MARGIN), Math.min(y, STAGE.h - 2 * MARGIN));
    hand.setScale(lerp(1.35, 1, this.hold));
    hand.alpha = Math.min(1, 2 * this.hold);
  }
}

function trace(pen: Graphics, points: Point[]): Graphics {
  for (const [index, { x, y }] of points.entries()) index === 0 ? pen.moveTo(x, -y) : pen.lineTo(x, -y);
  return pen.close();
}

function placeAt({ start, way }: Lesson, progress: number): Point {
  if (way.length === 0) return start;
  if (progress >= 0) return way[Math.round(progress * (way.length - 1))];
  return { x: lerp(way[0].x, start.x, -progress), y: lerp(way[0].y, start.y, -progress) };
}

export const dragHint = () =>
  box("draghint", { ...STAGE, hidden: true, parts: [part(DragHint)] }, [
    box("arrow", { parts: [part(Graphics)] }),
    box("ghost", { parts: [part(Graphics)] }),
    picture("finger", "ui/hand.png", { pivot: [0.42, 0.08], turn: -14 }),
  ]);
