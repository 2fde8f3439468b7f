import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Caption, Text } from '@mavlin/ui';
import { ext } from '../../ext';
import { TrackPlayer } from '../../player';
import { RadioOption } from './RadioOption';

const PLAYBACK_SPEEDS = [0.5, 0.75, 1, 1.25, 1.5, 1.75, 2];

function PlainSpeedText({ rate, style }: { rate: number; style: { optionText?: Style } }) {
  return (
    <Text style={style.optionText}>
      {I18n.t(ext(`playbackSpeedOption${String(rate).replace('.', '')}`), {
        defaultValue: `${rate}x`,
      })}
      {rate === 1 && <Caption>{` ${I18n.t(ext('normalRateCaption'))}`}</Caption>}
    </Text>
  );
}

const SpeedText = connectStyle(ext('PlaybackSpeedOption'))(PlainSpeedText);

export function PlaybackSpeedSettingsView({ onClose }: { onClose: () => void }) {
  const [selected, setSelected] = useState(1);

  useEffect(() => {
    void TrackPlayer.getRate().then(setSelected);
  }, []);

  const choose = async (rate: number) => {
    setSelected(rate);
    await TrackPlayer.setRate(rate);
    onClose();
  };

  return PLAYBACK_SPEEDS.map((rate) => (
    <RadioOption
      key={rate}
      selected={rate === selected}
      showDivider={rate !== PLAYBACK_SPEEDS.at(-1)}
      onPress={() => void choose(rate)}
    >
      <SpeedText rate={rate} />
    </RadioOption>
  ));
}
