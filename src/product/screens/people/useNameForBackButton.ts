import { type NavigationProp, useNavigation } from '@react-navigation/native';

/** Names the screen after somebody: the back button of the next screen reads it. */
export function useNameForBackButton() {
  const { setParams } = useNavigation<NavigationProp<{ screen: { _authorName: string } }, 'screen'>>();
  return (_authorName: string) => setParams({ _authorName });
}
