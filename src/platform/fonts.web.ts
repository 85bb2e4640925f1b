import { Asset } from 'expo-asset';

/** The theme's faces under the names that its text styles use. */
const faces = {
  'Lato-Regular': require('#assets/fonts/Lato-Regular.ttf'),
  'Lato-Medium': require('#assets/fonts/Lato-Medium.ttf'),
  'Lato-Bold': require('#assets/fonts/Lato-Bold.ttf'),
  'Lato-Heavy': require('#assets/fonts/Lato-Heavy.ttf'),
  'PoynterOSDisp-Semibold': require('#assets/fonts/PoynterOSDisp-Semibold.ttf'),
  'PoynterOSDisp-Bold': require('#assets/fonts/PoynterOSDisp-Bold.ttf'),
  'PoynterOSDisp-BoldItalic': require('#assets/fonts/PoynterOSDisp-BoldItalic.ttf'),
};

/** Lato names two sets of line heights; phones take this one, some browsers the other, which lifts the text. */
const LATO_AS_ON_PHONES = { ascentOverride: '98.7%', descentOverride: '21.3%', lineGapOverride: '0%' };

/** Nobody waits for it: a text shows as soon as its own face is there. */
export function loadFonts() {
  for (const [name, file] of Object.entries(faces)) {
    const metrics = name.startsWith('Lato') ? LATO_AS_ON_PHONES : {};
    const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, { display: 'block', ...metrics });
    document.fonts.add(face);
    // Without it the browser takes a face of its own.
    face.load().catch(() => {});
  }
}
