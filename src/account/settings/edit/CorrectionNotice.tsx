import { StyleSheet, View } from 'react-native';
import { FormError } from '#/ui/fields/FormError';

type CorrectionNoticeProps = { form: { fieldErrors: unknown[] }; testID?: string };

/** Says above the fields that some are wrong. It has its room from the start, so that none moves under the finger. */
export const CorrectionNotice = ({ form, testID }: CorrectionNoticeProps) => (
  <View style={styles.room}>
    <FormError testID={testID}>
      {form.fieldErrors.length > 0 ? 'Please correct the errors below to continue' : undefined}
    </FormError>
  </View>
);

const styles = StyleSheet.create({ room: { height: 20, marginVertical: -8 } });
