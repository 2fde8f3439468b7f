import { Modal, View } from 'react-native';
import type { LayerProps } from './layerProps';

/** Lies over the whole app. Nothing below it can be reached while it is there. */
export const Layer = ({ role = 'dialog', onDismiss, children, ...props }: LayerProps) => (
  <Modal transparent statusBarTranslucent animationType="none" onRequestClose={onDismiss}>
    <View role={role} aria-modal accessibilityViewIsModal {...props} style={{ flex: 1 }}>
      {children}
    </View>
  </Modal>
);
