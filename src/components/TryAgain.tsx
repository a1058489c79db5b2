import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Fonts } from '@/common/fonts';
import { space, textSize } from '@/common/theme';
import type { Failure } from '@/common/useLoaded';
import { useText } from '@/localisation';
import { network } from '@/platform/network';

import { Text, Touchable } from './basics';
import { ignoreSecondTap } from './layers';

type Props = { failure: Failure; onPress(): void };

/**
 * In place of what did not come, or above what was there before: says why, and leads to another try. Once a lost
 * connection is back, it tries by itself.
 */
export function TryAgain({ failure, onPress }: Props) {
  const t = useText();
  const onOnline = useEffectEvent(onPress);
  useEffect(
    () => (failure === 'offline' ? network.onChange((online) => online && onOnline()) : undefined),
    [failure],
  );
  function retry() {
    ignoreSecondTap(); // what stood below moves up under the finger
    onPress();
  }
  return (
    <Touchable onPress={retry} style={styles.failure}>
      <Text style={styles.text}>
        {typeof failure === 'object'
          ? failure.reason
          : t(failure === 'offline' ? 'VEXA_16' : 'VEXA_570')}
      </Text>
      <Text style={[styles.text, styles.link]}>{t('VEXA_697')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: space.xs, padding: space.m },
  text: { fontSize: textSize.label, textAlign: 'center' },
  link: { fontFamily: Fonts.semi_bold, textDecorationLine: 'underline' },
});
