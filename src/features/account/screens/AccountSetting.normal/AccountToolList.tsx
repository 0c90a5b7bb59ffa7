import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { CategoriesBlogEnum } from '#/features/home/model';
import { images } from '#/services/images';
import { UserLevelEnum } from '#/services/levels';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { openPosts } from '../../components/accountActions';

type Tool = { title: string; image: ImageRequireSource; open: () => void };

const salary: Tool = { title: 'Công cụ tính lương Gross - Net', image: images.tools.salary, open: Actions.CalculateTaxIntro };
const library: Tool = { title: 'Thư viện CV theo ngành nghề', image: images.tools.cv_library, open: Actions.CVLibraryByIndustryList };
const guide: Tool = {
  title: 'Hướng dẫn viết CV',
  image: images.tools.cv_introduce,
  open: () => openPosts(CategoriesBlogEnum.GUIDE_WRITE_CV_GRADUATE),
};
const stories: Tool = {
  title: 'Kinh nghiệm thành công',
  image: images.tools.blog,
  open: () => openPosts(CategoriesBlogEnum.SUCCESSFUL_EXP_GRADUATE),
};
const toolsOf = {
  [UserLevelEnum.Junior]: [guide],
  [UserLevelEnum.Graduate]: [salary, library, stories],
  [UserLevelEnum.Middle]: [library, guide],
  [UserLevelEnum.Senior]: [library, guide],
};

/** What helps a user of this level. */
export function AccountToolList() {
  const tools = toolsOf[useAppSelector(state => state.userState.userLevel) ?? UserLevelEnum.Senior];
  return (
    <View style={styles.list}>
      {tools.map(tool => (
        <AccountToolItem key={tool.title} {...tool} />
      ))}
    </View>
  );
}

const AccountToolItem = ({ title, image, open }: Tool) => (
  <Touchable onPress={open} hitSlop={0} style={styles.tool}>
    <Image source={image} style={styles.picture} resizeMode="contain" />
    <AppText style={styles.title}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  list: { paddingBottom: verticalScale(4) },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: moderateScale(16), paddingVertical: verticalScale(8) },
  picture: { width: moderateScale(40), height: moderateScale(40) },
  title: { flex: 1, fontSize: 14, lineHeight: 20 },
});
