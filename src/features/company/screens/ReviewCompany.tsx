import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { BasicFormKit } from '#/UIComponents/Form/BasicFormKit';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { StarRating } from '../components/StarRating';
import type { CompanyReviewForm } from '../model';
import { companyActions } from '../state/companyState';

const { FormInput, FormLabel, FormRadio } = BasicFormKit;

type Criterion = 'careerProspect' | 'benefits' | 'learning' | 'facilities' | 'culture';
const criteria: { name: Criterion; label: string; missing: string }[] = [
  { name: 'careerProspect', label: 'Cơ hội thăng tiến', missing: 'Chưa nhập điểm đánh giá cơ hội thăng tiến' },
  { name: 'benefits', label: 'Chế độ lương, thưởng', missing: 'Chưa nhập điểm đánh giá chế độ lương, thưởng' },
  { name: 'learning', label: 'Đào tạo, học hỏi, trao đổi', missing: 'Chưa nhập điểm đánh giá đào tạo, học hỏi, trao đổi' },
  { name: 'facilities', label: 'Văn phòng, công cụ làm việc', missing: 'Chưa nhập điểm đánh giá văn phòng, công cụ làm việc' },
  { name: 'culture', label: 'Văn hóa công ty', missing: 'Chưa nhập điểm đánh giá văn hóa công ty' },
];
const empty: Omit<CompanyReviewForm, 'id' | 'name'> = {
  title: '',
  pros: '',
  cons: '',
  careerProspect: 0,
  benefits: 0,
  learning: 0,
  facilities: 0,
  culture: 0,
  wouldRecommend: true,
};

/** An anonymous review. What was written about one company never goes to another. */
export function ReviewCompany({ id = '', name = '' }: ScreenProps<'ReviewCompany'>) {
  useEffect(() => trackingEvent(gaEvents.SCREEN_REVIEW_COMPANY), []);
  return (
    <View style={styles.screen}>
      <NavBar title="Đánh giá công ty" />
      <ReviewForm key={id} id={id} name={name} />
    </View>
  );
}

function ReviewForm({ id, name }: Pick<CompanyReviewForm, 'id' | 'name'>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [review, setReview] = useState(empty);
  const form = useRef<KeyboardScrollViewHandle>(null);
  const tops = useRef(new Map<string | undefined, number>());
  const place = (field: string) => (top: number) => void tops.current.set(field, top);
  const change = (part: Partial<typeof empty>) => setReview({ ...review, ...part });

  const submit = () => {
    const isTitled = review.title.length >= 3 && review.title.length <= 255;
    const unrated = criteria.find(criterion => !review[criterion.name]);
    if (isTitled && !unrated) return dispatch(companyActions.reviewCompany({ id, name, ...review }));
    utilities.showMessage((isTitled && unrated?.missing) || 'Tiêu đề đánh giá phải từ 3 đến 255 ký tự');
    form.current?.scrollTo({ y: tops.current.get(isTitled ? unrated?.name : 'title') ?? 0 });
  };
  const footer = (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <Button title="Đánh giá" onPress={submit} />
    </View>
  );
  return (
    <KeyboardScrollView ref={form} footer={footer} contentContainerStyle={styles.form}>
      <Notice name={name} />
      <Field label="Tiêu đề" required onTop={place('title')}>
        <FormInput
          value={review.title}
          onChangeText={title => change({ title })}
          placeholder="Tóm tắt đánh giá của bạn"
          aria-label="Tiêu đề"
        />
      </Field>
      {criteria.map(criterion => (
        <Field key={criterion.name} label={criterion.label} required onTop={place(criterion.name)}>
          <StarRating
            label={criterion.label}
            value={review[criterion.name]}
            size={36}
            showNumber={false}
            disableUserInput={false}
            setRating={stars => change({ [criterion.name]: stars })}
          />
        </Field>
      ))}
      <View style={styles.field}>
        <AppText style={styles.question}>
          Bạn có sẵn sàng giới thiệu <AppText style={[styles.question, styles.name]}>{name}</AppText> cho bạn bè không?
        </AppText>
        <View role="radiogroup" style={styles.choices}>
          <FormRadio label="Có" active={review.wouldRecommend} onPress={() => change({ wouldRecommend: true })} style={styles.choice} />
          <FormRadio
            label="Không"
            active={!review.wouldRecommend}
            onPress={() => change({ wouldRecommend: false })}
            style={styles.choice}
          />
        </View>
      </View>
      <Field label="Điều bạn hài lòng">
        <FormInput
          value={review.pros}
          onChangeText={pros => change({ pros })}
          placeholder='Ví dụ: "Văn phòng thiết kế đẹp, sáng tạo."'
          aria-label="Điều bạn hài lòng"
        />
      </Field>
      <Field label="Điều bạn không hài lòng">
        <FormInput
          value={review.cons}
          onChangeText={cons => change({ cons })}
          placeholder='Ví dụ: "Bãi đỗ xe còn chật."'
          aria-label="Điều bạn không hài lòng"
        />
      </Field>
    </KeyboardScrollView>
  );
}

type FieldProps = { label: string; required?: boolean; onTop?: (top: number) => void; children: ReactNode };
const Field = ({ label, required, onTop, children }: FieldProps) => (
  <View style={styles.field} onLayout={({ nativeEvent }) => onTop?.(nativeEvent.layout.y)}>
    <FormLabel label={label} required={required} />
    {children}
  </View>
);

const Notice = ({ name }: { name: string }) => (
  <View style={styles.notice}>
    <AppText style={styles.noticeText}>
      1. Để đảm bảo tính khách quan, Velka chỉ duyệt đánh giá nếu bạn đã / đang là nhân viên của{' '}
      <AppText style={[styles.noticeText, styles.name]}>{name}</AppText> và được thể hiện trong CV của bạn (CV được tạo bằng công cụ{' '}
      {configs.constant.WEB_DOMAIN}).
    </AppText>
    <AppText style={styles.noticeText}>2. Đánh giá của bạn sẽ được ẩn danh tính để đảm bảo tính riêng tư.</AppText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  form: { gap: 20, padding: 16, paddingTop: 20, paddingBottom: 40 },
  field: { gap: 8 },
  question: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.neutral50 },
  name: { fontWeight: '700', color: configs.mainColor },
  choices: { flexDirection: 'row', gap: 16 },
  choice: { flex: 1 },
  notice: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: configs.colors.flat.silver,
    borderRadius: 12,
    backgroundColor: ColorEnum.bgLight,
  },
  noticeText: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  footer: {
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
    backgroundColor: ColorEnum.white,
  },
});
