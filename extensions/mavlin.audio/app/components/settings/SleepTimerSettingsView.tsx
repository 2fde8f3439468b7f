import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n, isWeb, type AppDispatch } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Caption, Text, View } from '@mavlin/ui';
import { unavailableInWeb } from 'mavlin.application';
import { ext } from '../../ext';
import { timeLeft, toMinutes } from '../../services/sleepTimer';
import { getSleepTimer, setSleepTimer } from '../../state';
import { RadioOption } from './RadioOption';

const DURATIONS = [5, 10, 15, 30, 45, 60] as const;

/** The remaining milliseconds of the sleep timer, updated each second. */
function useTimeLeft(): number {
  const record = useSelector(getSleepTimer);
  const [, tick] = useState(0);

  useEffect(() => {
    const clock = setInterval(() => {
      tick((count) => count + 1);
    }, 1000);

    return () => {
      clearInterval(clock);
    };
  }, []);

  return record ? timeLeft(record) : 0;
}

interface SleepTimerSettingsViewProps {
  onClose: () => void;
  onAudioModalClose: () => void;
  style: { turnOffTimerButton?: Style; turnOffText?: Style; turnOffCaption?: Style };
}

function PlainSleepTimerSettingsView({
  onClose,
  onAudioModalClose,
  style,
}: SleepTimerSettingsViewProps) {
  const dispatch = useDispatch<AppDispatch>();
  const record = useSelector(getSleepTimer);
  const left = useTimeLeft();
  const isOn = left >= 1000;

  const choose = (duration: number) => {
    dispatch(setSleepTimer({ duration, startedAt: new Date().toISOString() }));
    onClose();
    if (!isWeb) return;
    onAudioModalClose();
    unavailableInWeb();
  };

  const turnOff = () => {
    dispatch(setSleepTimer(null));
    onClose();
  };

  return (
    <>
      {DURATIONS.map((duration) => (
        <RadioOption
          key={duration}
          selected={isOn && record?.duration === duration}
          showDivider={duration !== DURATIONS.at(-1)}
          onPress={() => choose(duration)}
        >
          <Text>{I18n.t(ext(`timerOption${duration}`))}</Text>
        </RadioOption>
      ))}
      {isOn && (
        <Button style={style.turnOffTimerButton} onPress={turnOff}>
          <View styleName="vertical h-center">
            <Text style={style.turnOffText}>{I18n.t(ext('turnOffTimerText'))}</Text>
            <Caption style={style.turnOffCaption}>
              {I18n.t(ext('timeLeftCaption'), { count: toMinutes(left) })}
            </Caption>
          </View>
        </Button>
      )}
    </>
  );
}

export const SleepTimerSettingsView = connectStyle(ext('SleepTimerSettingsView'))(
  PlainSleepTimerSettingsView,
);
