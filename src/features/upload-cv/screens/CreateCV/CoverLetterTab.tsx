import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { parseDateCVUpload } from '#/services/utilities/time';
import { CreateFirstCard } from '../../components/firstCards';
import { AddButton, Caption, Page, Tiles, useLayout } from '../../components/Library';
import { ModalMenuCoverLetter } from '../../components/ModalMenuCoverLetter';
import { useShown } from '../../components/useShown';
import { editLetter } from '../../library';
import type { CoverLetterItem } from '../../model';

const startLetter = () => Actions.FillInfoCL();

/** The user's cover letters. */
export function CoverLetterTab() {
  const letters = useAppSelector(state => state.userState.listCLs);
  const signedIn = useAppSelector(isSignedIn);
  const { layout, Item, toggle } = useLayout();
  const menu = useShown<CoverLetterItem>();
  if (!signedIn || letters.length === 0)
    return (
      <Page>
        <CreateFirstCard
          title="Tạo Cover letter đầu tiên trên Velka"
          content="Hãy tạo ngay Cover letter đồng bộ với CV trên Velka để có được ấn tượng sâu sắc đầu tiên từ nhà tuyển dụng"
          actionText="Tạo Cover letter ngay"
          onPressActionButton={startLetter}
        />
      </Page>
    );
  return (
    <>
      <Page>
        <Caption text="Cover letter" layout={layout} onToggle={toggle} />
        <Tiles layout={layout}>
          {letters.map(letter => (
            <Item
              key={letter.cover_letter_id}
              title={letter.title}
              thumb={letter.thumbnail}
              updatedAt={parseDateCVUpload(letter.updated_at)}
              onPressItem={() => editLetter(letter)}
              onPressMenu={() => menu.show(letter)}
            />
          ))}
        </Tiles>
      </Page>
      <AddButton label="Tạo Cover letter" onPress={startLetter} />
      {menu.target && <ModalMenuCoverLetter letter={menu.target} open={menu.isOpen} onClose={menu.hide} />}
    </>
  );
}
