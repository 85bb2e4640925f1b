import { format } from 'node:util';

/** What libraries say in every development build. */
const USUAL = [
  /getViewManagerConfig\('(getConstants|RNCMaskedView)'\)/,
  /Found screens with the same name nested inside one another/,
  /Non-serializable values were found in the navigation state/,
  // On a busy machine.
  /Middleware took \d+ms/,
];

const APP = `${process.cwd()}/src/`;
const said = new Set<string>();

export function complain(...words: unknown[]) {
  const text = format(...words.map((word) => (word instanceof Error ? word.message : word)));
  if (USUAL.some((usual) => usual.test(text))) return;
  const stacks = [...words.map((word) => (word instanceof Error ? word.stack : '')), new Error().stack];
  const places = stacks
    .join('\n')
    .split('\n')
    .filter((line) => line.includes(APP));
  said.add([text, ...places.slice(0, 5)].join('\n'));
}

/** The warnings and errors since the last time, each once, with the places in the app that they come from. */
export function takeComplaints() {
  const complaints = [...said];
  said.clear();
  return complaints;
}

/** Each start has one of its own, because React Native puts something before it. */
export const newConsole = () => ({ log() {}, info() {}, debug() {}, warn: complain, error: complain });
