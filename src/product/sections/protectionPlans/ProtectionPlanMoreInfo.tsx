/*
 * Compares the standard warranty with a protection plan in a table inside a sheet. The table is
 * built from rows of a feature and two cells, with the warranty in the first and the plan in the
 * second. The accidents come from the same list that the offer sheet uses, so a new one appears in
 * both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CoveredBy, PlanTerms } from './CoveredBy';
import { ACCIDENTS } from './coverage';
import { PlanSheet } from './PlanSheet';

/**
 * The parent owns the open state; this component just reports the dismissal.
 */
type ProtectionPlanMoreInfoProps = { shouldOpenModal: boolean; closeWarrantyModal: () => void };

/** What a protection plan adds to the warranty that every device has. */
export const ProtectionPlanMoreInfo = ({ shouldOpenModal, closeWarrantyModal }: ProtectionPlanMoreInfoProps) => (
  <PlanSheet height="90%" isOpen={shouldOpenModal} onDismiss={closeWarrantyModal}>
    <CoveredBy />
    <PlanTerms />
    <View>
      <Row isHeader feature={<Text style={styles.bold}>Features</Text>}>
        <PlanName name="Standard Warranty" term="(1 Year)" />
        <PlanName name="PAGELYN Protect™" term="(2 or 3 Years)" />
      </Row>
      {['Customer Support', 'Mechanical Breakdowns'].map((feature) => (
        <Row feature={<Text style={styles.bold}>{feature}</Text>} key={feature}>
          <Sign isIncluded />
          <Sign isIncluded />
        </Row>
      ))}
      <Row feature={<Text style={styles.bold}>Accident Damage</Text>} isOpen />
      {ACCIDENTS.map((accident, position) => (
        <Row
          feature={<Text style={styles.text}>{accident}</Text>}
          isOpen={position < ACCIDENTS.length - 1}
          key={accident}
        >
          <Sign isIncluded={false} />
          <Sign isIncluded />
        </Row>
      ))}
    </View>
  </PlanSheet>
);

/** A row of the comparison; the next one belongs to an open one. */
type RowProps = { feature: ReactNode; children?: ReactNode; isHeader?: boolean; isOpen?: boolean };

/**
 * A row is closed by a rule and extra space unless `isOpen` is set. "Accident Damage" and the
 * accidents below it are open, so they read as one group; of three accidents, positions 0 and 1
 * are open and position 2 closes the group. `header` comes after `closed` because it only
 * recolours the rule that `closed` draws.
 */
const Row = ({ feature, children, isHeader, isOpen }: RowProps) => (
  <View style={[styles.row, !isOpen && styles.closed, isHeader && styles.header]}>
    <View style={styles.feature}>{feature}</View>
    {children}
  </View>
);

/**
 * Shares the `plan` style with `Sign`, which keeps the names right above the signs of their
 * column.
 */
const PlanName = ({ name, term }: { name: string; term: string }) => (
  <View style={styles.plan}>
    <Text style={[styles.bold, styles.centered]}>{name}</Text>
    <Text style={[styles.text, styles.centered]}>{term}</Text>
  </View>
);

/**
 * Neither the checkmark nor the drawn dash has any text, so the label tells a screen reader what
 * the cell means.
 */
const Sign = ({ isIncluded }: { isIncluded: boolean }) => (
  <View accessible accessibilityLabel={isIncluded ? 'included' : 'not included'} style={styles.plan}>
    {isIncluded ? <Icon source={icons.checkmarkGreen} /> : <View style={styles.dash} />}
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * The widths make up a full row: 40% for the feature and 30% for each of two cells. A third column
 * would need all of them changed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing(0.75) },
  closed: {
    paddingBottom: spacing(1.5),
    marginBottom: spacing(0.75),
    borderBottomWidth: 1,
    borderColor: palette.grey5,
  },
  header: { borderColor: palette.grey2 },
  feature: { width: '40%' },
  plan: { width: '30%', minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  dash: { width: 12, height: 2, backgroundColor: palette.grey4 },
  bold: { ...typography.subTitle2, color: palette.grey1 },
  text: { ...typography.body2, color: palette.grey2 },
  centered: { textAlign: 'center' },
});
