import { TextInput } from 'react-native';
import { platform } from '@mavlin/device';
import type { FieldProps } from './platformPairs';

/**
 * React Native's `TextInput`. On phones coloured text is passed as its children. Android moves the
 * cursor before it shows new children, but not before it shows a new value. So a text that comes
 * with a new cursor is the value, and is coloured once the cursor has moved.
 */
export function Field({ coloured, value, ...props }: FieldProps) {
  const isMovingCursor = platform === 'android' && !!props.selection;
  if (!coloured || isMovingCursor) return <TextInput {...props} value={value} />;
  return <TextInput {...props}>{coloured}</TextInput>;
}
