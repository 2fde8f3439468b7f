import { I18n } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { ext } from '../ext';

/** Asks whether to discard unsaved changes, and calls `discard` if the user agrees. */
export function askToDiscard(discard: () => void): void {
  alert(I18n.t(ext('discardChangesTitle')), I18n.t(ext('discardChangesMessage')), [
    { text: I18n.t(ext('discardChangesButton')), style: 'destructive', onPress: discard },
    { text: I18n.t(ext('keepEditingButton')), style: 'cancel' },
  ]);
}

/**
 * Asks before the calling screen is closed in any way, as long as it has changes that would be
 * lost.
 */
export function useUnsavedChanges(hasChanges: boolean): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  useEffect(() => {
    if (!hasChanges) return undefined;

    return navigation.addListener('beforeRemove', (event) => {
      event.preventDefault();

      askToDiscard(() => {
        navigation.dispatch(event.data.action);
      });
    });
  }, [navigation, hasChanges]);
}
