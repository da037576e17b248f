import { waitFor } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import { lazyScreen } from './lazyScreen';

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
