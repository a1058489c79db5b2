import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { space, textSize, useTheme } from '@/common/theme';
import type { Failure } from '@/common/useLoaded';
import { useText } from '@/localisation';
import { network } from '@/platform/network';

import { Text, Touchable } from './basics';

type Props = { failure: Failure; onPress(): void; color?: string };

/**
 * In place of what did not come, or above what was there before: says why, and leads to another try. Once a lost
 * connection is back, it tries by itself.
 */
export function TryAgain({ failure, onPress, color }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const onOnline = useEffectEvent(onPress);
  useEffect(
    () => (failure === 'offline' ? network.onChange((online) => online && onOnline()) : undefined),
    [failure],
  );
  const link = { color: color ?? colors.skyShade01DM2, textDecorationLine: 'underline' } as const;
  return (
    <Touchable onPress={onPress} style={styles.failure}>
      <Text style={styles.text}>{t(failure === 'offline' ? 'VEXA_16' : 'VEXA_570')}</Text>
      <Text style={[styles.text, link]}>{t('VEXA_697')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: space.xs, padding: space.m },
  text: { fontSize: textSize.label, textAlign: 'center' },
});
