import { type Point, Vec2 } from "./vec2";

export interface Size {
  width: number;
  height: number;
}

/** `x` and `y` are the minimum coordinates. */
export class Rect implements Size {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  static around(points: readonly Point[]): Rect {
    if (points.length === 0) return new Rect();
    const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return new Rect(x, y, Math.max(...xs) - x, Math.max(...ys) - y);
  }

  get xMax(): number {
    return this.x + this.width;
  }

  get yMax(): number {
    return this.y + this.height;
  }

  get center(): Vec2 {
    return new Vec2(this.x + this.width / 2, this.y + this.height / 2);
  }

  get corners(): Vec2[] {
    const { x, y, xMax, yMax } = this;
    return [new Vec2(x, y), new Vec2(xMax, y), new Vec2(xMax, yMax), new Vec2(x, yMax)];
  }

  contains({ x, y }: Point): boolean {
    return x >= this.x && x <= this.xMax && y >= this.y && y <= this.yMax;
  }

  overlaps(other: Rect): boolean {
    return this.x <= other.xMax && other.x <= this.xMax && this.y <= other.yMax && other.y <= this.yMax;
  }

  union(other: Rect): Rect {
    return Rect.around([...this.corners, ...other.corners]);
  }
}
