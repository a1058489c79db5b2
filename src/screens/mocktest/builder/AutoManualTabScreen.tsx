import { StyleSheet, View } from 'react-native';

import { useText } from '@/localisation';

import { AutoManualTab } from './AutoManualTab';
import { AutoTab } from './AutoTab';
import { BuilderPage } from './BuilderPage';
import { ManualTab } from './ManualTab';
import { useAutoManualTabScreen } from './useAutoManualTabScreen';

/** Where one task type of a student's own test gets its questions from. */
export function AutoManualTabScreen() {
  const t = useText();
  const type = useAutoManualTabScreen();
  const { mode, isUpdate, isDisabled, isUnsaved, add } = type;
  const shownIn = (own: typeof mode) => mode !== own && styles.hidden;
  return (
    <BuilderPage
      label={t(isUpdate ? 'VEXA_158' : 'VEXA_734')}
      disable={isDisabled}
      onPress={add}
      isUnsaved={isUnsaved}
    >
      <AutoManualTab mode={mode} onSwitch={type.switchMode} />
      <View style={shownIn('auto')}>
        <AutoTab filter={type.auto} onChange={type.setAuto} />
      </View>
      <View style={shownIn('manual')}>
        <ManualTab
          type={type.question_category}
          total={type.totalQuestion}
          picked={type.picked}
          onPick={type.pick}
        />
      </View>
    </BuilderPage>
  );
}

/** Each way keeps what was chosen in it. */
const styles = StyleSheet.create({ hidden: { display: 'none' } });
