import { useEffect, useEffectEvent } from 'react';

import { type SectionIndex, sections } from '@/common/taskTypes';
import { useText } from '@/localisation';

import { SectionTabs } from '../SectionTabs';
import { ScoreCards } from './ScoreCards';
import { type ScoredTests, useScoredTests } from './useScoredTests';

/** What the student has reached in sectional tests, anew each time that the scores are turned to. */
export function SectionalMTTScoreTabsScreen({ activate }: { activate: boolean }) {
  const scores = useScoredTests('sectional', activate);
  return (
    <SectionTabs>
      {(index, isChosen) => (
        <SectionalMTTScoreListScreen index={index} isChosen={isChosen} scores={scores} />
      )}
    </SectionTabs>
  );
}

type Props = { index: SectionIndex; isChosen: boolean; scores: ScoredTests };

/** The server mixes the sections in its pages: a tab without tests looks through those that follow. */
function SectionalMTTScoreListScreen({ index, isChosen, scores }: Props) {
  const t = useText();
  const { isLoaded, isMore, isLoadingFirst, isLoadingMore, failure } = scores;
  const tests = scores.tests.filter(
    ({ section_type }) => section_type === sections[index].category,
  );
  const isWanting =
    isChosen && isLoaded && isMore && !tests.length && !isLoadingFirst && !isLoadingMore;
  const lookOn = useEffectEvent(scores.loadMore);
  useEffect(() => {
    if (isWanting && !failure) lookOn();
  }, [isWanting, failure]);
  return (
    <ScoreCards
      kind="sectional"
      scores={scores}
      tests={tests}
      sectionalMockTestIndex={index}
      emptyText={t('VEXA_514')}
    />
  );
}
