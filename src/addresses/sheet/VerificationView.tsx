/*
 * Shows what the checking service replied about an address and lets the customer go on from there.
 * With a suggestion, two radio options stand against each other, and a press only reports which
 * one is preferred. Without one, the customer can use the address as entered or edit it. The
 * parent owns the preference, the saving and the step to another view; this view keeps no state
 * and calls back.
 */
import { StyleSheet, View } from 'react-native';
import { htmlToText } from '#/core/validation/htmlToText';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { AddressRecord } from '../addressCalls';
import type { AddressCheck, CheckedAddress } from '../enteredAddress';
import { canVerifyCountry } from '../form/addressEntries';
import { AddressOption } from './AddressOption';
import { ShippingAddressDisplay } from './ShippingAddressDisplay';

type VerificationViewProps = {
  address: CheckedAddress;
  /** How the checking service spells the address; it may have nothing to say. */
  suggestion?: AddressRecord;
  /**
   * One value drives both options, so exactly one of them is selected at any time.
   */
  prefersEntered: boolean;
  /** The address is being saved as it stands here. */
  isBusy: boolean;
  /** Why the address couldn't be saved. */
  problem: string;
  onPreferSuggestion: () => void;
  onPreferEntered: () => void;
  /**
   * Offered only when there is no suggestion to compare with. Unlike the two callbacks above, it
   * belongs to a button that shows a spinner while the address is being saved.
   */
  onUseAsEntered: () => void;
  /**
   * Can be reached only if the service has more than one suggestion.
   */
  onSeeAll: () => void;
  onEdit: () => void;
};

/**
 * Both options name their lines with this and a word of their own, such as
 * "verifyShippingAddress_suggestedAddress1" and "verifyShippingAddress_enteredAddress1", so the
 * same line can be told apart in each.
 */
const TEST_ID = 'verifyShippingAddress';

/** Has the customer decide between the address as entered and as the checking service spells it. */
export function VerificationView(props: VerificationViewProps) {
  const { suggestion, prefersEntered, isBusy, onEdit } = props;
  // Either may be missing. Without a check, spreading it below passes nothing, and `Remarks` draws
  // nothing.
  const { entered, check } = props.address;
  // One suggestion is already shown as the option itself, so "See all" makes sense from two on. A
  // missing check counts as none.
  const hasMore = (check?.suggestions.length ?? 0) > 1;
  // There are three outcomes. A suggestion beside an entered address gives the two options.
  // Otherwise an address in the US or Canada gives the buttons to use or edit it. An address in
  // any other country, say FR, or none at all, leaves only the remarks.
  return (
    <View style={styles.column}>
      <Remarks {...check} />
      {suggestion && entered ? (
        <>
          <Text accessibilityRole="header" style={styles.heading} testID={`${TEST_ID}_unrecognizedAddressText`}>
            We didn't recognize your address
          </Text>
          <AddressOption
            action={
              hasMore && (
                <View testID={`${TEST_ID}_seeAllButton`}>
                  <CtaButton
                    customAccessibilityLabel="See all addresses"
                    disabled={isBusy}
                    onPress={props.onSeeAll}
                    title="See all"
                  />
                </View>
              )
            }
            address={suggestion}
            disabled={isBusy}
            iconTestID={`${TEST_ID}_setSelectedIcon`}
            isSelected={!prefersEntered}
            linesTestID={(line) => `${TEST_ID}_suggested${line}`}
            onPress={props.onPreferSuggestion}
            testID={`${TEST_ID}_setSelectedAddressContainer`}
            title="Use suggested address"
            titleTestID={`${TEST_ID}_useSuggestedText`}
          />
          <AddressOption
            action={
              <View testID={`${TEST_ID}_editButton`}>
                <CtaButton customAccessibilityLabel="Edit address" disabled={isBusy} onPress={onEdit} title="Edit" />
              </View>
            }
            address={entered}
            disabled={isBusy}
            iconTestID={`${TEST_ID}_useEnteredIcon`}
            isSelected={prefersEntered}
            linesTestID={(line) => `${TEST_ID}_entered${line}`}
            onPress={props.onPreferEntered}
            title="Use as entered"
            titleTestID={`${TEST_ID}_useEnteredText`}
          />
        </>
      ) : (
        canVerifyCountry(entered?.country) && (
          <>
            <View>
              <Text style={styles.label} testID={`${TEST_ID}_enteredAddressText`}>
                Address you have entered:
              </Text>
              <ShippingAddressDisplay shippingAddress={entered} />
            </View>
            <FormError>{props.problem}</FormError>
            <Button
              center
              large
              onPress={props.onUseAsEntered}
              showSpinner={isBusy}
              testID={`${TEST_ID}_useAsEnteredButton`}
              variant="contained"
            >
              Use As Entered
            </Button>
            <Button
              center
              disabled={isBusy}
              linkGreen
              maxWidth
              onPress={onEdit}
              testID={`${TEST_ID}_editAddressButton`}
            >
              Edit address
            </Button>
          </>
        )
      )}
    </View>
  );
}

/** What the checking service has to say about the address. */
function Remarks({ warning, prompt }: Partial<AddressCheck>) {
  // The title decides: without it, the description and the note are dropped too. Empty texts
  // vanish by way of the empty array, so a warning with a title and a note, but no description,
  // gives one title and one detail.
  const [title, ...details] = warning?.title
    ? [warning.title, warning.description, warning.note].flatMap((text) => (text ? htmlToText(text) : []))
    : [];
  // Called on every render, as a hook has to be, even if there is no warning; the missing title
  // then joins to an empty text. The prompt isn't part of what is announced.
  useAnnouncement([title, ...details].join('\n'));
  return (
    <>
      {title && (
        <View style={styles.warning}>
          <Text style={styles.warningTitle} testID={`${TEST_ID}_addressErrorText`}>
            {title}
          </Text>
          {details.map((text) => (
            <Remark key={text}>{text}</Remark>
          ))}
        </View>
      )}
      {prompt && <Remark>{htmlToText(prompt)}</Remark>}
    </>
  );
}

/**
 * Takes one plain text, so whatever comes from the service as HTML has to pass through
 * `htmlToText` before it gets here.
 */
const Remark = ({ children }: { children: string }) => <Text style={styles.remark}>{children}</Text>;

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16, paddingBottom: 16 },
  heading: { ...typography.subTitle1, lineHeight: 24, color: palette.grey1 },
  label: { ...typography.subTitle2, lineHeight: 24, marginBottom: 4, color: palette.grey1 },
  warning: { gap: 4 },
  warningTitle: { ...typography.subTitle1, lineHeight: 24, color: palette.supportingError, textAlign: 'center' },
  remark: { ...typography.body2, lineHeight: 20, color: palette.supportingError, textAlign: 'center' },
});
