import { FlatList, Image, View, type ImageSourcePropType } from 'react-native';

import { allImages } from '@/assets/all';
import type { Drawing } from '@/assets/drawing';
import { ExtendedSVG, Typography, useTheme } from '@/core/theme';

type Entry = Drawing | ImageSourcePropType | string;

const entriesOf = (record: object, path = ''): [key: string, entry: Entry][] =>
  Object.entries(record).flatMap(([key, entry]) =>
    typeof entry === 'object' && !('uri' in entry)
      ? entriesOf(entry, `${path}${key}.`)
      : [[path + key, entry as Entry]],
  );

const COLUMNS = 4;
const SIZE = 56;
/** Shows white, black, grey and yellow pictures alike. */
const BACKING = 'steelblue';

/** Every picture by its key. */
export function RegistrySample() {
  const { palette } = useTheme();
  return (
    <FlatList
      data={allImages.flatMap(registry => entriesOf(registry))}
      numColumns={COLUMNS}
      keyExtractor={([key]) => key}
      renderItem={({ item: [key, entry] }) => (
        <View style={{ width: `${100 / COLUMNS}%`, height: 100, padding: 4, alignItems: 'center' }}>
          {typeof entry === 'function' ? (
            <ExtendedSVG svgFile={entry} color={palette.primary.value} width={SIZE} height={SIZE} />
          ) : (
            <Image
              source={typeof entry === 'string' ? { uri: entry } : entry}
              resizeMode="contain"
              style={{ width: SIZE, height: SIZE, backgroundColor: BACKING }}
            />
          )}
          <Typography variant="overline" textAlign="center" numberOfLines={2}>
            {key}
          </Typography>
        </View>
      )}
    />
  );
}
