import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@mavlin/ui';
import { layer } from './layer';
import { MenuButton } from './MenuButton';

interface MenuProps {
  onDismissPress: () => void;
  onReloadPress: () => void;
  onClosePress: () => void;
  onScreenshotPress: () => void;
}

export const Menu = memo(function Menu({
  onDismissPress,
  onReloadPress,
  onClosePress,
  onScreenshotPress,
}: MenuProps) {
  return (
    <View style={layer.dimmed}>
      <TouchableOpacity aria-label="Close" style={styles.close} onPress={onClosePress}>
        <Icon name="close" style={{ color: 'white' }} />
      </TouchableOpacity>
      <ScrollView contentContainerStyle={styles.middle}>
        <Text style={{ ...styles.text, fontSize: 25, lineHeight: 32 }}>
          This is a preview of the mobile app screen
        </Text>
        <Text style={{ ...styles.text, ...styles.paragraph }}>
          You can change design and elements only within the Mavlin builder platform. This preview
          is here to help you visualize how your app will look like on mobile screen.
        </Text>
        <Text style={{ ...styles.text, ...styles.paragraph }}>
          To hide this message shake your device. If you want to go back to list of apps press
          button below
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <MenuButton text="Screenshot the preview" onPress={onScreenshotPress} />
        <MenuButton text="Restart the preview" onPress={onReloadPress} />
        <MenuButton secondary text="Go back to push notifications" onPress={onDismissPress} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // The padding makes the button large enough for a finger; the margins keep the icon 22 points
  // from the edges.
  close: { alignSelf: 'flex-start', marginTop: 12, marginLeft: -10, padding: 10 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  text: { color: 'white', textAlign: 'center' },
  paragraph: { fontSize: 16, lineHeight: 24, marginTop: 30, marginBottom: 9 },
  buttons: { marginBottom: 22 },
});
