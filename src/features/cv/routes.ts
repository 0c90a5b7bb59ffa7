import type { Routes } from '#/services/navigation';
import type { CVItem, ItemForm } from './components/blocks/itemBlocks';
import type { CVLanguageEnum } from './model';
import { HTMLEditor } from './screens/blocks/HTMLEditor';
import {
  Activity,
  Award,
  Certificate,
  Education,
  Experience,
  Interest,
  Project,
  ReferencePerson,
  ResearchExp,
  SkillGroup,
  SkillRate,
  UpsertActivity,
  UpsertAward,
  UpsertCertificate,
  UpsertEducation,
  UpsertExperience,
  UpsertInterest,
  UpsertProject,
  UpsertReference,
  UpsertResearchExperience,
  UpsertSkillGroup,
  UpsertSkillRate,
} from './screens/blocks/itemScreens';
import { ProfileInfo } from './screens/blocks/ProfileInfo';
import { AdditionInfo, Interests, Skills, Target } from './screens/blocks/TextBlock';
import { CLContent } from './screens/CLBlocks/CLContent';
import { CLProfile } from './screens/CLBlocks/CLProfile';
import { CLReceiver } from './screens/CLBlocks/CLReceiver';
import { EditHTML } from './screens/CLBlocks/EditHTML';
import { CreateCLScreen } from './screens/CLEditor';
import { ChangeCLTemplate } from './screens/CLStart/ChangeCLTemplate';
import { FillInfoCL } from './screens/CLStart/FillInfoCL';
import { SelectCL } from './screens/CLStart/SelectCL';
import { CreateCVScreen } from './screens/CreateCVScreen';
import { ChangeCVTemplate } from './screens/CVStart/ChangeCVTemplate';
import { FillInfoCV } from './screens/CVStart/FillInfoCV';
import { SelectCV } from './screens/CVStart/SelectCV';
import { EditCVLayout } from './screens/EditCVLayout';
import { PreviewCV } from './screens/PreviewCV';
import { PreviewRecovery } from './screens/PreviewRecovery';
import { SelectCVTemplate } from './screens/SelectCVTemplate';

/** The screen of each block of a CV. */
type BlockScreen =
  | 'ProfileInfo'
  | 'Target'
  | 'Experience'
  | 'Education'
  | 'SkillGroup'
  | 'SkillRate'
  | 'Skills'
  | 'Activity'
  | 'Award'
  | 'Certificate'
  | 'Interest'
  | 'Interests'
  | 'Project'
  | 'ReferencePerson'
  | 'ResearchExp'
  | 'AdditionInfo';

declare module '#/services/navigation' {
  /** `defaultTitle`: the title that the block has in the CV so far. */
  interface RouteParams extends Record<BlockScreen, { defaultTitle?: string } | undefined> {}
  /** A new item goes to `index` as well, behind the last one. */
  interface RouteParams extends Record<ItemForm, { mode: 'create' | 'edit'; index: number; data?: CVItem }> {}
  interface RouteParams {
    /** "update" gives the open CV another template. */
    SelectCVTemplate: { mode?: 'update' } | undefined;
    PreviewCV: undefined;
    /** Whether the CV was changed before. */
    EditCVLayout: { changedData?: boolean } | undefined;
    /** For the draft of a new CV, whatever lies open below: the editor then takes the place of this screen. */
    PreviewRecovery: { needReplaceRoute?: boolean } | undefined;
    /** `action` is the title of the screen; `onSave` takes the written text as HTML. */
    HTMLEditor: {
      /** Of the field that is written */
      name: string;
      label: string;
      required?: boolean;
      placeholder?: string;
      action: string;
      initValue: string;
      onSave: (html: string) => void;
    };
    FillInfoCV: undefined;
    SelectCV: undefined;
    ChangeCVTemplate: undefined;
    CreateCVScreen: undefined;
    FillInfoCL: undefined;
    SelectCL: undefined;
    ChangeCLTemplate: undefined;
    CreateCLScreen: undefined;
    /** `clLanguage` is that of the letter, Vietnamese by default. */
    CLProfile: { clLanguage?: CVLanguageEnum };
    CLReceiver: { clLanguage?: CVLanguageEnum };
    /** `content` is what `EditHTML` brings back. */
    CLContent: { clLanguage?: CVLanguageEnum; content?: string };
    /** Hands the written text back as `content`. `keyObject` names the field that it belongs to. */
    EditHTML: { content?: string; title?: string; keyObject?: string };
  }
}

export const routes: Routes = {
  main: [
    { name: 'CreateCVScreen', getScreen: () => CreateCVScreen },
    { name: 'ChangeCVTemplate', getScreen: () => ChangeCVTemplate },
    { name: 'FillInfoCV', getScreen: () => FillInfoCV },
    { name: 'SelectCV', getScreen: () => SelectCV },
    { name: 'Experience', getScreen: () => Experience },
    { name: 'ProfileInfo', getScreen: () => ProfileInfo },
    { name: 'Target', getScreen: () => Target },
    { name: 'Education', getScreen: () => Education },
    { name: 'SkillRate', getScreen: () => SkillRate },
    { name: 'SkillGroup', getScreen: () => SkillGroup },
    { name: 'Skills', getScreen: () => Skills },
    { name: 'Activity', getScreen: () => Activity },
    { name: 'Award', getScreen: () => Award },
    { name: 'Certificate', getScreen: () => Certificate },
    { name: 'Interests', getScreen: () => Interests },
    { name: 'Interest', getScreen: () => Interest },
    { name: 'ReferencePerson', getScreen: () => ReferencePerson },
    { name: 'ResearchExp', getScreen: () => ResearchExp },
    { name: 'Project', getScreen: () => Project },
    { name: 'AdditionInfo', getScreen: () => AdditionInfo },
    { name: 'SelectCVTemplate', getScreen: () => SelectCVTemplate },
    { name: 'PreviewCV', getScreen: () => PreviewCV },
    { name: 'EditCVLayout', getScreen: () => EditCVLayout },
    { name: 'UpsertExperience', getScreen: () => UpsertExperience },
    { name: 'UpsertEducation', getScreen: () => UpsertEducation },
    { name: 'UpsertSkillGroup', getScreen: () => UpsertSkillGroup },
    { name: 'UpsertSkillRate', getScreen: () => UpsertSkillRate },
    { name: 'UpsertActivity', getScreen: () => UpsertActivity },
    { name: 'UpsertAward', getScreen: () => UpsertAward },
    { name: 'UpsertCertificate', getScreen: () => UpsertCertificate },
    { name: 'UpsertInterest', getScreen: () => UpsertInterest },
    { name: 'UpsertProject', getScreen: () => UpsertProject },
    { name: 'UpsertReference', getScreen: () => UpsertReference },
    { name: 'UpsertResearchExperience', getScreen: () => UpsertResearchExperience },
    { name: 'HTMLEditor', getScreen: () => HTMLEditor },
    { name: 'PreviewRecovery', getScreen: () => PreviewRecovery, about: ({ needReplaceRoute }) => needReplaceRoute },
    { name: 'EditHTML', getScreen: () => EditHTML },
    { name: 'FillInfoCL', getScreen: () => FillInfoCL },
    { name: 'SelectCL', getScreen: () => SelectCL },
    { name: 'CreateCLScreen', getScreen: () => CreateCLScreen },
    { name: 'ChangeCLTemplate', getScreen: () => ChangeCLTemplate },
    { name: 'CLProfile', getScreen: () => CLProfile },
    { name: 'CLReceiver', getScreen: () => CLReceiver },
    { name: 'CLContent', getScreen: () => CLContent },
  ],
};
