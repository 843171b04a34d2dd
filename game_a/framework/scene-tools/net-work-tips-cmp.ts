// Not on the first screen: @late
import type { Label } from "#engine/draw";
import type { Blocker } from "#engine/input";
import { Component, type Node } from "#engine/node";
import { type NetWorkTips, VqCommon } from "../../sdk";
import { gEvents, startUpEvents } from "../events";
import { Vq } from "../vq";

interface Look {
  blocks?: boolean;
  spins?: boolean;
  error?: string;
}

const LOOKS = {
  onConnecting: { blocks: true, spins: true },
  onConnected: {},
  onRPCDelay: { blocks: true },
  onRPCWait: { blocks: true, spins: true },
  onClosed: { blocks: true, error: "网络连接异常" },
  onLogOut: { blocks: true, error: "账号异地登录" },
} satisfies Record<keyof NetWorkTips, Look>;

const MOMENTS = Object.keys(LOOKS) as (keyof NetWorkTips)[];

/**
 * Shows the state of the connection to the game server. Put it into the start scene; without a socket it does nothing.
 */
export class NetWorkTipsCmp extends Component {
  errorNode!: Node;
  errorLabel!: Label;
  circleNode!: Node;
  block!: Blocker;
  /** Degrees per second. */
  rotateSpeed = -360;

  readonly #callbacks = Object.fromEntries(MOMENTS.map((moment) => [moment, () => this.#show(LOOKS[moment])]));
  #tips?: NetWorkTips;

  override onLoad(): void {
    this.#show({});
    if (Vq.config.game.useWebSocket) startUpEvents.once(gEvents.on_net_connect_end, this.#install, this);
  }

  override lateUpdate(dt: number): void {
    if (this.circleNode.active) this.circleNode.angle += dt * this.rotateSpeed;
  }

  override onDestroy(): void {
    startUpEvents.offAll(this);
    const tips = this.#tips;
    for (const moment of MOMENTS) if (tips?.[moment] === this.#callbacks[moment]) tips[moment] = undefined;
  }

  #install(): void {
    this.#tips = VqCommon.login.net?.netTips;
    if (this.#tips) Object.assign(this.#tips, this.#callbacks);
  }

  #show({ blocks = false, spins = false, error }: Look): void {
    this.block.enabled = blocks;
    this.circleNode.active = spins;
    this.errorNode.active = error !== undefined;
    if (error) this.errorLabel.text = error;
    if (!spins) this.circleNode.angle = 0;
  }
}
