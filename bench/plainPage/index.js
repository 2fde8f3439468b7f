import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { AppRegistry, Text } from 'react-native';

const Stack = createStackNavigator();

function Hello() {
  useEffect(() => {
    performance.mark('first screen');
  }, []);

  return <Text>Hello</Text>;
}

/** A minimal app with screens, which Nuvelle is measured against. */
function Plain() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Hello" component={Hello} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

AppRegistry.registerComponent('Plain', () => Plain);
AppRegistry.runApplication('Plain', { rootTag: document.getElementById('root') });
