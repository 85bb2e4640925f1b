/** The theme's faces under the names that its text styles use. */
export const fontFaces = {
  'Lato-Regular': require('#assets/fonts/Lato-Regular.ttf'),
  'Lato-Medium': require('#assets/fonts/Lato-Medium.ttf'),
  'Lato-Bold': require('#assets/fonts/Lato-Bold.ttf'),
  'Lato-Heavy': require('#assets/fonts/Lato-Heavy.ttf'),
  'PoynterOSDisp-Semibold': require('#assets/fonts/SourceSerif4-SemiBold.ttf'),
  'PoynterOSDisp-Bold': require('#assets/fonts/SourceSerif4-Bold.ttf'),
  'PoynterOSDisp-BoldItalic': require('#assets/fonts/SourceSerif4-BoldItalic.ttf'),
};
