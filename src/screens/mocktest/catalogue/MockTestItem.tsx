import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MockTestListItem } from '@/api/records';
import { space, textSize, useTheme } from '@/common/theme';
import { dayFirst, UtcToLocalTime } from '@/common/utility/time';
import { AreYouSureModal } from '@/components';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';

import { Badge, CardButton, TestCard } from './TestCard';

type Props = {
  item: MockTestListItem;
  onPressStart(): void;
  onPressDelete(): Promise<void>;
};

const dayOf = ({ created_at }: MockTestListItem) =>
  created_at && dayFirst(UtcToLocalTime(created_at), '/');

/** One full test: the institute's, or one that the student put together and can delete. */
export function MockTestItem({ item, onPressStart, onPressDelete }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const [isAsking, ask] = useState(false);
  const isOwn = item.cyo_status !== 0;
  const tags = isOwn || !item.mock_test_tag ? [] : item.mock_test_tag.split(',');
  return (
    <>
      <TestCard
        title={item.mock_test_name}
        aside={
          <View style={styles.badges}>
            {item.mock_test_done && <Badge isFilled>{t('VEXA_459')}</Badge>}
            {tags.map((tag) => (
              <Badge key={tag}>{tag}</Badge>
            ))}
            {isOwn && (
              <Text style={styles.date}>
                {t('VEXA_456')}: {dayOf(item)}
              </Text>
            )}
          </View>
        }
        details={[
          [t('VEXA_114'), item.total_question],
          [t('VEXA_390'), t('VEXA_465')],
          ...(item.mts_cyo_name ? [[t('VEXA_732'), item.mts_cyo_name] as [string, string]] : []),
        ]}
        buttons={
          <>
            <CardButton
              label={t(item.mock_test_resume ? 'VEXA_458' : 'VEXA_460')}
              color={colors.skyShade01DM2}
              onPress={onPressStart}
            />
            {isOwn && (
              <CardButton
                isOutlined
                label={t('VEXA_292')}
                color={colors.themeRed}
                onPress={() => ask(true)}
              />
            )}
          </>
        }
      />
      <AreYouSureModal
        isVisible={isAsking}
        onPressYes={() => {
          ask(false);
          void onPressDelete();
        }}
        onPressCancel={() => ask(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  badges: { alignItems: 'center', flexDirection: 'row', gap: space.xs },
  date: { fontSize: textSize.small },
});
