import { useState } from 'react';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';

import { TutorialComponent } from './TutorialComponent';

interface TutorialScreenProps {
  tutorialModalVisible: boolean;
  /** Every way out only asks to be hidden. */
  onTutorialClose(): void;
}

const { sportsTutorial1, sportsTutorial2, sportsTutorial3 } = academiesImages.sports;

/** An introduction to the sports pages, for a screen to show over itself. */
export function TutorialScreen(props: TutorialScreenProps) {
  const [pages] = useState(() =>
    [sportsTutorial1, sportsTutorial2, sportsTutorial3].map((image, index) => ({
      image,
      title: translate(`SPORTS_TUTORIAL_${index + 1}_TITLE`),
      description: translate(`SPORTS_TUTORIAL_${index + 1}_DESCRIPTION`),
    })),
  );
  return <TutorialComponent data={pages} {...props} />;
}
