import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

import { LoadingState } from '@/core/enums';

import { ListPage } from './ListPage';
import { RecordPage } from './RecordPage';

const Stack = createNativeStackNavigator();

function open(Page: ComponentType) {
  const navigation = createNavigationContainerRef<{ page: undefined; other: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="page">{() => <Page />}</Stack.Screen>
        <Stack.Screen name="other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return navigation;
}

test('a list says that it failed or is empty once its own request has ended', async () => {
  const store = observable({ state: LoadingState.ERROR });
  const end = (state: LoadingState) => act(async () => runInAction(() => (store.state = state)));
  const load = jest.fn(async (..._filters: unknown[]) => {
    runInAction(() => (store.state = LoadingState.LOADING));
  });
  const told: (string | null)[] = [];
  open(
    observer(() => (
      <ListPage
        rows={[]}
        state={store.state}
        load={load}
        keyOf={String}
        renderRow={() => <></>}
        emptyText="Nothing here"
      />
    )),
  );
  const tell = () => told.push(screen.queryByText(/Nothing here|Try again/)?.textContent ?? null);
  tell();
  await end(LoadingState.ERROR);
  tell();
  fireEvent.click(screen.getByText('Try again'));
  tell();
  await end(LoadingState.SUCCESS);
  tell();
  expect(told).toEqual([null, 'Try again', null, 'Nothing here']);
  // What the press knows is none of the request's filters.
  expect(load.mock.calls).toEqual([[], []]);
});

test('a page whose first request was overtaken waits for the next', async () => {
  const ends: (() => void)[] = [];
  const load = () => new Promise<void>(resolve => ends.push(resolve));
  const navigation = open(() => (
    <RecordPage id={1} record={undefined as number | undefined} idOf={Number} load={load}>
      {() => null}
    </RecordPage>
  ));
  act(() => navigation.navigate('other'));
  act(() => navigation.goBack());
  await act(async () => ends[0]());
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => ends[1]());
  expect(screen.queryByText('Try again')).toBeTruthy();
});

test('what could not be loaded without internet loads once that is back, and nothing of a covered page', async () => {
  const setOnline = (isOnline: boolean) => {
    jest.spyOn(globalThis.navigator, 'onLine', 'get').mockReturnValue(isOnline);
    return act(
      async () => void globalThis.dispatchEvent(new Event(isOnline ? 'online' : 'offline')),
    );
  };
  const load = jest.fn(async () => {});
  const navigation = open(() => (
    <RecordPage id={1} record={undefined as number | undefined} idOf={Number} load={load}>
      {() => null}
    </RecordPage>
  ));
  await setOnline(false);
  expect(screen.getByText('NO_CONNECTION_PLACEHOLDER_TITLE')).toBeTruthy();
  await setOnline(true);
  expect(load).toHaveBeenCalledTimes(2);

  await setOnline(false);
  act(() => navigation.navigate('other'));
  await setOnline(true);
  expect(load).toHaveBeenCalledTimes(2);
});
