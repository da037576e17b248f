import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { Button, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import ErrorView from '@/ui/pages/ErrorView';
import Header from '@/ui/pages/Header';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

export function HeadersSample() {
  const { palette } = useTheme();
  const bell = (
    <ExtendedSVG
      svgFile={images.homeScreen.notificationBellSvg}
      color={palette.others.onSurface}
      accessibilityLabel="Bell"
      onPress={() => undefined}
    />
  );
  return (
    <View style={{ gap: 16 }}>
      <Header title="Branches" />
      <Header title="Leave with a cross" isHeaderExit />
      <Header title="Controls" customRightButton={bell} IconsControl={() => bell} />
      <Header title="Helper text" exitIconHelperText="Home" />
      <Header title="A title that is rather too long for one line of the row" />
      <Header title="Nothing to press" hasActionButton={false} />
      <Header title="A picture" image={images.closeWhiteButton} />
    </View>
  );
}

export function FrameSample() {
  const [name, setName] = useState('');
  return (
    <ScreenContainerWithHeader headerRender={<Header title="Frame" />} shouldBlockContent>
      <Typography>The body goes while the phone is offline. {name}</Typography>
      <Button onPress={() => setName('Pressed.')}>Press</Button>
    </ScreenContainerWithHeader>
  );
}

const STATES = { Idle: 0, Loading: 1, Success: 2, Error: 3 } satisfies Record<string, LoadingState>;

export function LoadingSample() {
  const [state, setState] = useState(LoadingState.LOADING);
  return (
    <View style={{ gap: 12, padding: 12 }}>
      <View style={{ flexDirection: 'row', gap: 8, flexWrap: 'wrap' }}>
        {Object.entries(STATES).map(([name, value]) => (
          <Button key={name} size="xsmall" onPress={() => setState(value)}>
            {name}
          </Button>
        ))}
      </View>
      <View style={{ height: 70 }}>
        <BackendResourceWrapper state={state}>
          <Typography>BackendResourceWrapper</Typography>
        </BackendResourceWrapper>
      </View>
      <WithLoadingState loadingState={state}>
        <Typography>WithLoadingState</Typography>
      </WithLoadingState>
      <View style={{ height: 90 }}>
        <ComponentWithLoading isLoading={state === LoadingState.LOADING}>
          <Typography>ComponentWithLoading</Typography>
        </ComponentWithLoading>
      </View>
      <ErrorView errorMessage="Your membership has run out." action="renewalScreen" />
      <NoInternetPlaceHolder />
    </View>
  );
}
