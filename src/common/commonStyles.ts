import { StyleSheet } from 'react-native';

import { Color } from './palette';
import { Responsive } from './responsive';

/** All are kept on purpose, used or not. */
export const CommonStyles = StyleSheet.create({
  shadow: {
    shadowColor: Color.black,
    shadowOffset: { width: 2, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 3,
  },
  centerItem: { alignItems: 'center', justifyContent: 'center' },
  flex: { flex: 1 },
  row: { flexDirection: 'row' },
  whiteBg: { backgroundColor: Color.white },
  pb10: { paddingBottom: Responsive.verticalScale(10) },
});
