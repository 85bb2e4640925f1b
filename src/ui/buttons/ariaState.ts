import type { AccessibilityRole, AccessibilityState } from 'react-native';

/** Phones know a view's state under these names too, whatever its role. */
export const ariaState = (
  _role: AccessibilityRole,
  { disabled, selected, checked, busy, expanded }: AccessibilityState,
) => ({
  'aria-disabled': disabled,
  'aria-selected': selected,
  'aria-checked': checked,
  'aria-busy': busy,
  'aria-expanded': expanded,
});
