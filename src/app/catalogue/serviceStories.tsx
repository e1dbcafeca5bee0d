/*
 * Holds two small groups: the deep link error view with fixed messages, and a live reading of one
 * remote config value. The second calls the real `firebaseApp`, so what it shows depends on the
 * running app.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { firebaseApp } from '#/services/firebaseApp';
import { config } from '#/ui-kit/config';
import { noop } from '#/ui-kit/noop';
import { DeepLinkErrors } from '../deepLinks/DeepLinkErrors';
import { CenteredView } from './CenteredView';
import { storyGroup } from './storyGroup';

export const deepLinkStories = storyGroup('Deep Link', {
  'Deep Link Errors': () => (
    <DeepLinkErrors
      errors={[
        "Language pair 'en-US_sv-SE' is not supported",
        "The provided sentence ID ('23432-342lkj-z') is not a valid UUID",
      ]}
      onOkPressed={noop}
    />
  ),
});

const RemoteConfigTest = () => {
  const [isLoading, setIsLoading] = useState(false);
  const [value, setValue] = useState('Unset Value');

  // Runs after the first render, which therefore shows 'Unset Value'. The empty list means one
  // reading per mount: to see a changed value, open the story again.
  useEffect(() => {
    setIsLoading(true);
    setValue(firebaseApp.getRemoteConfigString('apiEndpoint'));
    setIsLoading(false);
  }, []);

  return (
    <CenteredView>
      <Text style={styles.text}>Remote Config Test</Text>
      <Text style={styles.text}>{isLoading ? 'Loading...' : 'Loaded.'}</Text>
      <Text style={styles.text}>{value}</Text>
    </CenteredView>
  );
};

export const remoteConfigStories = storyGroup('Remote Config', {
  Initialize: () => <RemoteConfigTest />,
});

const styles = StyleSheet.create({
  text: { fontFamily: config.font },
});
