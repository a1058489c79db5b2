import { StyleSheet, View } from 'react-native';

import type { CyoPattern } from '@/api/records/builder';
import { Fonts } from '@/common/fonts';
import type { SectionIndex } from '@/common/taskTypes';
import { space, textSize } from '@/common/theme';
import { AppRadioButton } from '@/components/AppRadioButton';
import { Text } from '@/components/basics';
import { CollapsableView } from '@/components/CollapsableView';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';

import { BuilderPage } from './BuilderPage';
import { addQuestionMode, useQuestionPatternScreen } from './useQuestionPatternScreen';

/** Here a student begins to put a mock test together. */
export function QuestionPatternScreen() {
  const t = useText();
  const { patterns, pattern, choosePattern, mode, chooseMode, create } = useQuestionPatternScreen();
  const { data = [], isLoading, failure, reload } = patterns;
  return (
    <BuilderPage label={t('VEXA_457')} disable={!pattern || !mode} onPress={create}>
      <CollapsableView
        title={t('VEXA_732')}
        isCollapseViewVisible={false}
        isLoaderVisible={isLoading}
      >
        {failure && <TryAgain failure={failure} onPress={() => void reload()} />}
        {!failure && data.length === 0 && <Text style={styles.nothing}>{t('VEXA_515')}</Text>}
        {data.map((each) => (
          <AppRadioButton
            key={each.id}
            radioButtonText={<PatternText pattern={each} />}
            isSelected={each.id === pattern?.id}
            onPressRadioButtonItem={() => choosePattern(each)}
            rootContainerStyle={styles.pattern}
          />
        ))}
      </CollapsableView>
      {/* With the patterns, or these would push it away from under a finger. */}
      {!isLoading && (
        <CollapsableView title={t('VEXA_733')} isCollapseViewVisible={false}>
          <View accessibilityRole="radiogroup" style={styles.modes}>
            {addQuestionMode.map((each) => (
              <AppRadioButton
                key={each.mode}
                radioButtonText={each.title}
                isSelected={each.mode === mode}
                onPressRadioButtonItem={() => chooseMode(each)}
              />
            ))}
          </View>
        </CollapsableView>
      )}
    </BuilderPage>
  );
}

/** Its name, and how many questions each section has. */
function PatternText({ pattern: { cyo_name, tasks } }: { pattern: CyoPattern }) {
  const count = (title: string, section: SectionIndex) => {
    const own = tasks.filter(({ sectionIndex }) => sectionIndex === section);
    const total = own.reduce((sum, { questions }) => sum + questions, 0);
    return `${title}\u00A0:\u00A0${total}`; // stays in one line
  };
  return (
    <Text style={styles.counts}>
      <Text style={styles.name}>{cyo_name}</Text>
      {` ${count('Speaking', 0)} ${count('Writing', 1)} ${count('Reading', 2)}  ${count('Listening', 3)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  nothing: { padding: space.m, textAlign: 'center' },
  pattern: { paddingVertical: space.s },
  counts: { fontSize: textSize.label },
  name: { fontFamily: Fonts.semi_bold },
  modes: { flexDirection: 'row', justifyContent: 'space-around' },
});
