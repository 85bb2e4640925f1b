import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type FormScreenProps = PropsWithChildren<{
  heading: string;
  headingTestID: string;
  /** The text of the button that sends the form. */
  button: string;
  buttonTestID: string;
  isBusy: boolean;
  onSubmit: () => void;
}>;

/** A heading, the fields below it, and at the bottom of the screen the button that sends them. */
export function FormScreen(props: FormScreenProps) {
  const { heading, headingTestID, button, buttonTestID, isBusy, onSubmit, children } = props;
  return (
    <ScreenContainer bottom>
      <ScrollContainer contentContainerStyle={styles.content} withAnchor>
        <Text accessibilityRole="header" style={theme.typography.heading2} testID={headingTestID}>
          {heading}
        </Text>
        {children}
      </ScrollContainer>
      <Button
        accessibilityRole="button"
        isAnchor
        onPress={onSubmit}
        showSpinner={isBusy}
        testID={buttonTestID}
        variant="contained"
      >
        {button}
      </Button>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, paddingTop: 24 } });
