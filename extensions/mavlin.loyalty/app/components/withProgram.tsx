import type { ComponentType } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { useSelector } from 'react-redux';
import { NoProgramScreen } from '../screens/NoProgramScreen';
import { getLoyaltySettings } from '../state';

/** Shows `NoProgramScreen` in place of a screen when the app has no loyalty programme. */
export const withProgram = <P extends ScreenProps>(Screen: ComponentType<P>) =>
  function ProgramScreen(props: P) {
    const hasProgram = !!useSelector(getLoyaltySettings).program?.id;
    return hasProgram ? <Screen {...props} /> : <NoProgramScreen {...props} />;
  };
