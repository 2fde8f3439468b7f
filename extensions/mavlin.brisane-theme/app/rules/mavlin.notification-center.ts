import {
  changeColorAlpha,
  createScopedResolver,
  defineRules,
  responsiveHeight,
  responsiveWidth,
  type Style,
} from '@mavlin/theme';
import { textFont } from './textFont';

const resolve = createScopedResolver('mavlin.notification-center');

export function rules(): Style {
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small');
  const medium = gutter('medium');
  const large = gutter('large');
  const messageColor = resolve('notificationMessageColor');
  const timestamp = { color: resolve('notificationTimestampColor') };
  const line = resolve('lineColor');
  const paper = resolve('paperColor');
  const featured = resolve('featuredColor');
  const buttonColor = resolve('buttonBackgroundColor');
  const onButton = resolve('buttonText.color');

  const page = { contentContainer: { padding: medium, gap: medium } };
  const subtitle = { textAlign: 'center' };
  const timePickerButton = {
    alignSelf: 'center',
    backgroundColor: resolve('primaryButtonBackgroundColor'),
  };
  const confirmButton = { alignSelf: 'center', minWidth: '40%', marginTop: responsiveHeight(24) };
  const restoreIconTintColor = {
    color: changeColorAlpha(resolve<string>('mavlin.navigation', 'navBarIconsColor') ?? '', 0.6),
  };
  const label = resolve<Style>('inputLabelText');
  const round = responsiveWidth(140);

  return defineRules({
    'mavlin.notification-center.NotificationRow': {
      message: { color: messageColor },
      unreadMessage: { color: messageColor, ...textFont(resolve, 'text', 'bold') },
      timestamp,
      noImage: {
        width: 67,
        height: 67,
        marginRight: medium,
        borderRadius: 4,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: resolve('primaryButtonBackgroundColor'),
      },
      noImageIcon: { color: featured },
      dot: {
        width: 10,
        height: 10,
        borderRadius: 5,
        marginLeft: medium,
        backgroundColor: featured,
      },
    },
    'mavlin.notification-center.NotificationDetailsScreen': {
      page: {
        contentContainer: { alignItems: 'center', paddingVertical: medium, paddingBottom: large },
      },
      title: {
        color: resolve('notificationTitleColor'),
        textAlign: 'center',
        marginHorizontal: medium,
        marginBottom: small,
      },
      timestamp,
      message: { container: { alignSelf: 'stretch' }, baseFont: { color: messageColor } },
      viewButton: { minWidth: '40%' },
    },

    'mavlin.notification-center.SettingDetailsNavigationItem': {
      row: { minHeight: 60 },
      icon: { color: timestamp.color },
    },
    'mavlin.notification-center.ReminderSettingsScreen': {
      page,
      subtitle,
      timePickerButton,
      confirmButton,
      restoreIconTintColor,
    },
    'mavlin.notification-center.NotificationDailySettingsScreen': {
      page,
      subtitle,
      timePickerButton,
      confirmButton,
      restoreIconTintColor,
      // With a large font the two wrap onto separate lines.
      ends: { flexWrap: 'wrap', gap: medium },
      end: { flexBasis: 'auto', gap: small },
    },

    'mavlin.notification-center.ManageNotificationPermissionScreen': {
      container: { flex: 1, paddingHorizontal: medium },
      content: { alignItems: 'center' },
      title: { marginVertical: large, textAlign: 'center' },
      description: { marginTop: medium, marginBottom: large, textAlign: 'center' },
      toggleButton: {
        width: round,
        height: round,
        borderRadius: round / 2,
        marginTop: responsiveHeight(60),
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: buttonColor,
      },
      toggleButtonText: { marginTop: small, color: onButton },
      toggleButtonIcon: {
        color: onButton,
        width: responsiveWidth(48),
        height: responsiveWidth(48),
      },
    },

    'mavlin.notification-center.KeyboardAwareScreen': {
      mainContainer: { flex: 1 },
      container: { contentContainer: { padding: medium } },
      label,
      footer: { gap: medium, paddingHorizontal: medium, paddingVertical: small },
    },
    'mavlin.notification-center.SegmentedControl': {
      container: {
        flexDirection: 'row',
        padding: 4,
        borderWidth: 1,
        borderColor: line,
        borderRadius: 6,
      },
      option: { flex: 1, minHeight: 44, justifyContent: 'center', borderRadius: 4 },
      active: { backgroundColor: buttonColor },
      title: { textAlign: 'center', ...textFont(resolve, 'text', 'bold') },
      activeTitle: { color: onButton },
    },
    'mavlin.notification-center.DropdownPicker': {
      label,
      container: {
        justifyContent: 'space-between',
        borderWidth: 1,
        borderRadius: 6,
        borderColor: resolve('inputBorderColor'),
        backgroundColor: resolve('inputBackgroundColor'),
        paddingHorizontal: 12,
        selectedOption: { ...textFont(resolve, 'text') },
      },
    },
    'mavlin.notification-center.TextInput': {
      label,
      multiline: { height: 110, textAlignVertical: 'top' },
    },
    'mavlin.notification-center.PushNotificationCard': {
      container: {
        marginHorizontal: medium,
        marginTop: medium,
        padding: medium,
        borderWidth: 1,
        borderColor: line,
        borderRadius: 6,
        backgroundColor: paper,
      },
      title: { marginBottom: small },
      footerContainer: { gap: small, marginTop: medium },
      icon: { color: timestamp.color, fontSize: 20 },
    },
  });
}
