import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { Text } from 'react-native';
import { ScrollView } from '../ScrollView';
import { ScrollDriverProvider, useScrollValue } from './ScrollDriver';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  TabNavigationState<ParamListBase>,
  object,
  Record<string, { data?: unknown }>,
  unknown
>;

/** Keeps all its screens mounted, as the app's tabs do. */
function Tabs(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => descriptors[key]?.render())}
    </NavigationContent>
  );
}

const { Navigator, Screen } = createNavigatorFactory(Tabs)();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

const Story = () => (
  <ScrollView testID="story">
    <Text>Sleep</Text>
  </ScrollView>
);

const List = () => (
  <ScrollView testID="list">
    <Text>Stories</Text>
  </ScrollView>
);

const Still = () => <Text>Nothing to scroll</Text>;

let offset: number;

function Header({ children }: { children: ReactNode }) {
  const driver = useScrollValue();

  useEffect(() => {
    const id = driver.addListener(({ value }) => {
      offset = value;
    });

    return () => {
      driver.removeListener(id);
    };
  }, [driver]);

  return children;
}

it('has the scroll offset of the screen in front', () => {
  const scroll = (id: string, y: number) => {
    fireEvent.scroll(screen.getByTestId(id), { nativeEvent: { contentOffset: { x: 0, y } } });
  };

  const goTo = (name: string) => {
    act(() => {
      navigation.navigate(name);
    });
  };

  render(
    <ScrollDriverProvider>
      <Header>
        <NavigationContainer ref={navigation}>
          <Navigator>
            <Screen name="story" component={Story} />
            <Screen name="list" component={List} />
            <Screen name="still" component={Still} />
          </Navigator>
        </NavigationContainer>
      </Header>
    </ScrollDriverProvider>,
  );

  scroll('story', 300);
  expect(offset).toBe(300);
  scroll('list', 20);
  expect(offset).toBe(300);

  goTo('list');
  expect(offset).toBe(20);
  goTo('still');
  expect(offset).toBe(0);
  goTo('story');
  expect(offset).toBe(300);
});
