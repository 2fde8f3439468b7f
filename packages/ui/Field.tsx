import { TextInput } from 'react-native';
import type { FieldProps } from './platformPairs';

/** React Native's `TextInput`. On phones coloured text is passed as its children. */
export const Field = ({ coloured, value, ...props }: FieldProps) =>
  coloured ? <TextInput {...props}>{coloured}</TextInput> : <TextInput {...props} value={value} />;
