import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/WebPage';

import ComponentWithLoading from './ComponentWithLoading';
import { LoadFailed } from './LoadFailed';

interface LoadedWebPageProps extends Omit<WebPageProps, 'style' | 'onFail' | 'onNavigate'> {
  /** `false` stops the load of the page. */
  onNavigate?(address: string): boolean | void;
}

/** A web page that fills its place, covered until it has first loaded. */
export function LoadedWebPage({ ref, onLoad, onNavigate, ...props }: LoadedWebPageProps) {
  const styles = useStyles();
  const [firstLoad, setFirstLoad] = useState<'running' | 'failed' | 'done'>('running');
  const page = useRef<WebPageHandle>(null);
  useImperativeHandle(ref, () => page.current!);

  // A phone reports the end of a failed load too.
  const end = (outcome: 'failed' | 'done') =>
    setFirstLoad(state => (state === 'running' ? outcome : state));

  const retry = () => {
    setFirstLoad('running');
    page.current?.reload();
  };

  return (
    <View style={styles.page}>
      <WebPage
        {...props}
        ref={page}
        style={styles.page}
        onLoad={address => {
          end('done');
          onLoad?.(address);
        }}
        onFail={() => end('failed')}
        onNavigate={address => {
          if (onNavigate?.(address) === false) page.current?.stop();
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
    </View>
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
