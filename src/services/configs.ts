import { StyleSheet } from 'react-native';
import { device } from '#/platform/device';
import { screen } from '#/platform/screen';
import { allowsPlainHttp, settings } from '#/platform/settings';
import { ColorEnum } from '#/services/colors';

export const statusBarHeight = screen.statusBarHeight;
export const screenWidth = screen.width;
export const screenHeight = screen.height;
export const appVersion = device.appVersion;

export const CARD_SHADOW = {
  shadowColor: '#011222',
  shadowOffset: { width: 0, height: 9 },
  shadowOpacity: 0.04,
  shadowRadius: 10,
  elevation: 10,
} as const;

const text = (name: string, otherwise = '') => {
  const value = settings[name];
  return typeof value === 'string' && value ? value : otherwise;
};

/** Without a setting of its own, a host is the sandbox. */
const host = (name: string, path = '') => {
  const address = text(name, `${text('SANDBOX_HOST', 'http://localhost:8090')}${path}`);
  if (!allowsPlainHttp && !address.startsWith('https://')) throw new Error(`The setting ${name} must be an https address`);
  return address;
};

/** A page beside the servers: the sandbox has its own, a release reaches it only with encryption. */
const page = (name: string, path: string, otherwise: string) => {
  const sandbox = text('SANDBOX_HOST');
  const address = text(name, sandbox ? sandbox + path : otherwise);
  return allowsPlainHttp || address.startsWith('https://') ? address : otherwise;
};

const webDomain = text('WEB_DOMAIN', 'velka.example');
const backgroundGrey = 'rgb(236, 237, 242)';
const sizes = [
  { id: 'small', name: 'Nhỏ' },
  { id: 'normal', name: 'Vừa' },
  { id: 'large', name: 'Lớn' },
] as const;

export const configs = {
  statusBarHeight,
  screenWidth,
  screenHeight,
  appVersion,

  constant: {
    HOST_NAME: host('HOST_NAME', '/api'),
    HOST_NAME_CHAT: host('HOST_NAME_CHAT', '/chat'),
    HOST_NAME_TA: host('HOST_NAME_TA', '/ta'),
    BLOG_HOST: host('BLOG_HOST', '/blog/wp-json/velka_api/v1'),
    WEB_DOMAIN: webDomain,
    MARKETING_LINK_DOMAIN: text('MARKETING_LINK_DOMAIN', `link.${webDomain}`),
    /** The `host` value of tracking records */
    TRACKING_HOST: text('TRACKING_HOST', webDomain),

    ACCESS_TOKEN: 'ACCESS_TOKEN',
    VELKA_APP: 'VELKA_APP',
    API_VERSION: 1,
    PAGE_LIMIT_DEFAULT: 20,
    HAS_SHOWN_NEW_CV_TUTORIAL: 'HAS_SHOWN_NEW_CV_TUTORIAL',
    IS_RATED_APP: 'IS_RATED_APP',
    NUMBER_OF_COUNT_TO_RATING: 'NUMBER_OF_COUNT_TO_RATING',
    ONE_WEEK: '7',
    ONE_MONTH: '30',
    TYPE_UPDATE: 'update',
    USEFUL_LEVEL: 1,
    USELESS_LEVEL: 2,
    AUTH_LEVEL_GREEN_CHECK: 5,
  },
  signInKey: { googleWebClientKey: text('GOOGLE_WEB_CLIENT_ID') },
  errorReportAddress: text('ERROR_REPORT_DSN'),
  satisfactionFormAddress: text('SATISFACTION_FORM_URL', `https://www.${webDomain}/khao-sat-plyx`),
  /** All about the Plyx edition */
  plyxLandingPage: page('PLYX_LANDING_URL', '/pages/plyx', `https://www.${webDomain}/plyx`),
  /** How to tell false offers from true ones. */
  jobSafetyAddress: text('JOB_SAFETY_URL', `https://www.${webDomain}/tim-viec-an-toan`),
  /** Where employers post jobs. */
  recruiterSite: text('RECRUITER_SITE_URL', `https://tuyendung.${webDomain}`),
  /** A short film that introduces the competition analysis; without one its picture stands alone. */
  competitionClip: text('COMPETITION_CLIP_URL'),
  /** The platform's page that draws documents; it sees personal ones, so no other host may serve it. */
  documentViewer: page('DOCUMENT_VIEWER_URL', '/viewer', `https://www.${webDomain}/viewer`),
  /** Serves the film of a company under /embed/ID. */
  videoHost: page('VIDEO_HOST', '', 'https://www.youtube.com'),
  /** Shows the way to a job. */
  mapsHost: text('MAPS_HOST', 'https://www.google.com'),
  support: {
    hotline: text('SUPPORT_HOTLINE', '1900\u00a00000'),
    email: text('SUPPORT_EMAIL', `hotro@${webDomain}`),
    company: text('COMPANY_NAME', 'Công ty Cổ phần Velka Việt Nam'),
  },
  store: {
    iosStoreId: text('IOS_STORE_ID'),
    androidPackageName: text('ANDROID_PACKAGE_NAME', 'vn.velka.app'),
    page: text('STORE_PAGE_URL', `https://www.${webDomain}/app-download`),
  },

  success: 'success',
  failed: 'failed',
  jobTypes: {
    FEATURED: 'featured',
    ATTRACTIVE: 'attractive',
    IT: 'it',
    MANAGER: 'manager',
    HIGH_SALARY: 'high-salary',
    INTERN: 'intern',
    PART_TIME_JOB: 'parttime',
    REMOTE: 'remote',
    NEWEST: 'newest',
    SAVED: 'saved',
    APPLIED: 'APPLIED',
    ONE_WEEK_APPLIED: 'one_week_applied_jobs',
    ONE_MONTH_APPLIED: 'one_month_applied_jobs',
  },
  typeListJob: {
    SIMILAR_LIST_JOB: 'SIMILAR_JOB',
    COMPANY_LIST_JOB: 'COMPANY_JOB',
    SEARCH_LIST_JOB: 'SEARCH_JOB',
    RECOMMEND_LIST_JOB: 'RECOMMEND_JOB',
    NOTIFIED_LIST_JOB: 'NOTIFIED_LIST_JOB',
  },
  typeImpression: { JOB_IN_VIEWPORT: 'JobInViewPort' },
  typeOfDiscoveryPost: { HOT: 'hot', SCHOLARSHIP: 'scholarship', BOOK: 'book' },
  cvActionType: { CREATE: 'create', EDIT: 'edit' },
  cvApplyType: { ONLINE: 1, UPLOAD: 2 },
  cvLanguages: [
    { id: 'vi', name: 'Tiếng Việt' },
    { id: 'en', name: 'Tiếng Anh' },
    { id: 'jp', name: 'Tiếng Nhật' },
  ],
  cvFontSize: sizes,
  cvSpacing: sizes,
  statusSendMessage: { isSending: 1, isSent: 2, isSentFail: 3 },
  rateAppStatus: { RATED: 'rated', UNRATED: 'unrated', NEVER_ASK_AGAIN: 'never_ask_again' },
  /** Field names are the server's, spelled as it expects them. */
  companyReviewCriteria: [
    { id: 'rate_career_oppotunity', name: 'Cơ hội thăng tiến' },
    { id: 'rate_salary', name: 'Chế độ lương, thưởng' },
    { id: 'rate_training_learning', name: 'Đào tạo, học hỏi, trau dồi' },
    { id: 'rate_office_workspace', name: 'Văn phòng, công cụ làm việc' },
    { id: 'rate_culture', name: 'Văn hóa công ty' },
  ],
  maxFileSizeUpload: 20 * 1024 * 1024,

  /** What the map shows for a radius in whole kilometres */
  radiusToDelta: [
    { latitudeDelta: 0.00385349876880645, longitudeDelta: 0.00385349876880645 },
    { latitudeDelta: 0.02315349876880645, longitudeDelta: 0.02457658902507731 },
    { latitudeDelta: 0.08380714112426446, longitudeDelta: 0.05048520863056183 },
    { latitudeDelta: 0.12459886600727543, longitudeDelta: 0.07505692541599274 },
    { latitudeDelta: 0.15581891373569692, longitudeDelta: 0.09386792778968811 },
    { latitudeDelta: 0.18784739879207635, longitudeDelta: 0.11315837502479553 },
    { latitudeDelta: 0.23720353656151616, longitudeDelta: 0.14289870858192444 },
    { latitudeDelta: 0.26818238195159694, longitudeDelta: 0.16156956553459167 },
    { latitudeDelta: 0.31083629459391915, longitudeDelta: 0.18724836409091952 },
    { latitudeDelta: 0.34813836517528074, longitudeDelta: 0.20972996950149536 },
    { latitudeDelta: 0.3881383651752807, longitudeDelta: 0.24972996950149537 },
  ],

  mainColor: '#00b14f',
  headerTextColor: '#333',
  tabDeactive: '#818181',
  background: backgroundGrey,
  colors: {
    flat: {
      asbestos: '#7f8c8d',
      concrete: '#A6ACB2',
      silver: '#bdc3c7',
      clouds: '#ecf0f1',
      red: '#db112a',
      midnightBlue: '#2c3e50',
      wetAsphalt: '#34495e',
      peterRiver: '#3498db',
      belizeHole: '#2980b9',
      alizarin: '#e74c3c',
      pomegranate: '#c0392b',
      black: '#333',
    },
  },
  iconHitSlop: { top: 10, right: 10, bottom: 10, left: 10 },
  commonStyles: StyleSheet.create({
    screenContainer: { flex: 1, backgroundColor: ColorEnum.white, paddingTop: statusBarHeight },
    boxShadow: {
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.08,
      shadowRadius: 1,
      elevation: 1,
    },
    // A picture behind what a box holds, up to its edges. Phones take percentages of the room within the padding, which leaves a strip
    // bare; without a size the picture keeps its own.
    ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: 'auto', height: 'auto' },
    container: { flex: 1, backgroundColor: backgroundGrey },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 53 + statusBarHeight,
      paddingHorizontal: 16,
      paddingVertical: 8,
      paddingTop: statusBarHeight,
      backgroundColor: ColorEnum.white,
      borderBottomWidth: 1,
      borderBottomColor: '#ecf0f1',
    },
    buttonContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      width: '100%',
      height: 65,
      backgroundColor: ColorEnum.white,
      borderTopWidth: 1,
      borderTopColor: '#cacaca',
    },
    tourGuideTooltip: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: 4 },
  }),
} as const;
