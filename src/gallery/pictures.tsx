import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { ScrollView, Text } from '@/components/basics';
import { Animation } from '@/platform/animation';

type Key = Exclude<keyof typeof Images, 'recording'>;
type Sheet = {
  keys: string;
  size?: number | [number, number];
  tint?: keyof Colors;
  ground?: keyof Colors;
};

/** The pictures as the app shows them: their size, their tint and what lies under them. */
const sheets: Sheet[] = [
  {
    size: 35,
    keys: 'ra rs di rl asq rts swt we writeEmail rwb mcm ro rb mcs sst blueMcm blueFib hcs blueMcs smw hiw wfd VocabCategoryMyList',
  },
  { size: [168, 118], keys: 'speaking writing reading listening forceUpdate maintenance mockWave' },
  {
    size: 46,
    keys: 'whiteLabelSpeaking whiteLabelWriting whiteLabelReading whiteLabelListening speakingIcon writingIcon readingIcon listeningIcon overall speakingFull writingFull readingFull listenFull',
  },
  {
    size: 50,
    keys: 'whiteLabelTemplateLogo whiteLabelGrammarLogo whiteLabelPredictionLogo whiteLabelVocabBankLogo Mp3PlayIcon',
  },
  { size: 50, keys: 'whiteLabelTemplateLogo', ground: 'pinkShade' },
  { size: 50, keys: 'whiteLabelGrammarLogo', ground: 'grayShade' },
  { size: 50, keys: 'whiteLabelPredictionLogo', ground: 'yellowShadeLight' },
  { size: 50, keys: 'whiteLabelVocabBankLogo', ground: 'lightBlueShade' },
  { size: 36, keys: 'whiteLabelFullMockLogo', ground: 'pinkShadeF7' },
  { size: 36, keys: 'whiteLabelSectionalLogo', ground: 'blueShade2673' },
  { keys: 'MicFillIcon speak', tint: 'themeOrangeDM1' },
  { keys: 'SpeakingWritingIcon pencil', tint: 'themeBlueDM1' },
  { keys: 'bookRead', tint: 'themeGreenDM2' },
  { keys: 'HeadPhoneIcon headPhone', tint: 'themeDarkBlueDM1' },
  {
    keys: 'whiteLabelBottomHome whiteLabelBottomVideo whiteLabelBottomBook whiteLabelBottomAccount timerIcon blackTimmer calender dictionary book search bookmark note notePlus',
    tint: 'blackDM1',
  },
  { size: 16, keys: 's w r l sc ai', ground: 'themeOrangeDM1' },
  {
    keys: 'play pauseButton playButtonSmall PlayIcon PauseIcon Backward SettingIcon ArrowDown shuffle mic stop left right back_arrow whiteArrow filter close rightClick info shareWhite setting redo speakingImage writingImage readingImage listeningImage',
    tint: 'white',
    ground: 'themeOrange',
  },
  {
    keys: 'Repeat Polygon sound soundFill leftArrow rightArrow arrowLeft arrowRight arrowDown downArrow ascDown rightArrowIcon selectBookmark swapIcon maxFreq check cancel cancel_round CrossIcon circleClose crossCircle questionMark information info_button delete deleteicon download attatchment chat like unfillLiike circlePencil language dotGrey computer smartPhone whiteLabelAnnouncement whiteLabelSearch whiteLabelDownloadIcon',
  },
  {
    size: 55,
    keys: 'playSound speakingPause speackingIcon circleBlank greenPlay greenMic greenPause',
  },
  {
    size: 34,
    keys: 'whiteLabelManageAccount whiteLabelContactUs whiteLabelDarkModel languageSelect whiteLabelSignOut announcement institute contact whiteLabelEmail call',
  },
  { size: 80, keys: 'questIcon mockInfo deleteScore reset signOut headSetIcon google logo Logo' },
  { size: 100, keys: 'defaultImage default whiteLabelInstituteLogo pteLogo' },
  { size: [170, 100], keys: 'defaultPoster' },
  { size: [350, 108], keys: 'accountBackground' },
  { size: [176, 380], keys: 'whiteLabelBackground', ground: 'skyShadeDM3' },
];

const isKey = (key: string): key is Key => key in Images;

export default function Pictures() {
  const { colors } = useTheme();
  const styles = useStyles(myStyles);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {sheets.map(({ keys, size = 24, tint, ground }) => {
        const [width, height] = Array.isArray(size) ? size : [size, size];
        return (
          <View key={keys + ground} style={styles.sheet}>
            {keys
              .split(' ')
              .filter(isKey)
              .map((key) => (
                <View key={key} style={[styles.cell, { minWidth: Math.max(width, 72) }]}>
                  <View style={[styles.ground, ground && { backgroundColor: colors[ground] }]}>
                    <Image
                      source={Images[key]}
                      resizeMode={key.endsWith('Background') ? 'stretch' : 'contain'}
                      style={{ width, height }}
                      tintColor={tint && colors[tint]}
                    />
                  </View>
                  <Text style={styles.name}>{key}</Text>
                </View>
              ))}
          </View>
        );
      })}
      <View style={styles.recording}>
        <Image source={Images.circleBlank} style={styles.badge} />
        <View style={StyleSheet.absoluteFill}>
          <Animation source={Images.recording} />
        </View>
      </View>
    </ScrollView>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.l, padding: space.m },
    sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    cell: { alignItems: 'center', gap: space.xs },
    ground: { borderRadius: radius.m, padding: space.xs },
    name: { color: colors.grayShade63, fontSize: textSize.small },
    recording: { width: 55, height: 55 },
    badge: { width: 55, height: 55 },
  });
