/*
 * Turns two flags into two checkboxes of which at most one is ticked. The flags belong to the
 * caller: a tick reports both new values through onChange and shows once they come back as props.
 * Only the help page and whether it is open are kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWebView } from '#/content/ModalWebView';
import { AddressHelp } from '#/core/links/webRoutes';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type Exclusion = { excludeUPS: boolean; correctionalFacility: boolean };

/**
 * onChange hands over both flags together, so the caller should store both; taking only one could
 * leave a mix that ticks the wrong box.
 */
type CarrierExclusionProps = Exclusion & { onChange: (changed: Exclusion) => void };

const TEST_ID = 'checkoutScreen_guestAddShippingAddressForm';

/** What the boxes have in common. */
const box = {
  accessibilityHint: 'Address can’t be serviced by UPS (P.O. Box, APO or FPO)',
  iconTestID: `${TEST_ID}_circleIcon`,
  rowTestID: `${TEST_ID}_excludeUpsSection`,
  testID: `${TEST_ID}_excludeUpsCheckbox`,
  textTestID: `${TEST_ID}_excludeUpsText`,
};

/** Asks whether the address is one where the parcel service doesn't go. A correctional facility is always one. */
export function CarrierExclusion({ excludeUPS, correctionalFacility, onChange }: CarrierExclusionProps) {
  // Empty until a help link is first pressed, which keeps the web view from being mounted. After
  // closing, the page stays set and only isHelpOpen changes.
  const [helpPage, setHelpPage] = useState('');
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // A facility flag without excludeUPS ticks neither box.
  const isFacility = excludeUPS && correctionalFacility;

  // The links sit inside the labels of the checkboxes and have a press handler of their own. Page
  // and visibility are set together, so the view opens with the page that was pressed.
  const helpLink = (text: string, page: string) => (
    <Text
      accessibilityRole="link"
      onPress={() => {
        setHelpPage(page);
        setIsHelpOpen(true);
      }}
      style={styles.link}
    >
      {text}
    </Text>
  );

  // Ticking the first box gives excludeUPS true and correctionalFacility false; ticking the second
  // makes both true. Changing from one to the other therefore moves the tick, and unticking either
  // sets both to false. The plain label repeats the words because the children mix text with
  // links.
  return (
    <View style={styles.column}>
      <CheckBox
        {...box}
        label="This address is a PO Box, or Military Address – APO/FPO."
        onChange={(isTicked) => onChange({ excludeUPS: isTicked, correctionalFacility: false })}
        value={excludeUPS && !correctionalFacility}
      >
        This address is a PO Box, or {helpLink('Military Address', AddressHelp.MILITARY)} – APO/FPO.
      </CheckBox>
      <CheckBox
        {...box}
        label="This address is a Correctional Facility"
        onChange={(isTicked) => onChange({ excludeUPS: isTicked, correctionalFacility: isTicked })}
        value={isFacility}
      >
        This address is a {helpLink('Correctional Facility', AddressHelp.CORRECTIONAL_FACILITY)}
        <Text style={styles.dagger}>†</Text>
      </CheckBox>
      {isFacility && (
        <Text style={styles.note} testID={`${TEST_ID}_excludeUpsSubText`}>
          † Inmate numbers must be included in the "Last Name" field in the shipping address.
        </Text>
      )}
      {helpPage !== '' && (
        <ModalWebView
          modalWebview={isHelpOpen}
          onClose={() => setIsHelpOpen(false)}
          setModalWebview={setIsHelpOpen}
          webviewUrl={helpPage}
        />
      )}
    </View>
  );
}

/**
 * Read at render time, so it may stand below the component.
 */
const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  link: { color: palette.linkGreen, textDecorationLine: 'underline' },
  dagger: { fontStyle: 'italic', color: palette.grey3 },
  note: { ...typography.caption, fontStyle: 'italic', lineHeight: 16, color: palette.grey3 },
});
