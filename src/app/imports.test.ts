import fs from 'node:fs';
import path from 'node:path';

const SOURCES = path.join(__dirname, '..');
const IMPORT = /^(?:import|export) (?:[^;']*? from )?'([^']+)';/gm;
const LATE_IMPORT = /\bimport\('([^']+)'\)/g;
const ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];

const sources = (fs.readdirSync(SOURCES, { recursive: true }) as string[])
  .filter(file => /(?<!\.test|\.d)\.tsx?$/.test(file))
  .map(file => path.join(SOURCES, file));

const existing = new Set(sources);

function importsOf(file: string, pattern = IMPORT): string[] {
  return [...fs.readFileSync(file, 'utf8').matchAll(pattern)].flatMap(([, name]) => {
    const base = name.startsWith('@/')
      ? path.join(SOURCES, name.slice(2))
      : name.startsWith('.') && path.join(path.dirname(file), name);
    const found = base && ENDINGS.map(ending => base + ending).find(each => existing.has(each));
    return found ? [found] : [];
  });
}

/** The first way from a module back to itself, if there is one. */
function findCycle(): string[] | undefined {
  const finished = new Set<string>();
  const visit = (file: string, road: string[]): string[] | undefined => {
    if (road.includes(file)) return [...road.slice(road.indexOf(file)), file];
    if (finished.has(file)) return undefined;
    for (const next of importsOf(file)) {
      const cycle = visit(next, [...road, file]);
      if (cycle) return cycle;
    }
    finished.add(file);
    return undefined;
  };
  for (const file of sources) {
    const cycle = visit(file, []);
    if (cycle) return cycle.map(each => path.relative(SOURCES, each));
  }
  return undefined;
}

// A module in a circle may run before what it uses is there, and nobody can read one without the others.
test('no module imports itself by way of others', () => {
  expect(findCycle()).toBeUndefined();
});

// Without its line there the screens of an area open nowhere, and nothing else says so.
test('every area is in src/app/areas.ts', () => {
  const gathered = importsOf(path.join(__dirname, 'areas.ts'));
  const areas = sources.filter(file => /: FeatureArea = \{/.test(fs.readFileSync(file, 'utf8')));
  expect(areas).not.toHaveLength(0);
  const missing = areas.filter(file => !gathered.includes(file));
  expect(missing.map(file => path.relative(SOURCES, file))).toEqual([]);
});

test('screens of other areas are opened by the name of their route', () => {
  const areaOf = (file: string) => path.relative(SOURCES, file).split(path.sep)[0];
  const screens = new Set(
    sources
      .filter(file => path.basename(file) === 'index.ts')
      .flatMap(table => importsOf(table, LATE_IMPORT)),
  );
  const found = sources.flatMap(file =>
    importsOf(file)
      .filter(used => screens.has(used) && areaOf(used) !== areaOf(file))
      .map(used => [file, used].map(each => path.relative(SOURCES, each)).join(' imports ')),
  );
  expect(found).toEqual([]);
});
