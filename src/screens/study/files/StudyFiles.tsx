import { Image, StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { materialList, type MaterialListItem } from '@/api/records/study';
import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { openDownload } from '@/common/openDownload';
import type { Colors } from '@/common/palette';
import { Permission } from '@/common/permission';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { type Tell, useLoaded } from '@/common/useLoaded';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { FlatList, Text } from '@/components/basics';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Template } from '@/components/skeletons/lists';
import { type TextKey, useText } from '@/localisation';

import { LoadedView } from '../LoadedView';

type Kind = {
  /** Under which the server knows them. */
  type: 'grammer' | 'prediction' | 'template';
  title: TextKey;
  event: string;
  logo: number;
  /** Behind the status bar, of a row, and of its icon. */
  colors: [keyof Colors, keyof Colors, keyof Colors];
};

const grammar: Kind = {
  type: 'grammer',
  title: 'VEXA_99',
  event: Const.analytics.GrammarScreen,
  logo: Images.whiteLabelGrammarLogo,
  colors: ['darkGrayShade', 'grayShade', 'grayShade63'],
};
const predictions: Kind = {
  type: 'prediction',
  title: 'VEXA_118',
  event: Const.analytics.PredictionScreen,
  logo: Images.whiteLabelPredictionLogo,
  colors: ['darkYellowShade', 'yellowShadeLight', 'darkYellow'],
};
const templates: Kind = {
  type: 'template',
  title: 'VEXA_116',
  event: Const.analytics.TemplateScreen,
  logo: Images.whiteLabelTemplateLogo,
  colors: ['darkPinkShade', 'pinkShade', 'darkPinkShade'],
};

export const GrammarScreen = () => <StudyFiles kind={grammar} />;
export const PredictionScreen = () => <StudyFiles kind={predictions} />;
export const TemplateScreen = () => <StudyFiles kind={templates} />;

const placeholders = Array.from({ length: 20 }, (_, place) => <Template key={place} />);

async function loadFiles(type: Kind['type'], tell: Tell) {
  const answer = await ask(
    EndPoints.material,
    { type },
    // Both exams need the same grammar.
    { read: materialList, how: 'form', tell, withExamForm: type !== 'grammer' },
  );
  return answer && { data: answer.data.material.filter(({ status }) => status === 'active') };
}

/** Documents of the institute. Each is fetched once, and opens in another app. */
function StudyFiles({ kind }: { kind: Kind }) {
  useScreenEvent(kind.event);
  const t = useText();
  const { colors } = useTheme();
  const files = useLoaded((tell) => loadFiles(kind.type, tell));
  return (
    <AppContainer
      backgroundColor={colors[kind.colors[0]]}
      barStyle="light-content"
      mainContainerBackGround={colors.whiteDM4}
      isBottomSafeArea={false}
    >
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t(kind.title)} />
      <LoadedView
        loaded={files}
        placeholders={<View style={layout.placeholders}>{placeholders}</View>}
      >
        {(rows) => (
          <FlatList
            data={rows}
            keyExtractor={(_, place) => `${place}`}
            renderItem={({ item }) => <FileRow file={item} kind={kind} />}
            contentContainerStyle={layout.list}
          />
        )}
      </LoadedView>
    </AppContainer>
  );
}

function FileRow({ file, kind }: { file: MaterialListItem; kind: Kind }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const { course_file_name, course_file_path } = file;
  const [, ground, icon] = kind.colors;

  async function open() {
    if (await Permission.getStoragePermission())
      await openDownload(course_file_path, course_file_name);
  }

  return (
    <PressableOpacity
      onPress={() => void open()}
      style={[styles.row, { backgroundColor: colors[ground] }]}
    >
      <Image source={kind.logo} style={styles.logo} />
      <Text style={styles.name}>{course_file_name.replaceAll('.pdf', '')}</Text>
      <Image
        source={Images.whiteLabelDownloadIcon}
        style={[styles.icon, { tintColor: colors[icon] }]}
      />
    </PressableOpacity>
  );
}

const layout = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden', padding: space.l },
  list: { gap: space.s, padding: space.l, paddingBottom: space.xxl },
});

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      borderRadius: radius.m,
      flexDirection: 'row',
      gap: space.m,
      minHeight: touchSize,
      padding: space.m,
    },
    logo: { height: 36, resizeMode: 'contain', width: 36 },
    name: { color: colors.blackDM1, flex: 1, fontFamily: Fonts.medium, fontSize: textSize.body },
    icon: { height: 20, resizeMode: 'contain', width: 20 },
  });
