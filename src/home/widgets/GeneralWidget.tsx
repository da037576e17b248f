import { TouchableOpacity } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { Gradient } from '../Gradient';
import { Picture } from '../Picture';
import { openRedirect } from './actions';
import type { WidgetProps } from './baseUIComponent';
import { SCRIM, SHADOW } from './look';

/** A picture that fills its card, with a title at the bottom. */
export function GeneralWidget({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const { imageURL, title, redirect, entityId, params } = widgetParams;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      activeOpacity={0.9}
      style={[styles.card, defaultPaddings]}
      onPress={() => openRedirect(redirect, entityId, params)}
    >
      <Picture uri={imageURL} style={styles.picture} />
      {!!title && (
        <Gradient colors={SCRIM} style={styles.caption}>
          <Typography style={styles.title}>{title}</Typography>
        </Gradient>
      )}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: palette.others.outline,
    backgroundColor: palette.others.surface,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  caption: { padding: spacing(1.5), paddingTop: spacing(4) },
  title: { color: 'white' },
}));
