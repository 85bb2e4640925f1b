import { useState } from 'react';
import { TagLabel } from '#/catalog/reviews/controls/TagLabel';
import { ChoiceSheet } from './ChoiceSheet';

type SortModalProps = {
  /** The orders to choose from. */
  content: readonly string[];
  modalIsVisible: boolean;
  /** Called with the chosen order: empty without one, "reset" after a reset. */
  modalClose: (choice: string) => void;
};

export function SortModal({ content, modalIsVisible, modalClose }: SortModalProps) {
  const [choice, setChoice] = useState('');
  return (
    <ChoiceSheet
      height="30%"
      isGrowing
      isOpen={modalIsVisible}
      onClose={() => modalClose(choice)}
      onReset={() => setChoice('reset')}
      title="Sort by"
    >
      {content.map((label) => (
        <TagLabel isSelected={label === choice} key={label} onSelect={() => setChoice(label)} text={label} />
      ))}
    </ChoiceSheet>
  );
}
