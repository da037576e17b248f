import { render, screen, within } from '@testing-library/react-native/pure';

import { ChipRow } from '@/trips/ChipRow';
import { VideoPlayerComponent } from '@/ui/pictures/VideoPlayerComponent';
import StepIndicator from '@/ui/stepIndicator';

import { testInEnglish } from './app';

testInEnglish(
  'a screen reader tells what is chosen, which step it is, and gets to a film’s button',
  async () => {
    await render(
      <>
        <ChipRow
          title="Room"
          chips={[
            { id: 1, label: 'Single', isLit: true },
            { id: 2, label: 'Double', isLit: false },
          ]}
        />
        <StepIndicator currentPosition={1} />
        <VideoPlayerComponent videoURL="https://club.example/race.mp4" />
      </>,
    );
    expect(screen.getByRole('button', { selected: true }).props.accessibilityLabel).toBe('Single');
    expect(screen.getByRole('progressbar', { name: 'Step 2 of 3' })).toBeTruthy();
    const film = screen.getByLabelText('Video');
    expect(within(film).getByRole('button', { name: 'Play' })).toBeTruthy();
    // What is inside of one element can't be reached by itself.
    expect(film.props.accessible).toBe(false);
  },
);
