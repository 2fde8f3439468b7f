import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { Plain } from '../../sample/walk';

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();
const bare = { headerShown: false };

export const bareRef = createNavigationContainerRef();

function PlainScreen({ navigation, route }: StackScreenProps<ParamListBase>) {
  const { step = 1, name } = (route.params ?? {}) as { step?: number; name?: string };
  const open = () => {
    navigation.push('next', { step: step + 1 });
  };

  return (
    <Plain
      title={`Screen ${step}${name ? ` of ${name}` : ''}`}
      next={open}
      over={open}
      close={open}
    />
  );
}

const ScreensOf = ({ name, below = [] }: { name: string; below?: readonly string[] }) => (
  <Stack.Navigator>
    <Stack.Screen name="first" component={PlainScreen} initialParams={{ name }} />
    <Stack.Screen name="next" component={PlainScreen} />
    <Stack.Screen name="broken" component={PlainScreen} />
    {below.map((child) => (
      <Stack.Screen key={child} name={child} options={bare}>
        {() => <ScreensOf name={child} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);

const TabBar = () => (
  <Tabs.Navigator screenOptions={bare}>
    {['mornings', 'evenings', 'weeks', 'faults', 'nights'].map((name) => (
      <Tabs.Screen key={name} name={name}>
        {() => <ScreensOf name={name} below={name === 'evenings' ? ['a bath', 'a story'] : []} />}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);

const Main = () => (
  <Inner.Navigator screenOptions={bare}>
    <Inner.Screen name="tabs" component={TabBar} />
    <Inner.Screen name="empty" component={PlainScreen} />
    <Inner.Screen name="profile" component={PlainScreen} />
  </Inner.Navigator>
);

/** The same routes and screens as in sample/walk, with React Navigation alone. */
export const BareNavigator = () => (
  <NavigationContainer ref={bareRef} documentTitle={{ enabled: false }}>
    <Outer.Navigator screenOptions={bare}>
      <Outer.Screen name="main" component={Main} />
      <Outer.Screen name="modal" component={PlainScreen} />
    </Outer.Navigator>
  </NavigationContainer>
);
