import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore, createSlice, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import i18next from 'i18next';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { createEpicMiddleware, type Epic } from 'redux-observable';
import { filter, map } from 'rxjs';

const { reducer, actions } = createSlice({
  name: 'visitor',
  initialState: { isKnown: false },
  reducers: {
    asked: () => {},
    known: (state) => {
      state.isKnown = true;
    },
  },
});
type State = ReturnType<typeof reducer>;

const answer$: Epic<UnknownAction, UnknownAction, State> = (action$) =>
  action$.pipe(
    filter(actions.asked.match),
    map(() => actions.known()),
  );

const effects = createEpicMiddleware<UnknownAction, UnknownAction, State>();
const store = configureStore({ reducer, middleware: () => new Tuple(effects), devTools: false });
effects.run(answer$);
store.dispatch(actions.asked());

void i18next.init({
  lng: 'en',
  initAsync: false,
  resources: { en: { translation: { greeting: 'Bare shell' } } },
  showSupportNotice: false,
});

const Greeting = () =>
  useSelector((state: State) => state.isKnown) && <Text>{i18next.t('greeting')}</Text>;

const Tabs = createBottomTabNavigator();
const queryClient = new QueryClient();

/** What the libraries alone need to show a text, on which any app of this design stands. */
registerRootComponent(() => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Tabs.Navigator screenOptions={{ headerShown: false }}>
          <Tabs.Screen name="Greeting" component={Greeting} />
          <Tabs.Screen name="Other" component={Greeting} />
        </Tabs.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
));
