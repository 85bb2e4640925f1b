import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';

type EditScreenProps = {
  heading: string;
  headingTestID?: string;
  /** Stands below the heading. */
  body?: string;
  /** What `useAccountForm` gives. */
  form: { submit: () => void; isBusy: boolean; message?: string; verificationSheet?: ReactNode };
  /** There is something to save. */
  canSave?: boolean;
  buttonTestID?: string;
  /** The fields, and what there is to say about them. */
  children: ReactNode;
};

/** A page that changes one thing of the customer's account. */
export const EditScreen = ({ form, canSave = true, children, ...props }: EditScreenProps) => (
  <ScreenContainer bottom>
    <ScrollContainer contentContainerStyle={styles.content}>
      <HeaderBodyText body={props.body} header={props.heading} testID={props.headingTestID} />
      {children}
      <FormError>{form.message}</FormError>
    </ScrollContainer>
    <BottomBar>
      <Button
        center
        disabled={!canSave}
        large
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID={props.buttonTestID}
        variant="contained"
      >
        Save Changes
      </Button>
    </BottomBar>
    {form.verificationSheet}
  </ScreenContainer>
);

const styles = StyleSheet.create({ content: { gap: theme.spacing(2) } });
