import { View } from 'react-native';

import { sectionIndexes } from '@/common/taskTypes';
import { SectionPanel, useSectionPanels } from '@/components/SectionPanel';
import { useText } from '@/localisation';

import { BuilderPage } from './BuilderPage';
import { ModuleNameWithQuestionCount } from './ModuleNameWithQuestionCount';
import { useManualQuestionSelectionScreen } from './useManualQuestionSelectionScreen';

/** The task types of the new test by section, and which of them have their questions. */
export function ManualQuestionSelectionScreen() {
  const t = useText();
  const { tasks, isFilled, isComplete, isUnsaved, lastOpened, open, create } =
    useManualQuestionSelectionScreen();
  const panelOf = useSectionPanels();
  return (
    <BuilderPage label={t('VEXA_457')} disable={!isComplete} onPress={create} isUnsaved={isUnsaved}>
      {sectionIndexes.map((section) => (
        <SectionPanel isLight key={section} section={section} {...panelOf(section)}>
          <View>
            {tasks
              .filter(({ sectionIndex }) => sectionIndex === section)
              .map((task) => (
                <ModuleNameWithQuestionCount
                  key={task.type}
                  task={task}
                  isFilled={isFilled(task)}
                  isLastOpened={task.type === lastOpened}
                  onPress={() => open(task)}
                />
              ))}
          </View>
        </SectionPanel>
      ))}
    </BuilderPage>
  );
}
