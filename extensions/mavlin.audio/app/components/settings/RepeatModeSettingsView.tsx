import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Caption, Text } from '@mavlin/ui';
import { ext } from '../../ext';
import { RepeatMode, TrackPlayer } from '../../player';
import { AUDIO_SOURCE_TYPE, getActiveSource } from '../../state';
import { RadioOption } from './RadioOption';

const nameOf = (mode: RepeatMode) => RepeatMode[mode] as keyof typeof RepeatMode;

const TRACK_MODES = [RepeatMode.Off, RepeatMode.Track];
const PLAYLIST_MODES = [...TRACK_MODES, RepeatMode.Queue];

function PlainRepeatModeSettingsView({
  onClose,
  style,
}: {
  onClose: () => void;
  style: { caption?: Style };
}) {
  const [selected, setSelected] = useState(RepeatMode.Queue);
  const isTrack = useSelector(getActiveSource)?.type === AUDIO_SOURCE_TYPE.TRACK;

  useEffect(() => {
    void TrackPlayer.getRepeatMode().then(setSelected);
  }, []);

  const choose = async (mode: RepeatMode) => {
    await TrackPlayer.setRepeatMode(mode);
    setSelected(mode);
    onClose();
  };

  return (isTrack ? TRACK_MODES : PLAYLIST_MODES).map((mode) => (
    <RadioOption
      key={mode}
      selected={mode === selected}
      showDivider={mode !== RepeatMode.Queue}
      onPress={() => void choose(mode)}
    >
      <Text>{I18n.t(ext(`repeat${nameOf(mode)}`))}</Text>
      <Caption style={style.caption}>{I18n.t(ext(`repeatCaption${nameOf(mode)}`))}</Caption>
    </RadioOption>
  ));
}

export const RepeatModeSettingsView = connectStyle(ext('RepeatModeSettingsView'))(
  PlainRepeatModeSettingsView,
);
