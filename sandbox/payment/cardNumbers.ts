/** What a card's number tells of it. */
export type KnownCard = { network: Network; lastDigits: string };

const networks = {
  VI: { begins: /^4/, type: 'visa' },
  MC: { begins: /^(5[1-5]|2[2-7])/, type: 'masterCard' },
  AX: { begins: /^3[47]/, type: 'americanExpress' },
  DI: { begins: /^6(011|5)/, type: 'discover' },
  DC: { begins: /^3[068]/, type: 'dinersClub' },
  JC: { begins: /^35/, type: 'jcb' },
} as const;

/** As the card processor spells them. */
export type Network = keyof typeof networks;

/** As the commerce gateway spells it. */
export const typeOfNetwork = (network: Network) => networks[network].type;

/** Null for a number that no card has. */
export function cardByNumber(number: string): KnownCard | null {
  const network = (Object.keys(networks) as Network[]).find((name) => networks[name].begins.test(number));
  if (!network || !/^\d{13,19}$/.test(number) || !hasGoodCheckDigit(number)) return null;
  return { network, lastDigits: number.slice(-4) };
}

function hasGoodCheckDigit(number: string) {
  const values = [...number].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}
