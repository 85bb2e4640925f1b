import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { theme } from '#/ui/theme/theme';

/** A field and one line below it. */
const ROW_HEIGHT = theme.spacing(7) + 28;

/** The fields of a form, one below the other. Each has room for its error, so that none moves the others. */
export const FieldColumn = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    {Children.map(children, (field) => (
      <View style={{ minHeight: ROW_HEIGHT }}>{field}</View>
    ))}
  </View>
);
