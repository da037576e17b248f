import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { TutorialScreen } from './TutorialScreen';

test('the introduction leads to its last page and no further', async () => {
  const onClose = jest.fn();
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 414, height: 896 } }}>
      <TutorialScreen tutorialModalVisible onTutorialClose={onClose} />
    </SafeAreaProvider>,
  );
  const next = await screen.findByRole('button', { name: 'SPORTS_TUTORIAL_NEXT_BUTTON_TEXT' });
  expect(screen.queryByRole('button', { name: 'TUTORIALS_DONE' })).toBeNull();
  fireEvent.click(next);
  fireEvent.click(next);
  fireEvent.click(next);
  expect(screen.getByRole('heading', { name: 'SPORTS_TUTORIAL_3_TITLE' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'TUTORIALS_DONE' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});
