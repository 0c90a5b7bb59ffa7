import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { BasicFormKit } from '#/UIComponents/Form/BasicFormKit';
import { FormField } from '#/UIComponents/Form/FormField';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import { StarRating } from '../components/StarRating';
import type { CompanyReviewForm } from '../model';
import { reviewDrafts } from '../reviewDrafts';
import { companyActions } from '../state/companyState';

const { FormInput, FormRadio } = BasicFormKit;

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

const faultOf = (review: typeof empty) => {
  const isTitled = review.title.length >= 3 && review.title.length <= 255;
  return isTitled ? criteria.find(({ name }) => !review[name]) : { name: 'title', missing: 'Tiêu đề đánh giá phải từ 3 đến 255 ký tự' };
};

/** An anonymous review. What was written about one company never goes to another. */
export function ReviewCompany({ id = '', name = '' }: ScreenProps<'ReviewCompany'>) {
  useEffect(() => trackingEvent(gaEvents.SCREEN_REVIEW_COMPANY), []);
  return (
    <View style={styles.screen}>
      <NavBar title="Đánh giá công ty" />
      <ReviewForm id={id} name={name} />
    </View>
  );
}

function ReviewForm({ id, name }: Pick<CompanyReviewForm, 'id' | 'name'>) {
  const dispatch = useAppDispatch();
  const [review, setReview] = useState(() => reviewDrafts.find(id) ?? empty);
  useEffect(() => reviewDrafts.keep(id, review), [id, review]);
  const form = useRef<KeyboardScrollViewHandle>(null);
  const [isChecked, setChecked] = useState(false);
  const fault = faultOf(review);
  const errorOf = (field: string) => (isChecked && fault?.name === field ? fault.missing : undefined);
  const change = (part: Partial<typeof empty>) => setReview(held => ({ ...held, ...part }));

  const submit = () => {
    if (!fault) return dispatch(companyActions.reviewCompany({ id, name, ...review }));
    setChecked(true);
    utilities.showMessage(fault.missing);
    form.current?.showFault();
  };
  const footer = (
    <PageFooter>
      <Button title="Đánh giá" onPress={submit} />
    </PageFooter>
  );
  return (
    <KeyboardScrollView ref={form} footer={footer} contentContainerStyle={styles.form}>
      <Notice name={name} />
      <FormField label="Tiêu đề" required error={errorOf('title')}>
        <FormInput value={review.title} onChangeText={title => change({ title })} placeholder="Tóm tắt đánh giá của bạn" />
      </FormField>
      {criteria.map(criterion => (
        <FormField key={criterion.name} label={criterion.label} required error={errorOf(criterion.name)}>
          <StarRating
            label={criterion.label}
            value={review[criterion.name]}
            size={36}
            showNumber={false}
            disableUserInput={false}
            setRating={stars => change({ [criterion.name]: stars })}
          />
        </FormField>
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
      <FormField label="Điều bạn hài lòng">
        <FormInput value={review.pros} onChangeText={pros => change({ pros })} placeholder='Ví dụ: "Văn phòng thiết kế đẹp, sáng tạo."' />
      </FormField>
      <FormField label="Điều bạn không hài lòng">
        <FormInput value={review.cons} onChangeText={cons => change({ cons })} placeholder='Ví dụ: "Bãi đỗ xe còn chật."' />
      </FormField>
    </KeyboardScrollView>
  );
}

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
});
