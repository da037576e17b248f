import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { Settings } from '@/core/settings';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles, Heading, useTheme } from '@/core/theme';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { UpdateSVG } from '../settings/drawings';
import { RichTextViewer } from './RichTextViewer';

/** A member's notes are marked as seen on the server, everybody else's on the phone. */
async function loadAndMarkAsSeen(): Promise<void> {
  if (!settingsStore.activeReleaseNotes) await settingsStore.getReleaseNoteByAppVersion(appVersion);
  if (!memberStore.user?.userId) {
    await storage.setItem(`${Settings.SEEN_RELEASE_NOTES}_${appVersion}`, 'true');
    return;
  }
  const notes = settingsStore.activeReleaseNotes;
  if (notes) await settingsStore.setReleaseNotesAsSeen(notes.releaseNotesId);
}

/** What is new in the installed version. */
const ReleaseNotesScreen = observer(function ReleaseNotesScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { activeReleaseNotes, loadingState } = settingsStore;
  useEffect(() => void loadAndMarkAsSeen().catch(() => {}), []);
  return (
    <ScreenContainerWithHeader
      shouldBlockContent
      headerRender={<Header title={translate('RELEASE_NOTES_LAST_UPDATES')} />}
    >
      <BackendResourceWrapper state={activeReleaseNotes ? LoadingState.SUCCESS : loadingState}>
        <View style={styles.band}>
          <UpdateSVG color={palette.primary.value} size={72} />
        </View>
        <View style={styles.note}>
          <Heading textAlign="start" style={styles.title}>
            {activeReleaseNotes?.title}
          </Heading>
          <RichTextViewer body={activeReleaseNotes?.body} />
        </View>
      </BackendResourceWrapper>
    </ScreenContainerWithHeader>
  );
});

export default ReleaseNotesScreen;

const useStyles = createStyles(({ palette, spacing }) => ({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 160,
    marginTop: spacing(1),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  note: { padding: spacing(1) },
  title: { marginTop: spacing(2) },
}));
