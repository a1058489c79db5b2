import type { SectionalMockTestListItem, SectionName } from '@/api/records/mocktest';
import { useTheme } from '@/common/theme';
import { type TextKey, useText } from '@/localisation';

import { TestBadges } from '../catalogue/TestBadges';
import { CardButton, TestCard } from '../catalogue/TestCard';

/** The exam gives each section a time that does not depend on the single test. */
const longest: Record<SectionName, TextKey> = {
  speaking: 'WHITE_LABEL_20',
  writing: 'WHITE_LABEL_22',
  reading: 'WHITE_LABEL_23',
  listening: 'WHITE_LABEL_24',
};

type Props = { item: SectionalMockTestListItem; type: SectionName; onPressStart(): unknown };

export function SectionalMockTestItem({ item, type, onPressStart }: Props) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <TestCard
      title={item.mock_test_name}
      aside={<TestBadges item={item} isDated={!item.mock_test_tag} />}
      details={[
        [t('VEXA_114'), item.total_question],
        [t('VEXA_571'), t(longest[type])],
        [t('VEXA_572'), t('WHITE_LABEL_21')],
      ]}
      buttons={
        <CardButton
          isOutlined
          label={t(item.mock_test_resume ? 'VEXA_458' : 'VEXA_460')}
          color={colors.skyShade01DM2}
          onPress={onPressStart}
        />
      }
    />
  );
}
