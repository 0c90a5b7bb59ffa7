import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoriesBlogEnum } from '#/features/home/model';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { openPosts, useVersionCheck } from '../accountActions';
import { AccountBlock, AccountRow, type AccountRowProps, RowArrow } from './AccountBlock';

/** Tools, settings and support of the members' account tab. */
export function GeneralSettingsSection() {
  const checkVersion = useVersionCheck();
  return (
    <AccountBlock title="Cài đặt chung">
      <CollapsibleSettingGroup icon="grid-2-plus" title="Tiện ích">
        <SettingEntry icon="file-certificate" title="Thư viện CV theo ngành" onPress={() => Actions.CVLibraryByIndustryList()} />
        <SettingEntry icon="file-pen" title="Hướng dẫn viết CV" onPress={() => openPosts(CategoriesBlogEnum.GUIDE_WRITE_CV_GRADUATE)} />
      </CollapsibleSettingGroup>
      <CollapsibleSettingGroup icon="gear" title="Cài đặt tài khoản">
        <SettingEntry icon="key" title="Đổi mật khẩu" onPress={() => Actions.ChangePassword()} />
        <SettingEntry icon="shield-halved" iconKind="solid" title="Cài đặt bảo mật" onPress={() => Actions.PrivacySettings()} />
        <SettingEntry icon="envelope" title="Cài đặt thông báo email" onPress={() => Actions.EmailNotiSetting()} />
        <SettingEntry icon="lock" title="Vô hiệu hóa tài khoản" onPress={() => Actions.InactiveAccount()} />
      </CollapsibleSettingGroup>
      <CollapsibleSettingGroup icon="circle-info" iconKind="solid" title="Chính sách và hỗ trợ">
        <SettingEntry icon="buildings" title="Về Velka" onPress={() => Actions.About()} />
        <SettingEntry icon="clipboard-list" title="Điều khoản dịch vụ" onPress={() => Actions.Term()} />
        <SettingEntry icon="shield-keyhole" title="Chính sách bảo mật" onPress={() => Actions.Policy()} />
        <SettingEntry icon="phone-volume" title="Trợ giúp" onPress={() => Actions.Help()} />
        <SettingEntry icon="thumbs-up" title="Đánh giá ứng dụng" onPress={() => void utilities.rateApp()} />
      </CollapsibleSettingGroup>
      <SettingEntry icon="arrows-rotate" title="Kiểm tra bản cập nhật mới" onPress={checkVersion} hideRightIcon />
    </AccountBlock>
  );
}

type GroupProps = Pick<AccountRowProps, 'icon' | 'iconKind' | 'title'> & { expand?: boolean; children: ReactNode };

export function CollapsibleSettingGroup({ expand = false, children, ...row }: GroupProps) {
  const [isOpen, setOpen] = useState(expand);
  return (
    <>
      <AccountRow {...row} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        <RowArrow name={isOpen ? 'chevron-down' : 'chevron-right'} />
      </AccountRow>
      {isOpen && <View style={styles.entries}>{children}</View>}
    </>
  );
}

type EntryProps = Omit<AccountRowProps, 'isOpen' | 'children'> & { /** For what happens in place */ hideRightIcon?: boolean };

export const SettingEntry = ({ hideRightIcon = false, ...row }: EntryProps) => (
  <AccountRow {...row}>{!hideRightIcon && <RowArrow name="arrow-right" />}</AccountRow>
);

const styles = StyleSheet.create({
  entries: { gap: 12, paddingLeft: 16 },
});
