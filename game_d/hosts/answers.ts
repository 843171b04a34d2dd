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
