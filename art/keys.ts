/** The registry's keys: the pictures at the top, then each group's; a key with a point in it lies in a sub-group. */
export const topKeys =
  'placeholder defaultAvatar velkaIconApp mimzoRate logo logo_white_green velkaLogoWhite logoWithText logoWhite cv background_login cover_letter home_background_title home_searchbox_arrow jobIcon thue2 empty emptySuitable suitableJob bgGray mimzo401 confirm star emptyReview cvPlaceholder mimzoEmptyCV emptyCVProfile mbti2 greenCheck greyCheck warningRemoteBackground listUploadedCVEmpty listCreatedCVEmpty reportJobSuccess email mimzo_happy headerBg accountDefaultAvatar bannerLocation logoLinkra linkraMascot3 greeding apply exit update updating notification_permission banner_survey_job_demand bg_splash_survey_job_demand mimzo_listen mimzo_mascot_face mimzo_mascot_like job_fitness_bg job_fitness_rate_bg mimzo_eyes mimzo_error analyst_by_mimzo_ai mimzo_maintain mimzo_lookup velka_paper banner_update_term_policy header_suitable_jobs_cover mimzo_tablet mimzoRun badgeTopLeftBackground notification_on_phone_screen_1 mimzo_question checkmark_circle_green icon_upload banner_seasonal section_banner_direction section_banner_podcast section_banner_successful_share section_banner_enhance_value section_banner_tool test_card_mbti test_card_mi';

export const groupKeys: Record<string, string> = {
  intro: 'splash pro_splash intro1 intro2 intro3 arrowDecor ellipseDecor',
  login: 'arrowDecor bottomLeftDecor bottomRightDecor',
  survey: 'header aiAvatar welcome mimzo_ai_bg mimzo_ai_mascot',
  guideline: 'hand mobile cvLayout0 cvLayout1',
  mbti: 'enfj enfp entj entp esfj esfp estj estp infj infp intj intp isfj isfp istj istp',
  mi: 'bo ex ia ie li lo mu na sp miIntro miInstruction resultBackground icon.icon_bo icon.icon_ex icon.icon_ia icon.icon_ie icon.icon_li icon.icon_lo icon.icon_mu icon.icon_na icon.icon_sp',
  profileOnline:
    'landingPage1 landingPage2 landingPage3 landingPage4 profile_certificate profile_course profile_education profile_experience profile_mail profile_prize profile_product profile_project profile_skills profile_volunteer profilelevel_skills profilelevel_study profilelevel_70 profilelevel_100 profilelevel_exp profilelevel_personalinformation profilelevel_summary',
  map: 'marker pin',
  lightningJobs: 'landingpage anh1 anh2 anh3 anh4',
  discovery: 'jobs listCompany mbti mi searchCompany tax topCompany',
  qrGuide: 'guide1 guide2 guide3 guide4',
  jobRemoteWarning: 'chargeWarning feeRequireWarning highSalaryWarning unSafeInfoWarning',
  tools: 'bhtn salary tax bhxh blog cv_library cv_introduce',
  settings: 'logout building4 key like securitySafe smsEdit taskSquare calling chartSquare userTag hiddenEye trash unlock lock',
  company_rating:
    'vnr500_badge profit500_badge fast500_badge v1000_badge vnr500_bg profit500_bg fast500_bg v1000_bg vnr500_badge_fit profit500_badge_fit fast500_badge_fit v1000_badge_fit',
  mimzo_mascot: 'press_heart',
  antiScam: 'pic_1 pic_2 pic_3 pic_4 pic_5 pic_6',
  jobSuitableScore: 'headerBg rateCircle newBg skill_empty banner_bg mimzo_eyes_big',
  top_candidate_apply: 'box_bg top5 top10 top20 top30 top40 top50',
  level_competition: 'skill_match_list_empty new_badge banner_intro',
  homeIntroFeature: 'job company podcast event blog tool cv plyx',
  job_detail:
    'default_cover plyx_default_cover working_form_icon salary_icon experience_icon check_circle_highlight location_icon fitness_icon plyx',
  flash_job: 'big_badge small_badge',
  job_notification: 'banner',
  company_detail: 'default_cover',
  linkra: 'proBadge taCover achievementImage',
  account_setting: 'header_cover non_completed_profile_cover badge mimzo_logout',
  profile:
    'profile_black_cover trophy profile_cover profile_cover_normal guide_upload_linkedin default_avatar achievement.award achievement.education achievement.leader achievement.other achievement.product achievement.project achievement.icon_award achievement.icon_education achievement.icon_leader achievement.icon_other achievement.icon_product achievement.icon_project website.behance website.facebook website.github website.linkedin website.other website.portfolio website.stackoverflow default_left_icon',
  plyx: 'logo logoWithoutText logoBlackWithoutText logoGreen newFeature background carousel1 carousel2 carousel3 logoX splash employerAvatar plyXProtect kycSuccess rounded_badge satisfaction_plyx_popup bg_banner_survey_plyx survey_image_plyx badge_candidate.professional badge_candidate.integrity badge_candidate.quick_response badge_candidate.good_capacity badge_candidate.efficiently_communicate badge_candidate.badge_polygon register_plyx_banner disable_badge_candidate.professional disable_badge_candidate.integrity disable_badge_candidate.quick_response disable_badge_candidate.good_capacity disable_badge_candidate.efficiently_communicate banner_benefits_plyx banner_intro_update_desired_job',
  modal_find_job: 'bg_header',
  medal:
    'employer.active.pro employer.active.feedback employer.active.heart employer.active.balance employer.active.positive employer.active.renew employer.inactive.pro employer.inactive.feedback employer.inactive.heart employer.inactive.balance employer.inactive.positive employer.inactive.renew employer.disable.pro employer.disable.feedback employer.disable.heart employer.disable.balance employer.disable.positive employer.disable.renew selectedBorder defaultBorder disableBorder',
  uploadCV: 'doc_icon',
  profileVelka: 'onboarding.1 onboarding.2 onboarding.3 onboarding.4 onboarding.5',
};

/** The pictures of empty states, with their files. */
export const emptyImageFiles: Record<string, string> = {
  company: 'empty_company',
  cv: 'empty_cv',
  cv2: 'empty_cv_2',
  cv3: 'empty_cv_3',
  cv4: 'empty_cv_4',
  employerViewCV: 'empty_employer_view_profile',
  job: 'empty_job',
  searchJob: 'empty_1',
  notification: 'empty_notification',
  blogList: 'empty_blog_list',
  empty1: 'empty_1',
  empty2: 'empty_2',
  empty3: 'empty_3',
  empty_outline_2: 'empty_outline_2',
};
