/*
 * Shows four password rules in two columns, each with an icon for its state, inside a box that
 * opens and shuts with the focus flag. The states come ready-made from the parent, and nothing is
 * judged here. The container knows only the flag and its children, so it can wrap other content as
 * well. Two shared values, one for height and one for opacity, drive it from a single effect.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type PasswordCriteria, ValidType } from './passwordRules';

/**
 * The grid keeps this full height while the container around it grows from 0, so the rows are
 * uncovered and not squeezed. Padding of 12 twice and a gap of 8 leave 32, which is two rows as
 * high as the 16-point icon.
 */
const HEIGHT = 64;
const STEP_MS = 250;

type ValidationPasswordProps = PasswordCriteria & {
  /** The list is open. */
  isPasswordFocus: boolean;
};

/** Shows under a field for a new password which rules the password meets. */
export function ValidationPassword({ isPasswordFocus, ...criteria }: ValidationPasswordProps) {
  return (
    <ValidationContainer isPasswordFocus={isPasswordFocus}>
      <View style={styles.grid}>
        <Criterion number="" label="8-15 characters" subject="length" state={criteria.charLengthError} />
        <Criterion number="2" label="Capital letter" subject="capitalLetter" state={criteria.upperCaseError} />
        <Criterion number="3" label="Number" subject="number" state={criteria.numberError} />
        <Criterion number="4" label="Not your username" subject="username" state={criteria.usernameMatchError} />
      </View>
    </ValidationContainer>
  );
}

type CriterionProps = { number: string; subject: string; label: string; state: ValidType };

/**
 * An unchecked rule still renders its icon, but at opacity 0, so the label doesn't shift once a
 * result arrives. `number` and `subject` serve the test ids only.
 */
function Criterion({ number, subject, label, state }: CriterionProps) {
  return (
    <View style={styles.criterion}>
      <Image
        accessibilityLabel={state === ValidType.Checked ? 'Criteria met' : 'Criteria not met'}
        accessible
        source={state === ValidType.HaveError ? icons.xmarkRed : icons.checkmarkGreen}
        style={[styles.icon, state === ValidType.NoCheck && styles.unchecked]}
        testID={`passwordChangeForm_validateIcon${number}`}
      />
      <Text style={theme.typography.caption} testID={`passwordChangeForm_${subject}Text`}>
        {` ${label}`}
      </Text>
    </View>
  );
}

/** Opens before its content fades in, and closes when that has faded out. */
export function ValidationContainer({ isPasswordFocus, children }: PropsWithChildren<{ isPasswordFocus: boolean }>) {
  const openShare = useSharedValue(0);
  const opacity = useSharedValue(0);

  // Opening runs the height from 0 to 250 ms and the opacity from 250 to 500 ms; closing swaps the
  // two. The delay therefore has to sit on the opposite value in each direction, or the text would
  // show in a half-open box.
  useEffect(() => {
    const change = withTiming(Number(isPasswordFocus), { duration: STEP_MS });
    openShare.set(isPasswordFocus ? change : withDelay(STEP_MS, change));
    opacity.set(isPasswordFocus ? withDelay(STEP_MS, change) : change);
  }, [isPasswordFocus, openShare, opacity]);

  const style = useAnimatedStyle(() => ({ height: HEIGHT * openShare.get(), opacity: opacity.get() }));
  return (
    <Animated.View aria-hidden={!isPasswordFocus} style={[styles.container, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, height: HEIGHT, paddingVertical: 12 },
  criterion: { flexDirection: 'row', alignItems: 'center', width: '50%' },
  icon: { width: 16, height: 16 },
  unchecked: { opacity: 0 },
});
