/*
 * Shows a sheet with the steps that get an order processed without tax. It is text only and
 * neither reads nor changes the order. The caller holds the open state, which passes through to
 * the modal together with the dismiss callback.
 */
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The array's order is the order shown: positions 0 and 1 get the numbers 1 and 2. Each text is
 * also its React key, so no two steps may be the same. The fax number is put in once, when the
 * module loads, so a later change to the config wouldn't reach the text.
 */
const STEPS = [
  `Fax your tax exemption certificate to ${deployment.taxDeskFaxNumber}. You must include your order number with the fax. If we don't receive your tax exemption certificate within 72 hours, your order will process with applicable sales tax.`,
  'Once we receive your tax exemption certificate, we will process your order within 24 hours.',
];

/** Tells what has to be done for an order without tax. */
export const TaxExemp = (sheet: { isOpen: boolean; onDismiss: () => void }) => (
  <ModalControl {...sheet} header={<SheetTitle text="The Exemption Details" />}>
    <View style={styles.content}>
      <Text style={styles.text}>
        To ensure that we are able to process your order as tax exempt, please follow these steps:
      </Text>
      <Text accessibilityRole="header" style={styles.heading}>
        What do I have to do?
      </Text>
      {STEPS.map((step, position) => (
        <View key={step} style={styles.step}>
          <Text style={styles.text}>{position + 1}.</Text>
          <Text style={[styles.text, styles.wrapping]}>{step}</Text>
        </View>
      ))}
    </View>
  </ModalControl>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2), paddingBottom: spacing(3) },
  heading: { ...typography.subTitle1, color: palette.grey1 },
  step: { flexDirection: 'row', gap: spacing(1) },
  text: { ...typography.body1, lineHeight: 24, color: palette.grey2 },
  wrapping: { flex: 1 },
});
