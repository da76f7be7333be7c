const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, in place of all with the start of the app.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...about) => {
  const { transform, ...rest } = await getTransformOptions(...about);
  return { ...rest, transform: { ...transform, inlineRequires: true } };
};

const { customSerializer } = config.serializer;
config.serializer.customSerializer = (start, before, graph, options) => {
  if (graph.transformOptions.platform === 'web' && !options.dev) gatherShared(start, graph.dependencies);
  return customSerializer(start, before, graph, options);
};

/**
 * In the browser, what several `import()` have in common becomes one file, which comes with the first of them. The
 * bundler alone would make hundreds of files: it keeps together only what the very same screens need. So each of them is
 * made to need all of it.
 */
function gatherShared(start, modules) {
  const linksOf = (path) =>
    [...modules.get(path).dependencies.values()].filter(({ absolutePath }) => modules.has(absolutePath));
  const isAtOnce = ({ data }) => !data.data.asyncType;
  const reach = (path, isFollowed) => {
    const reached = new Set([path]);
    for (const one of reached) for (const link of linksOf(one)) if (isFollowed(link)) reached.add(link.absolutePath);
    return reached;
  };

  const atStart = reach(start, isAtOnce);
  const links = [...reach(start, () => true)].flatMap(linksOf);
  const later = new Set(links.filter(({ data }) => data.data.asyncType === 'async').map((link) => link.absolutePath));
  const files = [...later.difference(atStart)].map((path) => ({
    path,
    needs: reach(path, isAtOnce).difference(atStart),
  }));

  const seen = new Set();
  const shared = new Set();
  for (const { needs } of files) for (const path of needs) (seen.has(path) ? shared : seen).add(path);
  const [first, ...others] = shared;
  const addLink = (path, needed) =>
    modules.get(path).dependencies.set(`shared ${needed}`, {
      absolutePath: needed,
      data: { name: needed, data: { asyncType: null, locs: [] } },
    });
  for (const path of others) addLink(first, path);
  for (const { path, needs } of files) if (!needs.isDisjointFrom(shared)) addLink(path, first);
}

module.exports = config;
