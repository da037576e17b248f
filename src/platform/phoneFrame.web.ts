import { Dimensions, type ScaledSize } from 'react-native';

/** The width of the column that the page's style sheet gives the app on a wide window. */
const COLUMN = 480;

// Layouts measure the window, so it has to count as no wider than the column. This listener is the
// first, and changes the record that all others get.
const narrow = (size: ScaledSize): void => {
  size.width = Math.min(size.width, COLUMN);
};

narrow(Dimensions.get('window'));
narrow(Dimensions.get('screen'));
Dimensions.addEventListener('change', ({ window, screen }) => {
  narrow(window);
  narrow(screen);
});
