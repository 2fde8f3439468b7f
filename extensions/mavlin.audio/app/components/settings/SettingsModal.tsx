import { Animated } from 'react-native';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Divider, Icon, nativeStyle, Sheet, Title } from '@mavlin/ui';
import { useModalNavigation } from 'mavlin.application';
import { ext } from '../../ext';
import { AllSettingsView } from './AllSettingsView';
import { PlaybackSpeedSettingsView } from './PlaybackSpeedSettingsView';
import { RepeatModeSettingsView } from './RepeatModeSettingsView';
import { SETTINGS_VIEW, TITLES, type SettingsView } from './settingsView';
import { SleepTimerSettingsView } from './SleepTimerSettingsView';

const HISTORY = [SETTINGS_VIEW.ROOT];

interface SettingsModalProps {
  isVisible: boolean;
  onClose: () => void;
  onAudioModalClose: () => void;
  style: {
    modal?: Style;
    headerContainer?: Style;
    headerBackButton?: Style;
    headerBackIcon?: Style;
    bottomSheetHeight?: Style;
  };
}

function PlainSettingsModal({ isVisible, onClose, onAudioModalClose, style }: SettingsModalProps) {
  const { translateX, opacity, currentRoute, navigateForward, navigateBack, goBackToHome } =
    useModalNavigation({ initialNavigationHistory: HISTORY, transitionDistance: 100 });
  const view = currentRoute as SettingsView;
  const title = I18n.t(ext(TITLES[view]));
  const isRoot = view === SETTINGS_VIEW.ROOT;
  const slideStyle = { opacity, transform: [{ translateX }] };

  return (
    <Sheet
      aria-label={title}
      visible={isVisible}
      style={style.modal}
      onDismiss={onClose}
      onGone={isRoot ? undefined : goBackToHome}
    >
      <Animated.View style={[nativeStyle(style.headerContainer), slideStyle]}>
        {!isRoot && (
          <Button
            styleName="clear tight"
            aria-label={I18n.t(ext('backButton'))}
            style={style.headerBackButton}
            onPress={navigateBack}
          >
            <Icon name="left-arrow" style={style.headerBackIcon} />
          </Button>
        )}
        <Title>{title}</Title>
      </Animated.View>
      <Divider styleName="line" />
      <Animated.View style={[nativeStyle(style.bottomSheetHeight), slideStyle]}>
        {isRoot && <AllSettingsView onPress={navigateForward} />}
        {view === SETTINGS_VIEW.PLAYBACK_SPEED && <PlaybackSpeedSettingsView onClose={onClose} />}
        {view === SETTINGS_VIEW.REPEAT_MODE && <RepeatModeSettingsView onClose={onClose} />}
        {view === SETTINGS_VIEW.SLEEP_TIMER && (
          <SleepTimerSettingsView onClose={onClose} onAudioModalClose={onAudioModalClose} />
        )}
      </Animated.View>
    </Sheet>
  );
}

/**
 * The settings of the player: a list, and the options of each. Choosing an option closes the sheet.
 */
export const SettingsModal = connectStyle(ext('SettingsModal'))(PlainSettingsModal);
