/**
 * On a phone, mails and passes leave by the phone's own ways. What is recorded for outside services ends here, until there
 * are some.
 */
export function putInOutbox(_kind: string, _content: unknown) {}
