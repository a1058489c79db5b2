import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/common/theme';
import { AppContainer } from '@/components/AppContainer';
import { Text } from '@/components/basics';
import { PopupMenu } from '@/components/PopupMenu';

const speeds = ['0.8', '1.0', '1.2', '1.5', '2.0'];

/** A menu in each corner: it opens to the side where there is room. */
export default function Menus() {
  const [chosen, setChosen] = useState('1.0');
  const items = speeds.map((speed) => ({
    label: speed,
    selected: speed === chosen,
    disabled: speed === '2.0',
    onPress: () => setChosen(speed),
  }));
  const menu = (
    <PopupMenu items={items} style={styles.button}>
      {(open) => <Text>{open ? 'Open' : `Speed ${chosen}`}</Text>}
    </PopupMenu>
  );
  return (
    <AppContainer>
      <View style={styles.row}>
        {menu}
        {menu}
      </View>
      <View style={styles.fill} />
      <View style={styles.row}>
        {menu}
        {menu}
      </View>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { padding: space.l },
});
