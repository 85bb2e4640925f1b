/*
 * Shows the button that submits a cancellation, or a way to load the reasons again while there are
 * none to choose from. It keeps no state: what it shows and calls comes from the cancellation
 * object. Submitting doesn't cancel by itself as far as this bar goes; the alert opens once
 * isConfirming is true, names the chosen items, and calls confirm or dismiss. The alert stands
 * outside the choice between button and failure, so it is mounted with either.
 */
import { StyleSheet } from 'react-native';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { Alert } from '#/ui/overlays/Alert';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { theme } from '#/ui/theme/theme';
import type { Cancellation } from './useCancellation';

/** Stands below an order while the customer chooses what to cancel, and asks once more before that happens. */
export const CancellationBar = ({ cancellation }: { cancellation: Cancellation }) => (
  <BottomBar>
    {cancellation.hasReasons ? (
      <Button
        center
        large
        onPress={cancellation.submit}
        showSpinner={cancellation.isBusy}
        style={styles.submit}
        textStyle={styles.submitText}
        variant="outlined"
      >
        SUBMIT CANCELLATION
      </Button>
    ) : (
      <LoadFailure
        isSection
        onRetry={cancellation.loadReasons}
        title="The reasons to choose from couldn't be loaded."
      />
    )}
    <Alert
      buttons={[{ title: 'CONFIRM CANCELLATION', onPress: cancellation.confirm, warning: true }]}
      cancelText="NOT NOW"
      description={cancellation.chosenNames}
      isOpen={cancellation.isConfirming}
      onDismiss={cancellation.dismiss}
      title="Do you want to cancel these items?"
    />
  </BottomBar>
);

const { palette } = theme;

const styles = StyleSheet.create({
  submit: { borderColor: palette.supportingError },
  submitText: { color: palette.supportingError },
});
