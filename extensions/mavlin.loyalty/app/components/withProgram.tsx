import type { ComponentType } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { useSelector } from 'react-redux';
import { NoProgramScreen } from '../screens/NoProgramScreen';
import { getLoyaltySettings } from '../state';

/** Where the app has no loyalty programme, the screen says so. */
export const withProgram = <P extends ScreenProps>(Screen: ComponentType<P>) =>
  function ProgramScreen(props: P) {
    const hasProgram = !!useSelector(getLoyaltySettings).program?.id;
    return hasProgram ? <Screen {...props} /> : <NoProgramScreen {...props} />;
  };
