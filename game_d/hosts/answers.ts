export interface HostError {
  errMsg?: string;
  errCode?: number;
}

/** The callbacks of a host call. */
export interface Answers<Result = HostError> {
  success?(result: Result): unknown;
  fail?(error: HostError): unknown;
}

export type Listen<News = void> = (listener: (news: News) => unknown) => void;

/** Loads a part of the game that isn't in its main package. Old hosts don't report the progress. */
export type LoadSubPackage = (
  request: { name: string } & Answers,
) => { onProgressUpdate?: Listen<unknown> } | undefined;
