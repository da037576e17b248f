// The bundler gathers all code that any two screens share in one file, and every start would load it.
// This puts the code into the files of the screens that need it; the runtime keeps the first copy of a
// module that it meets, and passes over the others.
const crypto = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const SCRIPTS = path.join('_expo', 'static', 'js', 'web');
const MODULE_END = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);/g;

/** The modules of a script by their ids, with those that they can't run without. */
function modulesOf(script) {
  const modules = new Map();
  for (const text of script.split(/\n(?=__d\()/)) {
    const end = text.startsWith('__d(') && [...text.matchAll(MODULE_END)].pop();
    if (!end) continue;
    const { paths = {}, ...needs } = JSON.parse(end[2].replace(/^\[(.*)\]$/, '{"ids":[$1]}'));
    // What has a path of its own comes later, in a file of its own.
    const ids = (needs.ids ?? Object.values(needs)).filter(id => !(id in paths));
    modules.set(Number(end[1]), { text: text.slice(0, end.index + end[0].length), needs: ids });
  }
  return modules;
}

/** The shared modules that the given ones need, directly or through others. */
function neededBy(modules, shared) {
  const needed = new Set();
  const open = [...modules.values()];
  while (open.length > 0) {
    for (const id of open.pop().needs) {
      if (!shared.has(id) || needed.has(id)) continue;
      needed.add(id);
      open.push(shared.get(id));
    }
  }
  return [...needed].map(id => shared.get(id).text);
}

const SCRIPT_NAME = /[\w.-]+-[0-9a-f]{32}\.js/g;

/** The files that a script leads to, itself included. */
function reachableFrom(name, links) {
  const reached = new Set([name]);
  for (const file of reached) links.get(file)?.forEach(next => reached.add(next));
  return [...reached].filter(file => links.has(file)).sort();
}

function spreadSharedCode(output) {
  const folder = path.join(output, SCRIPTS);
  const names = fs.readdirSync(folder).filter(name => name.endsWith('.js'));
  const sharedName = names.find(name => name.startsWith('__common-'));
  if (!sharedName) return;
  const read = name => fs.readFileSync(path.join(folder, name), 'utf8');
  const shared = modulesOf(read(sharedName));

  const scripts = new Map();
  for (const name of names.filter(other => other !== sharedName)) {
    const script = read(name);
    scripts.set(name, [...neededBy(modulesOf(script), shared), script].join('\n'));
  }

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

  for (const name of names) fs.rmSync(path.join(folder, name));
  for (const [name, script] of scripts) {
    fs.writeFileSync(path.join(folder, renamed.get(name)), rename(script));
  }
  const page = path.join(output, 'index.html');
  const sharedTag = new RegExp(`<script src="[^"]*${sharedName}"[^>]*></script>`);
  fs.writeFileSync(page, rename(fs.readFileSync(page, 'utf8').replace(sharedTag, '')));
}

module.exports = { spreadSharedCode };
