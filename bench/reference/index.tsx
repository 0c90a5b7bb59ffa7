import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore, createSlice, Tuple } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';

/** The app's libraries and one empty tab: what any start costs before there is an app. The bench compares with it. */
const slice = createSlice({ name: 'tab', initialState: { title: 'Trang chủ' }, reducers: {} });
const workflows = createSagaMiddleware();
const store = configureStore({ reducer: { tab: slice.reducer }, middleware: () => new Tuple(workflows) });
workflows.run(function* () {
  yield takeEvery('nothing', () => {});
});

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

registerRootComponent(() => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="tabs" component={Tabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  </GestureHandlerRootView>
));

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false, tabBarIcon: Dot }}>
    <Tab.Screen name="home" component={EmptyTab} options={{ title: 'Trang chủ' }} />
  </Tab.Navigator>
);

const Dot = () => (
  <Svg width={24} height={24}>
    <Circle cx={12} cy={12} r={8} />
  </Svg>
);

function EmptyTab() {
  const title = useSelector((state: ReturnType<typeof store.getState>) => state.tab.title);
  return (
    <Animated.View entering={FadeIn}>
      <Text>{title}</Text>
    </Animated.View>
  );
}
