import { Text, type TextProps } from 'react-native';

/**
 * React Native's `Text` for messages that nobody may miss. Browsers announce an alert by its role.
 */
export const AlertText = (props: TextProps) => <Text role="alert" {...props} />;
