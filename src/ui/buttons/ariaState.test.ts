/*
 * Checks that the browser's variant names a choice by one attribute at most, fitting the role.
 */
import type { AccessibilityRole } from 'react-native';
import { ariaState } from './ariaState.web';

test.each<[AccessibilityRole, told: string | undefined]>([
  ['button', 'aria-pressed'],
  ['radio', 'aria-checked'],
  ['checkbox', 'aria-checked'],
  ['tab', 'aria-selected'],
  ['link', undefined],
])('a browser is told once, and in its own way, that a %s has been chosen', (role, told) => {
  // Both are set, so that an attribute too many would show.
  const state = ariaState(role, { selected: true, checked: true });
  const names = Object.entries(state).flatMap(([name, value]) => (value === undefined ? [] : name));
  expect(names).toEqual(told ? [told] : []);
});
