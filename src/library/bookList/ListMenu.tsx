/*
 * Provides the frame of a list's menu and two of its rows. It keeps no state: the caller says
 * whether the menu is open, and the rows only report a press.
 */
import type { PropsWithChildren } from 'react';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { IconLabelButton } from '#/ui/buttons/IconLabelButton';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';

type ListMenuProps = PropsWithChildren<{ isOpen: boolean; onOpen: () => void; onClose: () => void }>;

/** What can be done with a list of the customer's, behind three dots. */
export const ListMenu = ({ isOpen, onOpen, onClose, children }: ListMenuProps) => (
  <>
    <Touchable accessibilityLabel="List options" hitSlop={8} onPress={onOpen}>
      <Icon size={32} source={nav.topBar.dots} />
    </Touchable>
    <ModalControl accessibilityLabel="List options" isOpen={isOpen} onDismiss={onClose}>
      {children}
    </ModalControl>
  </>
);

/**
 * isOn is the present state, editing or public, while the labels name what a press will do: a
 * public list offers 'Make List Private'. The remaining props go to the button as they are.
 */
type RowProps = { isOn: boolean; disabled?: boolean; onPress: () => void };

export const EditRow = ({ isOn, ...press }: RowProps) => (
  <IconLabelButton icon={icons.edit} label={isOn ? 'Exit Edit' : 'Edit List'} {...press} />
);

/** Lets other readers see the list, or no longer. */
export const PrivacyRow = ({ isOn, ...press }: RowProps) => (
  <IconLabelButton
    icon={isOn ? icons.lockClosed : icons.public}
    label={isOn ? 'Make List Private' : 'Make List Public'}
    {...press}
  />
);
