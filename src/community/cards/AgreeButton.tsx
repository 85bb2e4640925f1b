/*
 * A button whose wording, hint and colours follow the store's record of whether the member agrees
 * with the answer. A press hands the toggle action to `useMemberAction`, whose busy flag shows the
 * spinner.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';
import { isMyAgreedAnswerSelector } from '../me/selectors';
import { toggleAgreeToAnswerAction } from '../me/toggles';
import { useMemberAction } from '../me/useMemberAction';
import type { Id } from '../records/ids';

/** Agrees with an answer, or takes that back. */
export function AgreeButton({ answerId, style }: { answerId: Id; style?: StyleProp<ViewStyle> }) {
  // No copy is kept in local state, so two buttons for the same answer always show the same.
  const isAgreed = useSelector((state: RootState) => isMyAgreedAnswerSelector(state, { answerId }));
  const { isBusy, press } = useMemberAction(() => toggleAgreeToAnswerAction(answerId));
  return (
    <Button
      accessibilityHint={isAgreed ? 'press to disagree' : 'press to agree'}
      onPress={press}
      showSpinner={isBusy}
      size="small"
      style={[styles.button, isAgreed ? { borderColor: secondaryBlue } : { backgroundColor: secondaryBlue }, style]}
      textStyle={isAgreed && { color: secondaryBlue }}
      variant={isAgreed ? 'outlined' : 'contained'}
    >
      {isAgreed ? 'Agreed' : 'Agree'}
    </Button>
  );
}

/**
 * Read when the component renders, by which time the module has loaded; that is why it can stand
 * below.
 */
const { secondaryBlue } = theme.palette;

const styles = StyleSheet.create({
  button: { minWidth: 96, paddingHorizontal: theme.spacing(1.5), paddingVertical: theme.spacing(1) },
});
