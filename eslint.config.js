const expo = require('eslint-config-expo/flat');
const boundaries = require('eslint-plugin-boundaries');

// The floors of the app, from the lowest up: a folder may use those before it, never one after it.
// What it needs from above it declares as a port or an event.
const FLOORS = [
  'platform',
  'core',
  'assets',
  'ui',
  // The feature areas.
  'account',
  'auth',
  'home',
  'payments',
  'renewal',
  'sports',
  'academies',
  'trips',
  'loyalty',
  'eticketing',
  'facilities',
  'feedback',
  'engagement',
  'content',
  // What knows them all.
  'navigation',
  'app',
];

const NAMED_ID = '/(^i|I)d$/';
const isId = side =>
  ['name', 'property.name', 'expression.property.name']
    .map(name => `[${side}.${name}=${NAMED_ID}]`)
    .join(', ');
// Whether there is an id at all.
const FOR_ONE =
  ':not([right.type="Identifier"][right.name="undefined"]):not([right.type="Literal"][right.value=""])';

const COMPARED_IDS = {
  selector: `BinaryExpression[operator=/^[!=]==$/]${FOR_ONE}:matches(${isId('left')}, ${isId('right')})`,
  message: 'Services write the same id as a text or as a number: use isSameId.',
};

// Only a constructor that is handed something can fill a field in time.
const UNOBSERVED = {
  selector:
    'ClassBody:has(MethodDefinition[kind="constructor"][value.params.length=0] CallExpression[callee.name=/^make(Auto)?Observable$/]) > PropertyDefinition[value=null][declare!=true]',
  message: 'A field without a start value is not observed: write `= undefined`.',
};

const PATHS_OF_THEIR_OWN = {
  selector: 'TemplateLiteral[expressions.length>0][quasis.0.value.raw=/^\\/[\\w-]+\\//]',
  message: 'Paths that take a value lie in a table of endpoints, whose test sees them escaped.',
};

const WITHOUT_FLOOR = {
  selector: 'Program',
  message: 'A new folder of src/ gets its floor first: see FLOORS in eslint.config.js.',
};

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', '.expo/**'] },
  {
    rules: {
      'import/no-named-as-default-member': 'off',
      // The compiler knows, and this takes longer than all other rules.
      'import/namespace': 'off',
    },
  },
  {
    // So they load a module anew.
    files: ['**/*.test.*'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['scripts/**/*.js', '**/*.config.js', 'e2e/phones/*.js'],
    languageOptions: {
      globals: {
        __dirname: 'readonly',
        __filename: 'readonly',
        Buffer: 'readonly',
        jest: 'readonly',
      },
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { boundaries },
    settings: {
      'boundaries/elements': FLOORS.map(floor => ({ type: floor, pattern: `src/${floor}` })),
      'import/resolver': { typescript: { project: './tsconfig.json' } },
    },
    rules: {
      'boundaries/element-types': [
        'error',
        {
          default: 'disallow',
          message: '${file.type} lies below ${dependency.type}: declare a port or an event instead',
          rules: FLOORS.map((floor, index) => ({ from: floor, allow: FLOORS.slice(0, index + 1) })),
        },
      ],
      'no-restricted-imports': [
        'error',
        { name: 'date-fns', message: 'Import the one function: date-fns/format.' },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', '**/endpoints{.ts,/*}', 'src/platform/**'],
    rules: { 'no-restricted-syntax': ['error', COMPARED_IDS, PATHS_OF_THEIR_OWN, UNOBSERVED] },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: FLOORS.map(floor => `src/${floor}/**`),
    rules: { 'no-restricted-syntax': ['error', WITHOUT_FLOOR] },
  },
];
