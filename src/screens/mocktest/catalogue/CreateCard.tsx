import { useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { CardButton, TestCard } from './TestCard';

/** Leads to the builder, in which students put a test of their own together. */
export function CreateCard({ onPress }: { onPress(): void }) {
  const t = useText();
  const { colors } = useTheme();
  return (
    <TestCard
      title={t('VEXA_730')}
      details={[
        [t('VEXA_114'), '55 to 65'],
        [t('VEXA_390'), t('VEXA_465')],
      ]}
      buttons={
        <CardButton
          isOutlined
          label={t('VEXA_457')}
          color={colors.skyShade01DM2}
          onPress={onPress}
        />
      }
    />
  );
}
