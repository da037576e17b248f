import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import { keepAnswer } from './keptAnswers';
import { lazyScreen } from './lazyScreen';
import { translate } from './texts';

test('a screen whose code arrives just after its first drawing shows all the same', async () => {
  const Screen = lazyScreen(async () => ({ default: () => <Text>Here I am</Text> }));
  function Opener() {
    useLayoutEffect(() => Screen.preload(), []);
    return <Screen />;
  }
  const page = document.body.appendChild(document.createElement('div'));
  // Not through the library's `render`, which leaves the code no time to arrive in between.
  const act = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
  act.IS_REACT_ACT_ENVIRONMENT = false;
  createRoot(page).render(<Opener />);
  await waitFor(() => expect(page.textContent).toBe('Here I am'));
});

test('a screen that can’t draw an answer lets go of it, and of nothing that others show', async () => {
  const store = makeAutoObservable({ trips: ['Siwa'], news: ['Open again'] });
  const answer = (field: 'trips' | 'news', list: unknown[]) =>
    act(() => keepAnswer(store, () => Object.assign(store, { [field]: list })));
  const listOf = (field: 'trips' | 'news') =>
    observer(() => <Text>{store[field].map(entry => entry.toUpperCase()).join()}</Text>);
  const News = listOf('news');
  const Trips = lazyScreen(async () => ({ default: listOf('trips') }));
  jest.spyOn(console, 'error').mockImplementation(() => {});

  render(<News />);
  await answer('news', ['Closed']);
  await answer('trips', [{}]);
  render(<Trips />);
  fireEvent.click(await screen.findByText(translate('TRY_AGAIN')));
  expect(await screen.findByText('SIWA')).toBeTruthy();
  expect(screen.getByText('CLOSED')).toBeTruthy();
});
