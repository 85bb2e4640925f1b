import { StyleSheet } from 'react-native';
import { RadioButton } from '#/ui/fields/RadioButton';
import { TextField } from '#/ui/fields/TextField';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useMockAdapterContext } from './MockAdapterContext';

/** Describes a reply that is to take the place of a backend's. */
export function DebugMockAdapter() {
  const mock = useMockAdapterContext();

  const toggle = () => {
    if (mock.enabled) mock.resetMockAdapter();
    mock.setEnabled(!mock.enabled);
  };

  return (
    <ScrollContainer contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        Mock Adapter
      </Text>
      <RadioButton checkboxStyle text selected={mock.enabled} onPress={toggle}>
        Enable Mock Adapter
      </RadioButton>
      <TextField label="URL" placeholder="Enter API Endpoint" value={mock.endpoint} onChange={mock.setEndpoint} />
      <TextField
        label="Response Code"
        placeholder="Enter Response Code"
        keyboardType="numeric"
        value={String(mock.responseCode)}
        onChange={mock.setResponseCode}
      />
      <Text style={styles.label}>Optional:</Text>
      <TextField
        label="Response Body"
        multiline
        numberOfLines={10}
        textAlignVertical="top"
        value={mock.responseBody}
        onChange={mock.setResponseBody}
      />
      <Text style={styles.label}>Response:</Text>
      <Text style={styles.text}>{mock.response || '[null]'}</Text>
    </ScrollContainer>
  );
}

const { spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2) },
  heading: typography.heading3,
  label: typography.subTitle2,
  text: typography.body2,
});
