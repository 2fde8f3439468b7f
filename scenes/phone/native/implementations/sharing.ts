import { device, soon } from '../host';

const links = {
  getInitialURL: () => null,
  canOpenURL: () => true,
  openURL(url: string) {
    device.handedOver.opened.push(url);
    return true;
  },
  openSettings() {
    device.handedOver.opened.push('app-settings:');
  },
};

export const LinkingManager = links;
export const IntentAndroid = links;

export const ShareModule = {
  share(content: object) {
    device.handedOver.shared.push(content);
    return { action: 'sharedAction' };
  },
};

export const ActionSheetManager = {
  showShareActionSheetWithOptions(
    content: object,
    _failed: unknown,
    done: (isShared: boolean, how: string) => void,
  ) {
    device.handedOver.shared.push(content);

    soon(() => {
      done(true, 'copy');
    });
  },
};

const calendar = {
  createEventInCalendarAsync(entry: object) {
    device.handedOver.calendar.push(entry);
    return { action: 'done' };
  },
};

export const ExpoCalendar = calendar;
export const CalendarNext = calendar;
