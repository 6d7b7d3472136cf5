/*
 * Works out what a phone with the installed libraries offers by searching their sources with
 * regular expressions; nothing is compiled or run. Three readers supply the result: typed
 * interfaces matched with Android classes, Expo's module definitions in Kotlin, and React Native's
 * feature flags. Paths are relative, so the working folder must be the project's root. The
 * patterns lean on how the sources are laid out, so a library that formats its code otherwise can
 * drop out without an error.
 */
import { globSync, readFileSync } from 'node:fs';
import { appNameConfig } from '../../app/brand/name.ts';

const read = (file: string) => readFileSync(file, 'utf8').replaceAll('\r', '');
/**
 * Folders count by their whole name: src/test/A.kt is left out, src/testing/A.kt stays.
 */
const notForTests = (path: string) => /[\\/](test|androidTest|__tests__)([\\/]|$)|\.d\.ts$/.test(path);
const names = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map((match) => match[1]!);

/** What a phone of the installed libraries can do: all that is missing here is missing there. */
export type NativeFunctions = {
  /** React Native's own kind of module: the functions of each */
  modules: Record<string, string[]>;
  expo: Record<string, ExpoModule>;
  flags: Record<string, boolean | number>;
  /** The name under which the generated Android project starts the app */
  rootName: string;
};

type Members = {
  functions: string[];
  /** Those of them that answer by a promise */
  promising: string[];
  /** A star where the module gathers them as it runs */
  constants: string[];
  props: string[];
  events: string[];
};
export type ExpoModule = Members & { classes: Record<string, Members>; views: Record<string, Members> };

export const readNativeFunctions = (): NativeFunctions => ({
  modules: readModules(),
  expo: readExpoModules(),
  flags: readFlags(),
  // scripts/androidProject.ts writes it into the project.
  rootName: appNameConfig.name,
});

/** Each module's Android class extends one that is generated from its typed interface, and has exactly its functions. */
function readModules() {
  const modules: Record<string, string[]> = {};
  const { dependencies } = JSON.parse(read('package.json')) as { dependencies: object };
  for (const name of Object.keys(dependencies)) {
    const folder = `node_modules/${name}`;
    const { codegenConfig } = JSON.parse(read(`${folder}/package.json`)) as { codegenConfig?: { jsSrcsDir?: string } };
    if (!codegenConfig) continue;
    // Gathers NativeFoo from a mention of NativeFooSpec in the Android sources, to be compared
    // below with the file name NativeFoo.ts.
    const classes = new Set(
      globSync(`${folder}/{android,ReactAndroid}/**/*.{kt,java}`, { exclude: notForTests }).flatMap((file) =>
        names(read(file), /\b(Native\w+)Spec\b/g),
      ),
    );
    for (const file of globSync(`${folder}/${codegenConfig.jsSrcsDir ?? 'src'}/**/Native*.{js,ts}`, { exclude: notForTests })) {
      const text = read(file);
      const module = /TurboModuleRegistry\s*\.\s*get(?:Enforcing)?\s*<[^>]*>\s*\(\s*['"](\w+)['"]/.exec(text)?.[1];
      // Modules whose name ends in Cxx are written in C++, so they pass without an Android class.
      const isOnAndroid = module?.endsWith('Cxx') || classes.has(/(\w+)\.\w+$/.exec(file)![1]!);
      // The interface ends at the first line that holds just a brace indented by at most two
      // spaces. For an empty one the group is the brace itself, so that the module is kept, with
      // no functions.
      const body = /interface Spec extends TurboModule \{(\}|.*?^ {0,2}\}$)/ms.exec(text)?.[1];
      if (!module || !isOnAndroid || !body) continue;
      // The first indent found marks the depth of the members. With two spaces, getConstants is
      // taken, but a field four spaces deep in its result type is not.
      const indent = /^ +/m.exec(body)?.[0] ?? '';
      modules[module] = names(body, new RegExp(`^${indent}(?:readonly |\\+)?(\\w+)\\??\\s*[:(]`, 'gm'));
    }
  }
  return modules;
}

function readFlags() {
  const folder = 'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/internal/featureflags';
  const flags: Record<string, boolean | number> = {};
  // The order matters: a flag found in a later file replaces its earlier value.
  for (const name of ['FeatureFlagsDefaults', 'NewArchitectureFeatureFlagsDefaults', 'FeatureFlagsOverrides_RNOSS_Stable_Android']) {
    for (const [, flag, value] of read(`${folder}/ReactNative${name}.kt`).matchAll(/override fun (\w+)\(\): \w+ =\s*(\S+)/g)) {
      // A value that is neither a boolean nor a readable number, such as a call, becomes 0.
      flags[flag!] = /^(true|false)$/.test(value!) ? value === 'true' : Number(value) || 0;
    }
  }
  return flags;
}

function readExpoModules() {
  const modules: Record<string, ExpoModule> = {};
  for (const file of globSync('node_modules/{expo*,@expo/*}/android/**/*.kt', { exclude: notForTests })) {
    const text = read(file);
    const annotated = /@ExpoModule\("(\w+)"\)/.exec(text)?.[1];
    if (annotated) modules[annotated] = { ...annotatedMembers(text), classes: {}, views: {} };
    const start = text.indexOf('ModuleDefinition {');
    if (start < 0) continue;
    const [, given, constant] = /^\s*Name\((?:"(\w+)"|(\w+))\)/m.exec(text) ?? [];
    // Name(NAME) refers to a constant, whose text is looked up in the same file. If no name is
    // found either way, the class name serves.
    const named = constant && new RegExp(`${constant}\\s*=\\s*"(\\w+)"`).exec(text)?.[1];
    // Classes and views are cut out first, since their functions and props would otherwise be
    // counted as the module's own.
    const { rest, parts: classes } = takeBlocks(text.slice(start), 'Class');
    const { rest: own, parts: views } = takeBlocks(rest, 'View');
    modules[given ?? named ?? /class (\w+)/.exec(text)![1]!] = { ...membersOf(own), classes, views };
  }
  return modules;
}

const annotatedMembers = (text: string): Members => {
  const modifiers = String.raw`@JS\b(?:\([^)]*\))?(?:\s*@[\w:]+(?:\([^)]*\))?)*\s*(?:(?:private|override|suspend|inline|public)\s+)*`;
  return {
    functions: names(text, new RegExp(`${modifiers}fun\\s+(\\w+)`, 'g')),
    promising: [],
    constants: names(text, new RegExp(`${modifiers}va[lr]\\s+(\\w+)`, 'g')),
    props: [],
    events: names(text, /@Event\("(\w+)"\)/g),
  };
};

/**
 * An AsyncFunction stands in both functions and promising. Events are read in two steps:
 * Events("a", "b") gives its whole list first, then a and b.
 */
const membersOf = (text: string): Members => ({
  functions: names(text, /\b(?:Async)?Function\s*(?:<[^(]*>)?\(\s*"(\w+)"/g),
  promising: names(text, /\bAsyncFunction\s*(?:<[^(]*>)?\(\s*"(\w+)"/g),
  constants: /\bConstant\(it\./.test(text) ? ['*'] : names(text, /\b(?:Property|Constant)\s*(?:<[^(]*>)?\(\s*"(\w+)"/g),
  props: names(text, /\bProp(?:Group)?\s*(?:<[^(]*>)?\(\s*"(\w+)"/g),
  events: names(text, /\bEvents\s*\(([^)]*)\)/g).flatMap((list) => names(list, /"(\w+)"/g)),
});

/** Takes the blocks of a module's classes or views out of its definition, by their names. */
function takeBlocks(text: string, kind: 'Class' | 'View') {
  const parts: Record<string, Members> = {};
  let rest = text;
  for (;;) {
    const head = new RegExp(`^\\s*${kind}(?:<[^\\n(]*>)?\\(([^)]*)\\)\\s*\\{`, 'm').exec(rest);
    if (!head) return { rest, parts };
    let end = head.index + head[0].length;
    // Counts from 1 for the opening brace already passed: in { a { } } it goes 2, 1, 0 and leaves
    // end just behind the last brace.
    for (let depth = 1; depth > 0; end += 1) depth += rest[end] === '{' ? 1 : rest[end] === '}' ? -1 : 0;
    const body = rest.slice(head.index + head[0].length, end);
    const name = /^\s*Name\("(\w+)"\)/m.exec(body) ?? /"(\w+)"/.exec(head[1]!) ?? /(\w+)::class/.exec(head[1]!);
    parts[name![1]!] = membersOf(body);
    rest = rest.slice(0, head.index) + rest.slice(end);
  }
}
