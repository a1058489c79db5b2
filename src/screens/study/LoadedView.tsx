import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/common/theme';
import type { Loaded } from '@/common/useLoaded';
import { Text } from '@/components/basics';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';

type Props<Row> = {
  loaded: Loaded<Row[]>;
  placeholders: ReactNode;
  children(rows: Row[]): ReactNode;
};

/** What has been loaded; until then placeholders, and otherwise why there is nothing to see. */
export function LoadedView<Row>({ loaded, placeholders, children }: Props<Row>) {
  const t = useText();
  const { data: rows = [], isLoading, failure, reload } = loaded;
  if (isLoading) return placeholders;
  const tryAgain = failure && <TryAgain failure={failure} onPress={() => void reload()} />;
  if (rows.length)
    return (
      <>
        {tryAgain}
        {children(rows)}
      </>
    );
  return <View style={styles.nothing}>{tryAgain ?? <Text>{t('VEXA_515')}</Text>}</View>;
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: space.l },
});
