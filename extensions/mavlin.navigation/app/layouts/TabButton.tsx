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

/** Re-rendered only when the tab comes to the front or leaves it. */
export const TabButton = memo(function TabButton({
  shortcut,
  isSelected,
  display,
}: TabButtonProps) {
  const dispatch = useDispatch();
  const press = () => {
    dispatch(navItemPressed(shortcut));
    openTab(shortcut, isSelected);
  };

  return <TabBarItem {...display} shortcut={shortcut} selected={isSelected} onPress={press} />;
});
