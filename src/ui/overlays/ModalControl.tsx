import type { PropsWithChildren, ReactNode } from 'react';
import { type DimensionValue, Modal, type StyleProp, type ViewStyle } from 'react-native';

export type ModalControlProps = PropsWithChildren<{
  isOpen: boolean;
  /** Called once when the customer closes the sheet: by a swipe, the close button or a press beside it. */
  onDismiss: () => void;
  /** Stands above the scrolling body. */
  header?: ReactNode;
  /** Stands below the scrolling body. */
  footer?: ReactNode;
  /** The sheet's largest height. */
  height?: DimensionValue;
  /** The sheet is always as high as it can be. */
  fullContent?: boolean;
  /** The body has no side padding. */
  isFullWidth?: boolean;
  hideHandleBar?: boolean;
  yellowBackground?: boolean;
  /** Called when the sheet is gone from the screen. */
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
}>;

export function ModalControl({ isOpen, onDismiss, header, children, footer }: ModalControlProps) {
  return (
    <Modal onRequestClose={onDismiss} transparent visible={isOpen}>
      {header}
      {children}
      {footer}
    </Modal>
  );
}
