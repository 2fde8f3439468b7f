import { Modal, View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Button } from '../Button';
import { Text } from '../texts';
import { part, toolkitStyle, type Kit } from '../toolkitStyle';

export interface SheetOption { title: string; onPress: () => void }
export type ActionSheetProps = Styled<{
  active: boolean;
  confirmOptions?: readonly SheetOption[];
  cancelOptions?: readonly SheetOption[];
  /** The user has turned away from the sheet without a choice. */
  onDismiss: () => void;
}>;

/** A choice of what to do, sliding in from the bottom. It stays until `active` is taken back. */
export const ActionSheet = connectStyle('mavlin.ui.ActionSheet')(({ style, active, confirmOptions = [], cancelOptions = [], onDismiss }: Kit<ActionSheetProps>) => (
  <Modal transparent visible={active} onRequestClose={onDismiss}>
    <View style={toolkitStyle(part(style, 'container'))}>
      {[...confirmOptions, ...cancelOptions].map(({ title, onPress }) => <Button key={title} onPress={onPress}><Text>{title}</Text></Button>)}
    </View>
  </Modal>
));
