const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// A module runs when something in it is first used, not with the app.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Parts of libraries that the app never uses in browsers: "who asks > for what". The navigator draws
// no headers and has no addresses, lists have no sections, and drawings turn by text, not by lists.
const leftOut = [
  /stack\/.*\/InteractionManager\.js > react-native/,
  /stack\/.* > .*\/Header\.js$/,
  /elements\/.*\/index\.js > .*\/(Badge|Button|Header|Header(Back)?Button|Label|Lazy|PlatformPressable|Screen)\.js$/,
  /native\/.*\/index\.js > .*\/(Link|ServerContainer|create\w+|use(LinkProps|LinkTo|RoutePath|ScrollToTop))\.js$/,
  /core\/.*\/index\.js > .*\/(get(StateFromPath|PathFromState)|validatePathConfig)\.js$/,
  /routers\/.*\/index\.js > .*(Tab|Drawer)Router\.js$/,
  /screens\/.*\/index\.js > .*\/(ScreenStack\w*|flags|tabs|useTransitionProgress|utils)$/,
  /ReactNativeSVG\.web\.js > .*\/(xml|deprecated|fetchData)$/,
  /parseTransform\.js > .*\/extractTransform$/,
  /Animated\/.* > .*SectionList$/,
];
const met = new Set();
let isForWeb = false;
config.resolver.resolveRequest = (context, name, platform) => {
  isForWeb = platform === 'web';
  const part =
    isForWeb && leftOut.find((each) => each.test(`${context.originModulePath} > ${name}`));
  if (!part) return context.resolveRequest(context, name, platform);
  met.add(part);
  return { type: 'empty' };
};

// Libraries move their files: a part that isn't met any more would come back unnoticed.
const checkLeftOut = () => {
  const stale = leftOut.filter((part) => !met.has(part));
  if (isForWeb && process.env.NODE_ENV === 'production' && stale.length) {
    throw new Error(`Nothing asks for these parts of \`leftOut\`: ${stale.join(' ')}`);
  }
};

// In browsers the app starts just behind its script: a fault that the toolkit throws and catches while
// a script runs makes Chromium read the whole script a second time.
config.serializer.getRunModuleStatement = (id, globalPrefix = '') => {
  checkLeftOut();
  return `typeof document==='undefined'?${globalPrefix}__r(${id}):queueMicrotask(function(){${globalPrefix}__r(${id})});`;
};

module.exports = config;
