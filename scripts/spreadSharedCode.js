// The bundler gathers all code that any two screens share in one file, and every start would load it.
// This puts the code into the files of the screens that need it; the runtime keeps the first copy of a
// module that it meets, and passes over the others.
const crypto = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const SCRIPTS = '_expo/static/js/web';
const MODULES = /\n(?=__d\()/;
const MODULE_END = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);/g;
const ASKED_FOR_LATER = /\[(\d+)\],\w+\.paths[,)]/g;

/** After an upgrade of the bundler its output may look different. */
function known(found, what) {
  if (found) return found;
  throw new Error(
    `The bundler writes ${what} in a new way, which scripts/spreadSharedCode.js must learn`,
  );
}

/**
 * A module's id, what it can't run without, and what it asks for later: with the path of a file, or
 * without one, since the bundler gives none to what some other screen needs at once.
 */
function moduleOf(text) {
  if (!text.startsWith('__d(')) return undefined;
  const end = known([...text.matchAll(MODULE_END)].pop(), 'the end of a module');
  const { paths = {}, ...needs } = JSON.parse(end[2].replace(/^\[(.*)\]$/, '{"ids":[$1]}'));
  const ids = needs.ids ?? Object.values(needs);
  const later = new Set([...text.matchAll(ASKED_FOR_LATER)].map(([, place]) => ids[place]));
  known(
    Object.keys(paths).every(id => later.has(Number(id))),
    'what a module asks for later',
  );
  return {
    id: Number(end[1]),
    text: text.slice(0, end.index + end[0].length),
    needs: ids.filter(id => !later.has(id)),
    withoutFile: [...later].filter(id => !(id in paths)),
    /** The same code, with more paths. */
    knowing: more =>
      text.slice(0, end.index) +
      `,${end[1]},${JSON.stringify({ ...ids, paths: { ...paths, ...more } })});` +
      text.slice(end.index + end[0].length),
  };
}

const modulesOf = script => script.split(MODULES).map(moduleOf).filter(Boolean);

/** The shared modules that the given ones need, directly or through others. */
function neededBy(modules, shared) {
  const needed = new Set();
  const open = [...modules];
  while (open.length > 0) {
    for (const id of open.pop().needs) {
      if (!shared.has(id) || needed.has(id)) continue;
      needed.add(id);
      open.push(shared.get(id));
    }
  }
  return [...needed].map(id => shared.get(id));
}

/** Names a file for each shared module that the script asks for later, and tells the script. */
function nameFiles(script, sharedIds, files) {
  const told = script.split(MODULES).map(text => {
    const module = moduleOf(text);
    const wanted = module?.withoutFile.filter(id => sharedIds.has(id)) ?? [];
    for (const id of wanted) files.set(id, `shared${id}-${'0'.repeat(32)}.js`);
    const paths = wanted.map(id => [id, `/${SCRIPTS}/${files.get(id)}`]);
    return wanted.length > 0 ? module.knowing(Object.fromEntries(paths)) : text;
  });
  return told.join('\n');
}

/**
 * Browsers read each script of a page on a thread of its own, so that two halves of the one that starts
 * the app are ready sooner than the whole.
 */
function halveStart(scripts, page) {
  const start = /<script src="[^"]*(index-[0-9a-f]{32}\.js)"[^>]*><\/script>/.exec(page);
  const [tag, name] = known(start, 'the script that starts the app');
  const modules = scripts.get(name).split(MODULES);
  const half = scripts.get(name).length / 2;
  let length = 0;
  const middle = modules.findIndex(text => (length += text.length) > half);
  const first = `start-${'0'.repeat(32)}.js`;
  scripts.set(first, modules.slice(0, middle).join('\n'));
  scripts.set(name, modules.slice(middle).join('\n'));
  return page.replace(tag, tag.replace(name, first) + tag);
}

const SCRIPT_NAME = /[\w.-]+-[0-9a-f]{32}\.js/g;

/** The files that a script leads to, itself included. */
function reachableFrom(name, links) {
  const reached = new Set([name]);
  for (const file of reached) links.get(file)?.forEach(next => reached.add(next));
  return [...reached].filter(file => links.has(file)).sort();
}

/** The scripts of the app and its page, written anew. */
function spread(folder, pageFile) {
  const names = fs.readdirSync(folder).filter(name => name.endsWith('.js'));
  const sharedName = known(
    names.find(name => name.startsWith('__common-')),
    'the code that screens share',
  );
  const read = name => fs.readFileSync(path.join(folder, name), 'utf8');

  const files = new Map();
  const sharedIds = new Set(modulesOf(read(sharedName)).map(({ id }) => id));
  const sharedScript = nameFiles(read(sharedName), sharedIds, files);
  const shared = new Map(modulesOf(sharedScript).map(module => [module.id, module]));
  const scripts = new Map();
  for (const name of names.filter(other => other !== sharedName)) {
    const script = nameFiles(read(name), sharedIds, files);
    const needed = neededBy(modulesOf(script), shared);
    scripts.set(name, [...needed.map(({ text }) => text), script].join('\n'));
  }
  for (const [id, name] of files) {
    const needed = neededBy([{ needs: [id] }], shared);
    scripts.set(name, needed.map(({ text }) => text).join('\n'));
  }
  const [before, after] = fs
    .readFileSync(pageFile, 'utf8')
    .split(new RegExp(`<script src="[^"]*${sharedName}"[^>]*></script>`));
  const page = halveStart(scripts, before + known(after, 'the page'));

  // Browsers keep a script for good, so its name has to change with all that it holds or leads to.
  const links = new Map();
  for (const [name, script] of scripts) links.set(name, new Set(script.match(SCRIPT_NAME)));
  const renamed = new Map();
  for (const name of scripts.keys()) {
    const hash = crypto.createHash('md5');
    for (const file of reachableFrom(name, links)) hash.update(scripts.get(file));
    renamed.set(name, name.replace(/[0-9a-f]{32}(?=\.js$)/, hash.digest('hex')));
  }
  const rename = text => text.replace(SCRIPT_NAME, name => renamed.get(name) ?? name);
  const written = [...scripts].map(([name, script]) => [renamed.get(name), rename(script)]);
  return { names, written, page: rename(page) };
}

function spreadSharedCode(output) {
  const folder = path.join(output, SCRIPTS);
  const pageFile = path.join(output, 'index.html');
  let found;
  try {
    found = spread(folder, pageFile);
  } catch (error) {
    if (process.env.CI) throw error;
    // The app works as it is, though every start loads all its code.
    console.warn(`The code that screens share stays in one file: ${error.message}`);
    return;
  }
  for (const name of found.names) fs.rmSync(path.join(folder, name));
  for (const [name, script] of found.written) fs.writeFileSync(path.join(folder, name), script);
  fs.writeFileSync(pageFile, found.page);
}

module.exports = { spreadSharedCode };
