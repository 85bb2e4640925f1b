import { type Ref, useContext } from 'react';
import {
  type GestureResponderEvent,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewInstance,
} from 'react-native';
import { boxKeys } from '#/ui/pressKeys';
import { OnWork } from '#/ui/screens/onWork';
import { ariaState } from './ariaState';
import { imageButton } from './imageButton';
import { notePress } from './lastPress';
import { TouchMargin } from './TouchMargin';

export type TouchableProps = Omit<TouchableOpacityProps, 'activeOpacity'> & { ref?: Ref<ViewInstance> };

/**
 * An area that fades at the first touch. Without `onPress`, or `disabled`, it takes no presses and stays as it is. One that
 * isn't `accessible` is for fingers alone: a keyboard passes over it as well.
 */
export function Touchable({
  accessibilityRole = 'button',
  accessibilityState,
  disabled = false,
  onPress,
  style,
  children,
  ...props
}: TouchableProps) {
  const onWork = useContext(OnWork);
  const press = (event: GestureResponderEvent) => {
    notePress(event);
    onWork?.();
    onPress?.(event);
  };
  const pressHandler = disabled || !onPress ? undefined : press;
  const role = accessibilityRole === 'imagebutton' ? imageButton : accessibilityRole;
  return (
    <TouchableOpacity
      delayPressIn={0}
      focusable={props.accessible}
      {...props}
      accessibilityRole={role}
      {...boxKeys(role)}
      {...ariaState(role, { disabled, ...accessibilityState })}
      activeOpacity={pressHandler ? 0.5 : 1}
      onPress={pressHandler}
      style={[styles.area, !pressHandler && styles.resting, style]}
    >
      {pressHandler && <TouchMargin around={props.hitSlop} />}
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // The ring that a browser draws around what has the focus keeps off the letters.
  area: { outlineOffset: 2 },
  resting: { cursor: 'auto' },
});
