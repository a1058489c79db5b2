import { StyleSheet, View } from 'react-native';

import type { QuestionListItem } from '@/api/records/question';
import { Const } from '@/common/constants';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import type { TaskCode } from '@/common/taskTypes';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppSearchBar } from '@/components/AppSearchBar';
import { Text } from '@/components/basics';
import { CollapsableView } from '@/components/CollapsableView';
import { IconButton } from '@/components/IconButton';
import { useText } from '@/localisation';

import { FoundQuestions } from './FoundQuestions';
import { useQuestionSearch } from './useQuestionSearch';

type Props = {
  type: TaskCode;
  /** So many the test needs. */
  total: number;
  picked: readonly QuestionListItem[];
  onPick(question: QuestionListItem): void;
};

/**
 * A search for questions, and those that the student has picked. They stand last: found ones must not move under the
 * finger that picks them.
 */
export function ManualTab({ type, total, picked, onPick }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { found, isOpen, setTyped } = useQuestionSearch(type);
  const name = Const.totalScoreForEachModuleInCYO[type]?.name;
  return (
    <CollapsableView
      title={`${name} (${picked.length}/${total})`}
      isCollapseViewVisible={false}
      childrenContainerStyle={styles.body}
    >
      <AppSearchBar placeholder={t('VEXA_354')} onChangeText={setTyped} />
      {isOpen && <FoundQuestions found={found} picked={picked} onPick={onPick} />}
      {picked.length > 0 && (
        <View style={styles.chips}>
          {picked.map((question) => (
            <Chip
              key={question.question_id}
              question={question}
              onRemove={() => onPick(question)}
            />
          ))}
        </View>
      )}
    </CollapsableView>
  );
}

type ChipProps = { question: QuestionListItem; onRemove(): void };

function Chip({ question: { hash_id, hash_tags }, onRemove }: ChipProps) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  return (
    <View style={styles.chip}>
      <Text numberOfLines={1} style={styles.title}>
        {`${hash_id} | ${hash_tags}`}
      </Text>
      <IconButton
        image={Images.cancel_round}
        label={`Remove ${hash_id}`}
        color={colors.blackDM1}
        size={20}
        onPress={onRemove}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    body: { gap: space.m },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    chip: {
      alignItems: 'center',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.round,
      borderWidth: 1,
      flexDirection: 'row',
      maxWidth: '100%',
      minHeight: touchSize,
      paddingLeft: space.m,
    },
    title: { flexShrink: 1, fontSize: textSize.label },
  });
