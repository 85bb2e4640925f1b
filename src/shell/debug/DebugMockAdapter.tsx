import { RadioButton } from '#/ui/fields/RadioButton';
import { TextField } from '#/ui/fields/TextField';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useMockAdapterContext } from './MockAdapterContext';

/** Describes a reply that is to take the place of a backend's. */
export function DebugMockAdapter() {
  const { spacing, typography } = useTheme();
  const mock = useMockAdapterContext();

  const toggle = () => {
    if (mock.enabled) mock.resetMockAdapter();
    mock.setEnabled(!mock.enabled);
  };

  return (
    <ScrollContainer contentContainerStyle={{ gap: spacing(2) }}>
      <Text accessibilityRole="header" style={typography.heading3}>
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
      <Text style={typography.subTitle2}>Optional:</Text>
      <TextField
        label="Response Body"
        multiline
        numberOfLines={10}
        textAlignVertical="top"
        value={mock.responseBody}
        onChange={mock.setResponseBody}
      />
      <Text style={typography.subTitle2}>Response:</Text>
      <Text style={typography.body2}>{mock.response || '[null]'}</Text>
    </ScrollContainer>
  );
}
