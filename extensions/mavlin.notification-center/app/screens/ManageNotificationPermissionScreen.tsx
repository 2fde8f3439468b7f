import { useEffect, useLayoutEffect, useState } from 'react';
import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { onAppState } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, Screen, ScrollView, Text, Title, TouchableOpacity, View } from '@mavlin/ui';
import {
  checkNotifications,
  openSettings,
  requestNotifications,
  RESULTS,
} from 'mavlin.permissions';
import { ext } from '../ext';
import { text } from '../texts';

interface Props extends ScreenProps {
  style: {
    container?: Style;
    content?: Style;
    title?: Style;
    description?: Style;
    toggleButton?: Style;
    toggleButtonIcon?: Style;
    toggleButtonText?: Style;
  };
}

/**
 * The permission for notifications. Checked again when the user comes back, perhaps from the
 * phone's settings.
 */
function usePermissionStatus() {
  const [status, setStatus] = useState<string>();

  useEffect(() => {
    const check = () => {
      checkNotifications().then(
        (found) => {
          setStatus(found.status);
        },
        (error: unknown) => {
          console.warn('Check push notification permissions failed:', error);
        },
      );
    };

    check();

    return onAppState((state) => {
      if (state === 'active') check();
    });
  }, []);

  return [status, setStatus] as const;
}

function PlainManageNotificationPermissionScreen({ navigation, route, style }: Props) {
  const { onComplete } = getRouteParams<{ onComplete: () => void }>({ route });
  const [status, setStatus] = usePermissionStatus();

  useLayoutEffect(() => {
    if (!onComplete) return;
    navigation?.setOptions({ title: text('pushPermissionScreenTitle'), headerLeft: () => null });
  }, [navigation, onComplete]);

  const canAsk = status === RESULTS.DENIED;

  const change = async () => {
    if (canAsk) setStatus((await requestNotifications()).status);
    else if (status === RESULTS.BLOCKED || status === RESULTS.GRANTED) await openSettings();
  };

  return (
    <Screen styleName="paper with-home-indicator-padding">
      <View style={style.container}>
        <ScrollView>
          <View style={style.content}>
            <Title style={style.title}>{text('pushPermissionScreenHeading')}</Title>
            <Text style={style.description}>{text('pushPermissionScreenDescription')}</Text>
            <TouchableOpacity
              onPress={() => change().catch(console.warn)}
              style={style.toggleButton}
            >
              <Icon name="notifications" style={style.toggleButtonIcon} />
              <Text styleName="center" style={style.toggleButtonText}>
                {text(
                  canAsk
                    ? 'pushPermissionScreenEnableButton'
                    : 'pushPermissionScreenGoToSettingsButton',
                )}
              </Text>
            </TouchableOpacity>
          </View>
        </ScrollView>
        {onComplete && (
          <Button styleName="confirmation full-width md-gutter-bottom" onPress={onComplete}>
            <Text>{text('pushPermissionScreenContinueButton')}</Text>
          </Button>
        )}
      </View>
    </Screen>
  );
}

/**
 * Explains what notifications are for and requests the permission. At the first launch it has a
 * button to continue, with or without the permission.
 */
export const ManageNotificationPermissionScreen = connectStyle(
  ext('ManageNotificationPermissionScreen'),
)(PlainManageNotificationPermissionScreen);
