export type Properties = Record<string, unknown>;

/** Usage analytics that are only logged. */
export class DataSdk {
  async Init(version = 1): Promise<void> {
    console.log(`data sdk v${version}`);
  }

  reportEvent(name: string, properties?: Properties): void {
    console.log("track", name, properties);
  }

  reportAdshow(adUnitId: string): void {
    console.log("adShowEvent", adUnitId);
  }

  userSet(_properties: Properties): void {}

  userAdd(_amounts: Record<string, number>): void {}
}
