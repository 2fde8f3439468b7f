import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { lazy, Suspense, useEffect, type ComponentType } from 'react';
import { pushStatusBar } from '@mavlin/device';
import type { Shortcut } from 'mavlin.application';
import { DRAWER, GRID_STACK, MODAL, NO_CONTENT, NO_SCREENS, NONE, TAB_BAR } from '../constants';
import { FolderNavigator, NoneNavigator } from '../layouts/stackLayouts';
import { TabBarNavigator } from '../layouts/TabBarNavigator';
import type { LayoutProps } from '../layouts/types';
import { NoContent } from '../screens/NoContent';
import { NoScreens } from '../screens/NoScreens';
import { ModalNavigator } from './ModalNavigator';
import { useHeaderStyles } from './NavigationStyles';
import { getRootStacks, RegisteredStack } from './RegisteredStack';
import { firstScreenOf } from './shortcutScreens';
import { getAnimation } from './useScreenOptions';

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const plain = (): StackNavigationOptions => ({ headerShown: false, animation: getAnimation() });

const DrawerNavigator = lazy(async () => ({ default: (await import('../layouts/DrawerNavigator')).DrawerNavigator as ComponentType<LayoutProps> }));

const layouts: Readonly<Record<string, ComponentType<LayoutProps>>> = {
  [TAB_BAR]: TabBarNavigator,
  [DRAWER]: (props) => <Suspense fallback={null}><DrawerNavigator {...props} /></Suspense>,
  [NONE]: NoneNavigator,
  [GRID_STACK]: FolderNavigator,
};

/** The main layout, beside it the stacks that cover it. */
function InnerStack({ root }: { root?: Shortcut }) {
  const first = root && firstScreenOf(root);
  const name = first && first in layouts ? first : GRID_STACK;
  const Layout = layouts[name]!;
  return (
    <Inner.Navigator screenOptions={plain}>
      {first && <Inner.Screen name={name}>{() => <Layout root={root} />}</Inner.Screen>}
      <Inner.Screen name={NO_SCREENS} component={NoScreens} />
      <Inner.Screen name={NO_CONTENT} component={NoContent} />
      {getRootStacks().map((config) => <Inner.Screen key={config.name} name={config.name}>{() => <RegisteredStack config={config} />}</Inner.Screen>)}
    </Inner.Navigator>
  );
}

function useStatusBar(): void {
  const { statusBarStyle, default: header } = useHeaderStyles();
  const backgroundColor = (header?.headerStyle as { backgroundColor?: string } | undefined)?.backgroundColor;
  useEffect(() => pushStatusBar({ barStyle: statusBarStyle, backgroundColor }), [backgroundColor, statusBarStyle]);
}

/** The whole app, and over it the modal screens. */
export function NavigationTree({ root }: { root?: Shortcut }) {
  useStatusBar();
  return (
    <Outer.Navigator screenOptions={plain}>
      <Outer.Screen name="root_stack">{() => <InnerStack root={root} />}</Outer.Screen>
      <Outer.Screen name={MODAL} component={ModalNavigator} />
    </Outer.Navigator>
  );
}
