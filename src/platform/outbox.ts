/** On a phone everything really leaves by the phone's own ways. */
export function putInOutbox(_kind: string, _content: unknown) {}
