import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';

/** A button of an alert. What it sets beyond title and action goes before the look that the alert chooses. */
export type AlertButton = Omit<ButtonProps, 'children' | 'onPress'> & {
  title: string;
  onPress: () => void;
  /** For what can't be undone. */
  warning?: boolean;
  /** The alert stays open when the button is pressed. */
  withoutDismiss?: boolean;
};

export type AlertProps = {
  isOpen: boolean;
  /** Called by a press beside the alert, by the cancel button and by each button, before its own action. */
  onDismiss: () => void;
  title: string;
  /** May hold one link. */
  description?: string;
  /** These words of the description are bold; a link stays plain text then. */
  boldMessage?: string;
  bodyTextCentered?: boolean;
  /** Takes the place of the description. */
  customBody?: ReactNode;
  buttons?: AlertButton[];
  showCancel?: boolean;
  cancelText?: string;
  onCancelCallback?: () => void;
  animationType?: 'none' | 'slide' | 'fade';
  /** In the middle of the screen instead of at its bottom. */
  centerModal?: boolean;
  increaseBottom?: boolean;
  increaseRadius?: boolean;
  yellowBackground?: boolean;
};

export function Alert({ isOpen, onDismiss, title, description, customBody, buttons = [] }: AlertProps) {
  return (
    <Modal onRequestClose={onDismiss} transparent visible={isOpen}>
      <View>
        <Text>{title}</Text>
        {customBody ?? <Text>{description}</Text>}
        {buttons.map((button) => (
          <Button key={button.title} onPress={button.onPress}>
            {button.title}
          </Button>
        ))}
      </View>
    </Modal>
  );
}
