import { useState } from 'react';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon } from '@mavlin/ui';
import { ext } from '../../ext';
import { SettingsModal } from './SettingsModal';

function PlainPlaybackSettings({
  onAudioModalClose,
  style,
}: {
  onAudioModalClose: () => void;
  style: { icon?: Style };
}) {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button
        styleName="clear tight"
        aria-label={I18n.t(ext('settingsModalTitle'))}
        onPress={() => setVisible(true)}
      >
        <Icon name="settings" style={style.icon} />
      </Button>
      <SettingsModal
        isVisible={isVisible}
        onClose={() => setVisible(false)}
        onAudioModalClose={onAudioModalClose}
      />
    </>
  );
}

/** The button that opens the settings of the player. */
export const PlaybackSettings = connectStyle(ext('PlaybackSettings'))(PlainPlaybackSettings);
