/*
 * Draws alerts and prompts as modal dialogs of the page. The exported functions only prepare the
 * texts, buttons and fields; `open` builds the element, puts it into the document and shows it.
 * Nothing is returned: an answer comes back through the `onPress` of the clicked button. Until
 * that click the dialog counts as a cover for `backButton`, so a step back runs its empty callback
 * and leaves it standing.
 */
import type { AlertButton, Prompt, Typed } from './alerts';
import { backButton } from './backButton';
import { phoneSystem } from './os';

export type { AlertButton, Prompt, Typed };

/**
 * Goes into each dialog as a style element of its own, so the rules leave the page together with
 * it.
 */
const STYLES = `
  .system-alert { width: 270px; padding: 0; border: 0; border-radius: 14px; overflow: hidden; text-align: center;
    font: 13px/1.35 system-ui, sans-serif; color: #000; background: #f6f6f6; box-shadow: 0 12px 40px rgb(0 0 0 / 25%) }
  .system-alert::backdrop { background: rgb(0 0 0 / 40%) }
  .system-alert h2 { margin: 20px 16px 4px; font-size: 17px; font-weight: 600; overflow-wrap: anywhere }
  .system-alert p { margin: 0 16px; white-space: pre-line }
  .system-alert input { display: block; box-sizing: border-box; width: calc(100% - 32px); margin: 12px 16px 0;
    padding: 7px; border: 1px solid #c8c8cc; border-radius: 6px; font: inherit }
  .system-alert footer { display: flex; margin-top: 20px; border-top: 1px solid #d3d3d6 }
  .system-alert footer.stacked { flex-direction: column }
  .system-alert button { flex: 1; min-height: 44px; border: 0; background: none; color: #0a7aff; font: 17px system-ui;
    cursor: pointer }
  .system-alert button + button { border-left: 1px solid #d3d3d6 }
  .system-alert .stacked button + button { border-left: 0; border-top: 1px solid #d3d3d6 }
  .system-alert .cancel { font-weight: 600 }
  .system-alert .destructive { color: #ff3b30 }
`;

/** A browser has no alerts with buttons of one's own: a dialog of the page stands in. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) {
  open({ title, message, buttons, inputs: [] });
}

export function showPrompt({ title, message = '', kind, buttons }: Prompt) {
  if (phoneSystem !== 'ios') return;
  // Both fields are made whatever the kind: one that isn't shown keeps its empty value, so
  // 'secure-text' gives an empty login.
  const login = input('text', 'Login');
  const password = input('password', 'Password');
  open({
    title,
    message,
    inputs: kind === 'login-password' ? [login, password] : [password],
    buttons: buttons.map((button) => ({
      ...button,
      // The fields are read at the press, and keep their text although `open` has taken them off
      // the page by then.
      onPress: () => button.onPress?.({ login: login.value, password: password.value }),
    })),
  });
}

type Dialog = { title: string; message: string; buttons: AlertButton[]; inputs: HTMLInputElement[] };

function open({ title, message, buttons, inputs }: Dialog) {
  const dialog = element('dialog', 'system-alert');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  // Like the phone's, it goes away by one of its buttons only.
  const uncover = backButton.cover(() => {});
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  // Two buttons share a row; a third puts them all in a column.
  const footer = element('footer', buttons.length > 2 ? 'stacked' : '');
  footer.append(
    ...buttons.map(({ text, style = 'default', onPress }) => {
      const button = element('button', style, text);
      // The dialog and its cover go first, so that `onPress` can open another dialog or change
      // screens.
      button.addEventListener('click', () => {
        dialog.remove();
        uncover();
        onPress?.();
      });
      return button;
    }),
  );
  dialog.append(element('style', '', STYLES), element('h2', '', title), element('p', '', message), ...inputs, footer);
  document.body.append(dialog);
  // Throws unless the dialog is already in the document, so it comes after `append`.
  dialog.showModal();
}

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, className: string, text = '') {
  const made = document.createElement(name);
  made.className = className;
  // Set as text, so markup in a title or message is shown and not run.
  made.textContent = text;
  return made;
}

function input(type: string, label: string) {
  const made = element('input', '');
  made.type = type;
  made.placeholder = label;
  made.setAttribute('aria-label', label);
  return made;
}
