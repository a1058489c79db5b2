import { Fragment } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { openLink } from '@/common/links';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text } from '@/components/basics';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

/** How to reach the institute: what it has told of itself. */
export function ContactUs() {
  const styles = useStyles(myStyles);
  const t = useText();
  const { name, contact_info } = useAppSelector(({ Auth }) => Auth.instituteInfo) ?? {};
  const { person, email, phone } = contact_info ?? {};
  const rows: Row[] = [
    { image: Images.institute, name: t('WHITE_LABEL_13'), description: name },
    { image: Images.contact, name: t('WHITE_LABEL_14'), description: person },
    { image: Images.whiteLabelEmail, name: t('VEXA_03'), description: email, scheme: 'mailto:' },
    { image: Images.call, name: t('WHITE_LABEL_15'), description: phone, scheme: 'tel:' },
  ];

  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('WHITE_LABEL_11')} />
      <ScrollView contentContainerStyle={styles.page}>
        {rows
          .filter(({ description }) => description)
          .map((row, position) => (
            <Fragment key={row.name}>
              {position > 0 && <View style={styles.divider} />}
              <ContactUsItem {...row} />
            </Fragment>
          ))}
      </ScrollView>
    </AppContainer>
  );
}

type Row = {
  image: ImageSourcePropType;
  name: string;
  description?: string;
  /** Makes the description a link. */
  scheme?: 'mailto:' | 'tel:';
};

function ContactUsItem({ image, name, description = '', scheme }: Row) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.row}>
      <Image source={image} style={styles.image} />
      <Text style={styles.name}>{name}</Text>
      {scheme ? (
        <PressableOpacity
          accessibilityRole="link"
          onPress={() => void openLink(scheme + description)}
          style={styles.touch}
        >
          <Text style={[styles.description, styles.link]}>{description}</Text>
        </PressableOpacity>
      ) : (
        <Text style={styles.description}>{description}</Text>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { alignItems: 'center', paddingHorizontal: space.l, paddingVertical: space.xl },
    divider: {
      backgroundColor: colors.grayShadeDM1,
      height: StyleSheet.hairlineWidth,
      marginVertical: space.xl,
      maxWidth: 320,
      width: '60%',
    },
    row: { alignItems: 'center', gap: space.xs, width: '100%' },
    image: { height: 36, marginBottom: space.xs, resizeMode: 'contain', width: 36 },
    name: { fontFamily: Fonts.bold, textAlign: 'center' },
    description: { color: colors.grayShade63, fontSize: textSize.label, textAlign: 'center' },
    touch: { justifyContent: 'center', marginVertical: -space.s, minHeight: touchSize },
    link: { color: colors.darkBlueDM1, textDecorationLine: 'underline' },
  });
