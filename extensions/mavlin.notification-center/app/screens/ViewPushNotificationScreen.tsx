import { getRouteParams, I18n, type AppState, type ScreenProps } from '@mavlin/core';
import { Button, Caption, Row, Screen, ScrollView, Text, View } from '@mavlin/ui';
import { getShortcut } from 'mavlin.application';
import { getShortcutTitle, goBack } from 'mavlin.navigation';
import { useSelector } from 'react-redux';
import { forAdministrators } from '../components/forAdministrators';
import { ext } from '../ext';
import { formatDeliveryTime } from '../services/formatTimes';
import { toOption } from '../services/formOptions';
import { toForm } from '../services/scheduledNotification';
import type { ScheduledNotification } from '../state';

const text = (key: string) => I18n.t(ext(`pushNotifications${key}`));

/** A message that has been sent. */
function ViewPushNotification(props: ScreenProps) {
  const { notification } = getRouteParams<{ notification: ScheduledNotification }>(props);
  const form = notification && toForm(notification);
  const shortcut = useSelector((state: AppState) =>
    form?.shortcutId ? getShortcut(state, form.shortcutId) : undefined,
  );
  if (!form) return null;
  const rows = {
    AudienceDropdownPlaceholder: toOption(form.audience).title,
    DatePickerCaption: formatDeliveryTime(notification.deliveryTime),
    CreatePushTargetTypeCaption: text(`Option.${form.target}`),
    UrlPickerCaption: form.url,
    ShortcutPickerCaption: shortcut && getShortcutTitle(shortcut),
    CreatePushTitleLabel: form.title,
    CreatePushMessageLabel: form.message,
  };

  return (
    <Screen styleName="paper with-home-indicator-padding">
      <ScrollView>
        {Object.entries(rows).map(
          ([label, value]) =>
            !!value && (
              <Row key={label}>
                <View styleName="vertical">
                  <Caption>{text(label)}</Caption>
                  <Text>{value}</Text>
                </View>
              </Row>
            ),
        )}
      </ScrollView>
      <Button styleName="secondary md-gutter" onPress={goBack}>
        <Text>{text('ViewPushScreenCloseButton')}</Text>
      </Button>
    </Screen>
  );
}

export const ViewPushNotificationScreen = forAdministrators(
  ViewPushNotification,
  'ViewPushScreenTitle',
);
