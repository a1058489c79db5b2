import type { MockTestListItem } from '@/api/records/mocktest';
import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { DeleteButton } from './DeleteButton';
import { TestBadges } from './TestBadges';
import { CardButton, TestCard } from './TestCard';

type Props = {
  item: MockTestListItem;
  onPressStart(): void;
  onPressDelete(): Promise<void>;
};

/** One full test: the institute's, or one that the student put together and can delete. */
export function MockTestItem({ item, onPressStart, onPressDelete }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const isOwn = item.cyo_status !== 0;
  return (
    <TestCard
      title={item.mock_test_name}
      aside={<TestBadges item={item} isDated={isOwn} />}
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
          {isOwn && <DeleteButton name={item.mock_test_name} onDelete={onPressDelete} />}
        </>
      }
    />
  );
}
