import { Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { theme } from '#/ui/theme/theme';

const { white, grey5, linkGreen } = theme.palette;

const colors = {
  thumbColor: white,
  // A browser has another one for the knob of a switch that is on.
  activeThumbColor: white,
  trackColor: { false: grey5, true: linkGreen },
};

/** Turns something on or off at once. */
export const Switch = (props: SwitchProps) => <NativeSwitch {...colors} {...props} />;
