import { existsSync } from 'node:fs';
import path from 'node:path';

import { branchesOf, signedPicture, sports } from './catalogue';

test('every academy has a picture with its name and place, in both languages', () => {
  const names = sports.flatMap(sport =>
    sport.academies.flatMap(({ academyId }) =>
      branchesOf(sport).flatMap(({ branchId }) =>
        ['en', 'ar'].map(language => signedPicture(academyId, branchId, language)),
      ),
    ),
  );
  const media = path.join(__dirname, '../../media');
  expect(names.filter(name => !existsSync(path.join(media, `${name}.webp`)))).toEqual([]);
});
