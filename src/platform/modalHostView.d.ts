/** What React Native's `Modal` is made of. It comes without types. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: see `ModalWindow.tsx`
declare module 'react-native/Libraries/Modal/RCTModalHostViewNativeComponent' {
  const ModalHostView: import('react').ComponentType<import('react-native').ModalProps>;
  export default ModalHostView;
}
