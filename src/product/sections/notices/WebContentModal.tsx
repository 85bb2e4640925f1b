import { CQContentRenderGate } from '#/content/CQContent';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';

type WebContentModalProps = {
  isOpen: boolean;
  onDismiss: () => void;
  header: string;
  /** The address of managed content. */
  url: string;
};

/** Something that the shop's editors wrote, in a sheet. */
export const WebContentModal = ({ isOpen, onDismiss, header, url }: WebContentModalProps) => (
  <ModalControl fullContent header={<SheetTitle text={header} />} isOpen={isOpen} onDismiss={onDismiss}>
    <CQContentRenderGate cqContent={{ source: url }} isNoResponsiveCss onPressLink={onDismiss} />
  </ModalControl>
);
