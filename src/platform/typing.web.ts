/** The customer is in a text field. */
export const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;
