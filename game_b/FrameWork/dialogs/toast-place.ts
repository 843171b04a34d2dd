import { Component } from "#engine/node";

/** While its node is active, toasts appear there, and not at their usual place. */
export class ToastPlace extends Component {}
