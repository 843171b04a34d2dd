import type { DeviceFrame } from "./device-frame";
import { moveTo } from "./element";
import type { Panel } from "./panel";
import { remembered } from "./remembered";

/** Lets the player drag the panel by its title. Its position is stored. */
export function makeDraggable({ root, title, hideControl }: Panel, frame: DeviceFrame): void {
  let grab: { x: number; y: number } | undefined;
  const place = (left: number | string, top: number | string) => {
    root.style.transform = "none";
    moveTo(root, left, top);
  };

  title.addEventListener("mousedown", (event) => {
    if (event.target === hideControl) return;
    event.preventDefault();
    const { left, top } = root.getBoundingClientRect();
    place(left, top);
    grab = { x: event.clientX - left, y: event.clientY - top };
  });
  window.addEventListener("mousemove", ({ clientX, clientY }) => {
    if (!grab) return;
    const left = within(clientX - grab.x, frame.realSize.width - root.offsetWidth);
    const top = within(clientY - grab.y, frame.realSize.height - root.offsetHeight);
    place(left, top);
    remembered.place.write(`${left},${top}`);
  });
  window.addEventListener("mouseup", () => {
    grab = undefined;
  });

  const stored = remembered.place.read();
  const [left, top] = stored?.split(",") ?? [];
  if (stored) place(left, top);
}

function within(value: number, room: number): number {
  return Math.max(0, Math.min(room, value));
}
