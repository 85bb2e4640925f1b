import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { theme } from '#/ui/theme/theme';

/** Stands in a sheet whose content raised, with a way out of it. */
export const SheetFailure = ({ onRetry, onClose }: { onRetry: () => void; onClose: () => void }) => (
  <View style={styles.sheet}>
    <LoadFailure isSection onRetry={onRetry} title="This can't be shown." />
    <Button center linkGreen onPress={onClose}>
      Close
    </Button>
  </View>
);

const styles = StyleSheet.create({
  sheet: { padding: theme.spacing(2), backgroundColor: theme.palette.white },
});
