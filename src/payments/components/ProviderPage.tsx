import { useRef, useState } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import { LoadFailed } from '@/ui/LoadFailed';

interface ProviderPageProps {
  address: string;
  title: string;
  /** `false` stops the load of the page. */
  onNavigate(address: string): boolean | void;
}

/** A page of a payment provider, covered until it has first loaded. */
export function ProviderPage({ address, title, onNavigate }: ProviderPageProps) {
  const styles = useStyles();
  const [firstLoad, setFirstLoad] = useState<'running' | 'failed' | 'done'>('running');
  const page = useRef<WebPageHandle>(null);

  // A phone reports the end of a failed load too.
  const end = (outcome: 'failed' | 'done') =>
    setFirstLoad(state => (state === 'running' ? outcome : state));

  const retry = () => {
    setFirstLoad('running');
    page.current?.reload();
  };

  return (
    <>
      <WebPage
        ref={page}
        address={address}
        title={title}
        style={styles.page}
        onLoad={() => end('done')}
        onFail={() => end('failed')}
        onNavigate={visited => {
          if (onNavigate(visited) === false) page.current?.stop();
        }}
      />
      {firstLoad !== 'done' && (
        <View style={styles.cover}>
          {firstLoad === 'failed' ? (
            <LoadFailed onRetry={retry} />
          ) : (
            <ComponentWithLoading isLoading />
          )}
        </View>
      )}
    </>
  );
}

const useStyles = createStyles(({ palette }) => ({
  page: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
}));
