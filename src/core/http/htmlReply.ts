/** Whether a web page came in place of a record: from a server that is restarting, or from something on the way to it. */
export const isHTMLResponse = (body: string) => /<html|<!?doctype/i.test(body);
