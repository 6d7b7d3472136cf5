import { ModalOverlay } from './ModalOverlay';
import { ModalUnderlay, type ModalUnderlayProps } from './ModalUnderlay';

/** A white panel over the darkened screen; `style` is the panel's. */
export const ConfirmModal = ({ children, style, ...props }: ModalUnderlayProps) => (
  <ModalUnderlay {...props}>
    <ModalOverlay style={style} testID={props.testID}>
      {children}
    </ModalOverlay>
  </ModalUnderlay>
);
