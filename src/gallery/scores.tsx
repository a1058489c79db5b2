import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { radius, space, useTheme } from '@/common/theme';
import { ScrollView } from '@/components/basics';
import { AiScorePracticeFrom } from '@/components/scores/AiScorePracticeFrom';
import { AppAIComponent } from '@/components/scores/AppAIComponent';
import { AppTargetScore } from '@/components/scores/AppTargetScore';
import { ErrorText } from '@/components/scores/ErrorText';
import {
  AnswerChips,
  AnswerWords,
  DictationLegend,
  DictationText,
  TranscriptText,
} from '@/components/scores/MarkedAnswer';
import { ScoreDisappear } from '@/components/scores/ScoreDisappear';
import { ScorePanel } from '@/components/scores/ScorePanel';
import { SkillProgress } from '@/components/scores/SkillProgress';
import { TimeTakenContainer } from '@/components/scores/TimeTakenContainer';
import { UserResponseSuggestion } from '@/components/scores/UserResponseSuggestion';
import { UserScoreProfile } from '@/components/scores/UserScoreProfile';
import { WordTimeLanguageContainer } from '@/components/scores/WordTimeLanguageContainer';
import { store } from '@/store';
import { Auth } from '@/store/auth';

const essay =
  'Many people think that the sea is calm.<br><br>It <wrong>rise</wrong> and falls<wrong>  </wrong>twice a day, <wrong>becuase</wrong> of the moon.';
const tooltips = [
  { errorType: 'Grammar', tooltip: 'The verb does not fit its subject.', suggestion: 'rises' },
  { errorType: 'Punctuation', tooltip: 'There is a blank too many.', suggestion: 'one blank' },
];

export default function Page() {
  useState(() => store.dispatch(Auth.actions.updateUserData({ student_id: 501 })));
  return (
    <Provider store={store}>
      <Scores />
    </Provider>
  );
}

function Scores() {
  const { colors } = useTheme();
  const { themeOrangeDM1: orange, themeGreenDM2: green, themeDarkBlueDM1: blue } = colors;
  return (
    <ScrollView contentContainerStyle={{ gap: space.l, padding: space.l }}>
      <Card>
        <UserScoreProfile
          sectionData={{ student_name: 'Amy Rao', user_time: '2027-03-05 10:20:30' }}
        />
        <AppTargetScore target={65} color={orange} />
      </Card>
      <UserScoreProfile
        userData={{ student_name: 'A student whose name is longer than the screen of a phone' }}
        sectionData={{ student_image: 'https://localhost/none.png', user_time: 'soon' }}
        route={{ isFromScoreReport: true, mockTestName: 'Full Mock Test 12' }}
      />
      <Card>
        <AiScorePracticeFrom />
        <Dials>
          <AppAIComponent
            heading="Speaking"
            val={65}
            totVal={90}
            percentage={65 / 90}
            color={orange}
          />
          <AppAIComponent heading="Reading" val={90} totVal={90} percentage={100} color={green} />
          <AppAIComponent heading="Listening" val={0} totVal={4} percentage={NaN} color={blue} />
          <AppAIComponent
            heading="Writing"
            val="12.50"
            totVal={15}
            percentage={0.87}
            color={blue}
          />
        </Dials>
        <ScoreDisappear studentId={501} date="2027-03-01 08:00:00" />
        <ScoreDisappear studentId={502} date="2027-03-01 08:00:00" />
      </Card>
      <Card>
        <AiScorePracticeFrom title="Enabling Skills" isPracticeFromComputer />
        <SkillProgress
          title="Content"
          userScore={41}
          finalScore={90}
          progress={41 / 90}
          color={orange}
        />
        <SkillProgress title="Pronunciation" userScore={0} finalScore={5} color={orange} />
        <SkillProgress title="Content" userScore="Yes" progress={1} color={orange} />
      </Card>
      <TimeTakenContainer minute="02" second="05" />
      <WordTimeLanguageContainer words={212} time="08:15" language="American" />
      <WordTimeLanguageContainer
        fromSpeaking
        isTypeRAOrRS
        words={60}
        time={48}
        averageWord={5}
        language={7}
      />
      <ScorePanel title="Your Response">
        <ErrorText markup={essay} tooltips={tooltips} />
      </ScorePanel>
      <UserResponseSuggestion
        content="<p><b>Content</b>: Good response</p>"
        form="Form: The number of words is outside of what is asked for, which costs points"
        email="Well done"
      />
      <UserResponseSuggestion
        fromSpeaking
        isIrrelevantContent
        isPracticeFromMobile
        content="Content: Could be better"
      />
      <Card>
        <AnswerChips markup="[[CORRECT]]B[[/CORRECT]][[WRONG]]D[[/WRONG]]" />
        <AnswerWords markup="[[CORRECT]]tides[[/CORRECT]][[WRONG]]-[[/WRONG]]plain" />
        <TranscriptText markup="[[CORRECT]]the cat[[/CORRECT]] [[WRONG]]has sit[[/WRONG]] [[AVERAGE]]under[[/AVERAGE]] the table" />
        <DictationText markup="<correct>The</correct> <match>tides</match> <wrong>raise and</wrong> fall<correct>.</correct>" />
        <DictationLegend />
      </Card>
    </ScrollView>
  );
}

function Card({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View
      style={{
        backgroundColor: colors.whiteDM4,
        borderRadius: radius.m,
        gap: space.l,
        padding: space.l,
      }}
    >
      {children}
    </View>
  );
}

const Dials = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: space.l, justifyContent: 'center' }}>
    {children}
  </View>
);
