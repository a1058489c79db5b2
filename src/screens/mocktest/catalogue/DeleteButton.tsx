import { useState } from 'react';

import { useTheme } from '@/common/theme';
import { AreYouSureModal } from '@/components/dialogs/AreYouSureModal';
import { useText } from '@/localisation';

import { CardButton } from './TestCard';

/** On the card of a test or a score: asks first, by its name. */
export function DeleteButton({ name, onDelete }: { name: string; onDelete(): Promise<void> }) {
  const t = useText();
  const { colors } = useTheme();
  const [isAsking, ask] = useState(false);
  return (
    <>
      <CardButton
        isOutlined
        label={t('VEXA_292')}
        color={colors.themeRed}
        onPress={() => ask(true)}
      />
      <AreYouSureModal
        isVisible={isAsking}
        text={`${t('VEXA_292')}: ${name}\n${t('VEXA_273')}`}
        onPressYes={() => {
          ask(false);
          void onDelete();
        }}
        onPressCancel={() => ask(false)}
      />
    </>
  );
}
