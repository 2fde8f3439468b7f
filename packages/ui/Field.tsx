import { TextInput } from 'react-native';
import type { FieldProps } from './platformPairs';

/** React Native's field. What is coloured takes the place of its value. */
export const Field = ({ coloured, value, ...props }: FieldProps) =>
  coloured ? <TextInput {...props}>{coloured}</TextInput> : <TextInput {...props} value={value} />;
