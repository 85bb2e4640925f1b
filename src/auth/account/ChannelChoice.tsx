/*
 * Shows the ways to receive a one-time code as radio boxes, with a button below that sends it. The
 * choice itself belongs to the owner: pressing a box reports a channel together with its address
 * through `onChoose`, and the owner hands it back as `chosen`. The addresses are read from the
 * customer's state, and the text message box appears only if there is a phone number.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { SpokenText } from '#/ui/text/SpokenText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type CodeChannel, formatPhoneNumber } from './oneTimeCode';

type ChannelChoiceProps = {
  /**
   * Null until a box is pressed, which keeps Send Code disabled. As the owner holds it, the choice
   * outlives this view: a customer who is brought back after too many wrong codes finds their box
   * still marked and can send at once.
   */
  chosen: CodeChannel | null;
  onChoose: (channel: CodeChannel) => void;
  onSend: () => void;
  /** Every try of the last code has been used up. */
  isLimitReached: boolean;
  /**
   * Has no effect while `isLimitReached` is true, as that message takes the place of both the
   * warning and the introduction.
   */
  withPhoneWarning: boolean;
};

/** Asks where to send a one-time code. */
export function ChannelChoice({ chosen, onChoose, onSend, isLimitReached, withPhoneWarning }: ChannelChoiceProps) {
  // With `||`, an empty profile address also gives way to the guest's, which `??` would not do.
  const email = useCustomer(({ atgProfile, guestEmail }) => atgProfile?.email || guestEmail);
  // Kept as it is stored, since this value goes into `channelValue`. Only the address shown in the
  // box is formatted.
  const phoneNumber = useCustomer(({ atgProfile }) => atgProfile?.phoneNumber);
  return (
    <View style={styles.content}>
      {isLimitReached ? (
        <SpokenText style={[styles.text, styles.warning]}>{LIMIT_REACHED}</SpokenText>
      ) : (
        <>
          {withPhoneWarning && (
            <Text style={[styles.text, styles.warning]}>
              Changing your phone number will remove your saved payment methods
            </Text>
          )}
          <Text style={styles.text}>
            For your security, we will send you a one-time code to complete this action. How would you like to receive
            your one-time code?
          </Text>
        </>
      )}
      <ChannelBox
        address={email}
        icon={icons.emailIcon}
        isChosen={chosen?.channel === 'email'}
        label="Send it to my email address "
        onPress={() => onChoose({ channel: 'email', channelValue: email })}
      />
      {phoneNumber ? (
        <ChannelBox
          address={formatPhoneNumber(phoneNumber)}
          icon={icons.mobilePhone}
          isChosen={chosen?.channel === 'sms'}
          label="Text my phone number "
          note={TEXT_MESSAGE_TERMS}
          onPress={() => onChoose({ channel: 'sms', channelValue: phoneNumber })}
        />
      ) : null}
      <Button accessibilityRole="button" center disabled={!chosen} large onPress={onSend} variant="contained">
        Send Code
      </Button>
    </View>
  );
}

/**
 * Read only when the component renders, so it can stand below it.
 */
const LIMIT_REACHED =
  'You’ve reached the maximum number of attempts for this code. Please select a method to receive a new one-time code and try again.';

const TEXT_MESSAGE_TERMS =
  'You will receive a text to this mobile phone number once you hit “Continue”. Reply HELP for help. Message and data rates may apply. View our Privacy Policy for more details. Carriers are not liable for delayed or undelivered messages';

type ChannelBoxProps = {
  icon: ImageSourcePropType;
  /**
   * Ends in a space, because the accessibility label joins it directly to the address.
   */
  label: string;
  address: string;
  isChosen: boolean;
  onPress: () => void;
  /** Shown once the box is chosen. */
  note?: string;
};

/**
 * A radio button with no state of its own. `checked` tells screen readers what the border, the
 * background and the check mark tell the eye.
 */
function ChannelBox({ icon, label, address, isChosen, onPress, note }: ChannelBoxProps) {
  return (
    <Touchable
      accessibilityLabel={`${label}${address}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.box, isChosen && styles.chosenBox]}
    >
      <Icon source={icon} />
      <View style={styles.boxText}>
        <Text style={styles.label}>{label}</Text>
        <Text style={isChosen ? theme.typography.subTitle2 : theme.typography.body2}>{address}</Text>
        {isChosen && note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      {isChosen && <Icon source={icons.checkmarkGreen} />}
    </Touchable>
  );
}

const { palette, typography } = theme;

/**
 * In a box's style list `chosenBox` comes after `box`, so its border colour wins. `flex: 1` on
 * `boxText` lets long addresses and the note wrap between the two icons.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  warning: {
    padding: 12,
    borderLeftWidth: 4,
    borderLeftColor: palette.supportWarning,
    color: palette.grey1,
    backgroundColor: palette.lightYellow,
  },
  box: {
    flexDirection: 'row',
    gap: 12,
    minHeight: 72,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey5,
  },
  chosenBox: { borderColor: palette.primaryGreen, backgroundColor: palette.lightGrey },
  boxText: { flex: 1, gap: 4 },
  label: { ...typography.body2, color: palette.grey2 },
  note: { ...typography.caption, marginTop: 8, lineHeight: 18, color: palette.grey3 },
});
