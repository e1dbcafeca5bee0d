import type { LanguagePairCode } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { getShouldShowTopics, getTopics } from './topics';

const NO_TOPICS = { topicIds: [] as string[], shouldShowTopics: false };

/** The topics of a pair; none while they are on their way, or can't be had. */
export const useGetTopicIds = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  const [topics, setTopics] = useState(NO_TOPICS);

  useEffect(() => {
    let isCurrent = true;
    getTopics({ langPairCode }).then(
      (topicIds) => {
        if (isCurrent) setTopics({ topicIds, shouldShowTopics: getShouldShowTopics({ topicIds }) });
      },
      // Nobody has asked for them, so nobody is told.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [langPairCode]);

  return topics;
};
