import type { AccessibilityRole, AccessibilityState } from 'react-native';

const CHECKED: AccessibilityRole[] = ['radio', 'checkbox', 'switch'];

/** A browser tells what has been chosen in the way of its role: a box is checked, a tab selected, a button pressed. */
export function ariaState(role: AccessibilityRole, state: AccessibilityState) {
  const isOn = state.checked ?? state.selected;
  return {
    'aria-disabled': state.disabled,
    'aria-busy': state.busy,
    'aria-expanded': state.expanded,
    'aria-checked': CHECKED.includes(role) ? isOn : undefined,
    'aria-selected': role === 'tab' ? isOn : undefined,
    'aria-pressed': role === 'button' ? isOn : undefined,
  };
}
