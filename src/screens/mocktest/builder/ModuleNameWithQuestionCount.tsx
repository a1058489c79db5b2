import { Image, StyleSheet } from 'react-native';

import type { CyoTask } from '@/api/records/builder';
import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { sectionColor } from '@/common/palette';
import { space, textSize, touchSize, useTheme } from '@/common/theme';
import { appendZeroForSingleDigit } from '@/common/utility/time';
import { Text, Touchable } from '@/components/basics';

type Props = { task: CyoTask; isFilled: boolean; isLastOpened: boolean; onPress(): void };

/** A task type of the new test: how many questions it has, and how many it needs. */
export function ModuleNameWithQuestionCount({ task, isFilled, isLastOpened, onPress }: Props) {
  const theme = useTheme();
  const color = sectionColor(theme, task.sectionIndex);
  const filled = isFilled ? task.questions : 0;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Text style={[styles.name, isLastOpened && [styles.lastOpened, { color }]]}>
        {Const.totalScoreForEachModuleInCYO[task.type]?.name}
      </Text>
      <Text style={styles.count}>
        {[filled, task.questions].map(appendZeroForSingleDigit).join('/')}
      </Text>
      <Image
        source={Images.rightClick}
        style={[styles.tick, { tintColor: isFilled ? color : theme.colors.modalOverlayDM1 }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: space.m, minHeight: touchSize },
  name: { flex: 1, fontSize: textSize.label },
  lastOpened: { fontFamily: Fonts.semi_bold },
  count: { fontSize: textSize.label },
  tick: { height: 20, resizeMode: 'contain', width: 20 },
});
