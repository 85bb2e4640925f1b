/** The shop's message about shipping as a sentence, what members earn in bold. Markup. */
export function shippingTextParse(message: string) {
  const text = message.endsWith('-') ? message.slice(0, -1).trim() : message;
  const sentence = text.charAt(0).toUpperCase() + text.slice(1) + (/[.!]$/.test(text) ? '' : '.');
  const earned = ['Rewards stamps', 'Rewards'].find((words) => sentence.includes(words));
  return earned ? sentence.replace(earned, `<b>${earned}</b>`) : sentence;
}
