/*
 * Lets a typed number take the place of a scanned one. The text lives in local state, and both the
 * keyboard's submit key and the button send it through submit to onRead, in the shape that the
 * camera's reads have.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReadBarcode } from '#/platform/barcodeCamera';
import { Button } from '#/ui/buttons/Button';
import { TextField } from '#/ui/fields/TextField';
import { theme } from '#/ui/theme/theme';

const EAN_13 = /^\d{13}$/;

/** Takes the number below a barcode where no camera can read it. */
export function BarcodeField({ onRead }: { onRead: (code: ReadBarcode) => void }) {
  const [number, setNumber] = useState('');

  function submit() {
    // Spaces and hyphens may be typed as they are printed: "978 0-00-000000-2" becomes
    // "9780000000002".
    const data = number.replace(/[\s-]/g, '');
    // Any other length is still handed on, as 'unknown', so that the owner can answer it with a
    // message.
    onRead({ type: EAN_13.test(data) ? 'ean13' : 'unknown', data });
  }

  return (
    <View style={styles.form}>
      <TextField
        autoFocus
        inputMode="numeric"
        label="Number with 13 digits"
        onChange={setNumber}
        onSubmitEditing={submit}
        value={number}
      />
      <Button center maxWidth onPress={submit} style={styles.button} variant="contained">
        Find
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 360, gap: theme.spacing(2) },
  button: { padding: theme.spacing(2) },
});
