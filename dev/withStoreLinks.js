const { withAndroidManifest } = require('expo/config-plugins');

const storeLinks = {
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': 'market' } }],
};

/** Android says whether a link can be opened only for the schemes that the app names. */
module.exports = (config) =>
  withAndroidManifest(config, (built) => {
    const { manifest } = built.modResults;
    const [queries = {}] = manifest.queries ?? [];
    const others = (queries.intent ?? []).filter(
      ({ data }) => data?.[0]?.$['android:scheme'] !== 'market',
    );
    manifest.queries = [{ ...queries, intent: [...others, storeLinks] }];
    return built;
  });
