import { memo } from 'react';
import { useDispatch } from 'react-redux';
import type { Shortcut } from 'mavlin.application';
import { TabBarItem, type ItemDisplay } from '../items';
import { openTab } from '../moving/openShortcut';
import { navItemPressed } from '../state';

interface TabButtonProps {
  shortcut: Shortcut;
  isSelected: boolean;
  display?: ItemDisplay;
}

/** Memoized, so that it is rendered again only when the tab is selected or left. */
export const TabButton = memo(function TabButton({
  shortcut,
  isSelected,
  display,
}: TabButtonProps) {
  const dispatch = useDispatch();
  const onPress = () => {
    dispatch(navItemPressed(shortcut));
    openTab(shortcut, isSelected);
  };

  return <TabBarItem {...display} shortcut={shortcut} selected={isSelected} onPress={onPress} />;
});
