/*
 * Frames the choice of a billing address so that a form can treat it like one of its fields. The
 * ids lead to the field's error, shown above the content, and the ref lets the form focus the area
 * without knowing which controls are inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useFieldError } from '#/ui/fields/fieldErrors';
import type { Focusable } from '#/ui/fields/formTypes';
import { useFocusTarget } from '#/ui/fields/useFocusTarget';

type BillingAreaProps = {
  formId?: string;
  formFieldId?: string;
  inputRef?: (control: Focusable | null) => void;
  children: ReactNode;
};

/** Where a form asks for the billing address. The form leads here when there is none. */
export function BillingArea({ formId, formFieldId, inputRef, children }: BillingAreaProps) {
  const area = useFocusTarget(inputRef);
  const error = useFieldError(formId, formFieldId);
  return (
    <View ref={area} style={styles.column} tabIndex={-1}>
      {error && <FormHelperText error>{error}</FormHelperText>}
      {children}
    </View>
  );
}

/**
 * With `tabIndex` -1 the area takes the focus from code but not from the Tab key; the outline is
 * turned off so that this focus draws no frame.
 */
const styles = StyleSheet.create({ column: { gap: 16, outlineWidth: 0 } });
