import { Asset } from 'expo-asset';
import { fontFaces } from './fontFaces';

/** Lato names two sets of line heights; phones take this one, some browsers the other, which lifts the text. */
const LATO_AS_ON_PHONES = { ascentOverride: '98.7%', descentOverride: '21.3%', lineGapOverride: '0%' };

let loading: Promise<void> | undefined;

export function loadFonts(): Promise<void> {
  loading ??= Promise.allSettled(Object.entries(fontFaces).map(([name, file]) => loadFace(name, file))).then(() => {});
  return loading;
}

async function loadFace(name: string, file: number) {
  const metrics = name.startsWith('Lato') ? LATO_AS_ON_PHONES : {};
  const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, metrics);
  document.fonts.add(face);
  await face.load();
}
