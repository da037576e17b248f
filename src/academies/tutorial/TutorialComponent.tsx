import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStyles, StyleConstants } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { Pager } from '@/ui/pictures/Pager';
import { isMWeb } from '@/ui/platformConstants';
import { Modal } from '@/ui/sheets/Modal';

import { SportsTutorialCardComponent, type TutorialPage } from './SportsTutorialCardComponent';
import { TutorialFooter } from './TutorialFooter';

interface TutorialProps {
  data: TutorialPage[];
  tutorialModalVisible: boolean;
  onTutorialClose(): void;
}

/** Pages that cover the screen, one after another. */
export function TutorialComponent({ data, tutorialModalVisible, onTutorialClose }: TutorialProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const last = data.length - 1;

  useEffect(() => {
    Animated.timing(position, { toValue: page, duration: 300, useNativeDriver: !isMWeb }).start();
  }, [page, position]);

  return (
    <Modal
      animationType="slide"
      visible={tutorialModalVisible}
      onRequestClose={onTutorialClose}
      onShow={() => setPage(0)}
    >
      <View style={[styles.cover, { paddingTop: top, paddingBottom: bottom }]}>
        <Header
          isHeaderExit
          styles={{ backgroundColor: StyleConstants.darkBlack }}
          onPress={onTutorialClose}
        />
        <Pager page={page} onPage={setPage} hasDots={false}>
          {data.map((entry, index) => (
            <SportsTutorialCardComponent key={index} {...entry} />
          ))}
        </Pager>
        <TutorialFooter
          count={data.length}
          position={position}
          isLast={page === last}
          onNext={() => setPage(Math.min(page + 1, last))}
          onBack={() => setPage(Math.max(page - 1, 0))}
          onTutorialClose={onTutorialClose}
        />
      </View>
    </Modal>
  );
}

const useStyles = createStyles(() => ({
  cover: { flex: 1, backgroundColor: StyleConstants.darkBlack },
}));
