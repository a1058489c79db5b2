import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import type { QuestionListItem, QuestionListPage } from '@/api/records/question';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import type { Loaded } from '@/common/useLoaded';
import { Text, Touchable } from '@/components/basics';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';

type Props = {
  found: Loaded<QuestionListPage>;
  picked: readonly QuestionListItem[];
  onPick(question: QuestionListItem): void;
};

/** The questions that fit the search. A tap picks one, another tap puts it back. */
export function FoundQuestions({ found, picked, onPick }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const { isLoading, failure, data, reload } = found;
  if (isLoading) return <ActivityIndicator color={colors.skyShade01DM2} style={styles.row} />;
  if (failure) return <TryAgain failure={failure} onPress={() => void reload()} />;
  if (!data?.result.length) return <Text style={styles.nothing}>{t('VEXA_515')}</Text>;
  return (
    <View>
      {data.result.map((question) => {
        const isPicked = picked.some(({ question_id }) => question_id === question.question_id);
        return (
          <Touchable
            key={question.question_id}
            accessibilityRole="checkbox"
            aria-checked={isPicked}
            onPress={() => onPick(question)}
            style={styles.row}
          >
            <Text numberOfLines={2} style={styles.title}>
              {`${question.hash_id} |  ${question.hash_tags}`}
            </Text>
            {isPicked && <Image source={Images.rightArrowIcon} style={styles.tick} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: space.s, minHeight: touchSize },
    title: { flex: 1, fontSize: textSize.label },
    tick: { height: 16, resizeMode: 'contain', tintColor: colors.skyShade01DM2, width: 16 },
    nothing: { padding: space.m, textAlign: 'center' },
  });
