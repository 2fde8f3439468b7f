import { Text, type TextProps } from 'react-native';

/** React Native's text, for what nobody may miss. A browser says by itself what is an alert. */
export const AlertText = (props: TextProps) => <Text role="alert" {...props} />;
