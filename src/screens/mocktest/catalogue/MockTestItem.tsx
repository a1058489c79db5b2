import { useState } from 'react';

import type { MockTestListItem } from '@/api/records/mocktest';
import { useTheme } from '@/common/theme';
import { AreYouSureModal } from '@/components/dialogs/AreYouSureModal';
import { useText } from '@/localisation';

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
  const [isAsking, ask] = useState(false);
  const isOwn = item.cyo_status !== 0;
  return (
    <>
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
        text={`${t('VEXA_292')}: ${item.mock_test_name}\n${t('VEXA_273')}`}
        onPressYes={() => {
          ask(false);
          void onPressDelete();
        }}
        onPressCancel={() => ask(false)}
      />
    </>
  );
}
