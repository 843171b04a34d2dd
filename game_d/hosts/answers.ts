export interface HostError {
  errMsg?: string;
  errCode?: number;
}

/** How a host answers a call. */
export interface Answers<Result = HostError> {
  success?(result: Result): unknown;
  fail?(error: HostError): unknown;
}

export type Listen<News = void> = (listener: (news: News) => unknown) => void;
