// Written by art/build.ts.
import type { ImageRequireSource } from 'react-native';

const placeholder: ImageRequireSource = require('../assets/images/placeholder.webp');
const defaultAvatar: ImageRequireSource = require('../assets/images/defaultAvatar.webp');
const velkaIconApp: ImageRequireSource = require('../assets/images/velkaIconApp.webp');
const mimzoRate: ImageRequireSource = require('../assets/images/mimzoRate.webp');
const logo: ImageRequireSource = require('../assets/images/logo.webp');
const velkaLogoWhite: ImageRequireSource = require('../assets/images/velkaLogoWhite.webp');
const cv: ImageRequireSource = require('../assets/images/cv.webp');
const home_background_title: ImageRequireSource = require('../assets/images/home_background_title.webp');
const home_searchbox_arrow: ImageRequireSource = require('../assets/images/home_searchbox_arrow.webp');
const jobIcon: ImageRequireSource = require('../assets/images/jobIcon.webp');
const empty: ImageRequireSource = require('../assets/images/empty.webp');
const emptySuitable: ImageRequireSource = require('../assets/images/emptySuitable.webp');
const confirm: ImageRequireSource = require('../assets/images/confirm.webp');
const star: ImageRequireSource = require('../assets/images/star.webp');
const emptyReview: ImageRequireSource = require('../assets/images/emptyReview.webp');
const mimzoEmptyCV: ImageRequireSource = require('../assets/images/mimzoEmptyCV.webp');
const mbti2: ImageRequireSource = require('../assets/images/mbti2.webp');
const greenCheck: ImageRequireSource = require('../assets/images/greenCheck.webp');
const greyCheck: ImageRequireSource = require('../assets/images/greyCheck.webp');
const mimzo_mascot_like: ImageRequireSource = require('../assets/images/mimzo_mascot_like.webp');
const email: ImageRequireSource = require('../assets/images/email.webp');
const mimzo_happy: ImageRequireSource = require('../assets/images/mimzo_happy.webp');
const headerBg: ImageRequireSource = require('../assets/images/headerBg.webp');
const bannerLocation: ImageRequireSource = require('../assets/images/bannerLocation.webp');
const logoLinkra: ImageRequireSource = require('../assets/images/logoLinkra.webp');
const linkraMascot3: ImageRequireSource = require('../assets/images/linkraMascot3.webp');
const greeding: ImageRequireSource = require('../assets/images/greeding.webp');
const account_setting_mimzo_logout: ImageRequireSource = require('../assets/images/account_setting_mimzo_logout.webp');
const update: ImageRequireSource = require('../assets/images/update.webp');
const updating: ImageRequireSource = require('../assets/images/updating.webp');
const notification_permission: ImageRequireSource = require('../assets/images/notification_permission.webp');
const bg_splash_survey_job_demand: ImageRequireSource = require('../assets/images/bg_splash_survey_job_demand.webp');
const mimzo_listen: ImageRequireSource = require('../assets/images/mimzo_listen.webp');
const mimzo_mascot_face: ImageRequireSource = require('../assets/images/mimzo_mascot_face.webp');
const job_fitness_bg: ImageRequireSource = require('../assets/images/job_fitness_bg.webp');
const job_fitness_rate_bg: ImageRequireSource = require('../assets/images/job_fitness_rate_bg.webp');
const mimzo_eyes: ImageRequireSource = require('../assets/images/mimzo_eyes.webp');
const mimzo_error: ImageRequireSource = require('../assets/images/mimzo_error.webp');
const analyst_by_mimzo_ai: ImageRequireSource = require('../assets/images/analyst_by_mimzo_ai.webp');
const mimzo_maintain: ImageRequireSource = require('../assets/images/mimzo_maintain.webp');
const mimzo_lookup: ImageRequireSource = require('../assets/images/mimzo_lookup.webp');
const banner_update_term_policy: ImageRequireSource = require('../assets/images/banner_update_term_policy.webp');
const header_suitable_jobs_cover: ImageRequireSource = require('../assets/images/header_suitable_jobs_cover.webp');
const mimzo_tablet: ImageRequireSource = require('../assets/images/mimzo_tablet.webp');
const mimzoRun: ImageRequireSource = require('../assets/images/mimzoRun.webp');
const badgeTopLeftBackground: ImageRequireSource = require('../assets/images/badgeTopLeftBackground.webp');
const notification_on_phone_screen_1: ImageRequireSource = require('../assets/images/notification_on_phone_screen_1.webp');
const mimzo_question: ImageRequireSource = require('../assets/images/mimzo_question.webp');
const checkmark_circle_green: ImageRequireSource = require('../assets/images/checkmark_circle_green.webp');
const icon_upload: ImageRequireSource = require('../assets/images/icon_upload.webp');
const banner_seasonal: ImageRequireSource = require('../assets/images/banner_seasonal.webp');
const section_banner_direction: ImageRequireSource = require('../assets/images/section_banner_direction.webp');
const section_banner_podcast: ImageRequireSource = require('../assets/images/section_banner_podcast.webp');
const section_banner_successful_share: ImageRequireSource = require('../assets/images/section_banner_successful_share.webp');
const section_banner_enhance_value: ImageRequireSource = require('../assets/images/section_banner_enhance_value.webp');
const section_banner_tool: ImageRequireSource = require('../assets/images/section_banner_tool.webp');
const test_card_mbti: ImageRequireSource = require('../assets/images/test_card_mbti.webp');
const test_card_mi: ImageRequireSource = require('../assets/images/test_card_mi.webp');
const intro_splash: ImageRequireSource = require('../assets/images/intro_splash.webp');
const intro_pro_splash: ImageRequireSource = require('../assets/images/intro_pro_splash.webp');
const intro_intro1: ImageRequireSource = require('../assets/images/intro_intro1.webp');
const intro_intro2: ImageRequireSource = require('../assets/images/intro_intro2.webp');
const intro_intro3: ImageRequireSource = require('../assets/images/intro_intro3.webp');
const intro_arrowDecor: ImageRequireSource = require('../assets/images/intro_arrowDecor.webp');
const intro_ellipseDecor: ImageRequireSource = require('../assets/images/intro_ellipseDecor.webp');
const login_arrowDecor: ImageRequireSource = require('../assets/images/login_arrowDecor.webp');
const login_bottomLeftDecor: ImageRequireSource = require('../assets/images/login_bottomLeftDecor.webp');
const login_bottomRightDecor: ImageRequireSource = require('../assets/images/login_bottomRightDecor.webp');
const survey_aiAvatar: ImageRequireSource = require('../assets/images/survey_aiAvatar.webp');
const survey_welcome: ImageRequireSource = require('../assets/images/survey_welcome.webp');
const guideline_hand: ImageRequireSource = require('../assets/images/guideline_hand.webp');
const guideline_mobile: ImageRequireSource = require('../assets/images/guideline_mobile.webp');
const guideline_cvLayout0: ImageRequireSource = require('../assets/images/guideline_cvLayout0.webp');
const guideline_cvLayout1: ImageRequireSource = require('../assets/images/guideline_cvLayout1.webp');
const mbti_enfj: ImageRequireSource = require('../assets/images/mbti_enfj.webp');
const mbti_enfp: ImageRequireSource = require('../assets/images/mbti_enfp.webp');
const mbti_entj: ImageRequireSource = require('../assets/images/mbti_entj.webp');
const mbti_entp: ImageRequireSource = require('../assets/images/mbti_entp.webp');
const mbti_esfj: ImageRequireSource = require('../assets/images/mbti_esfj.webp');
const mbti_esfp: ImageRequireSource = require('../assets/images/mbti_esfp.webp');
const mbti_estj: ImageRequireSource = require('../assets/images/mbti_estj.webp');
const mbti_estp: ImageRequireSource = require('../assets/images/mbti_estp.webp');
const mbti_infj: ImageRequireSource = require('../assets/images/mbti_infj.webp');
const mbti_infp: ImageRequireSource = require('../assets/images/mbti_infp.webp');
const mbti_intj: ImageRequireSource = require('../assets/images/mbti_intj.webp');
const mbti_intp: ImageRequireSource = require('../assets/images/mbti_intp.webp');
const mbti_isfj: ImageRequireSource = require('../assets/images/mbti_isfj.webp');
const mbti_isfp: ImageRequireSource = require('../assets/images/mbti_isfp.webp');
const mbti_istj: ImageRequireSource = require('../assets/images/mbti_istj.webp');
const mbti_istp: ImageRequireSource = require('../assets/images/mbti_istp.webp');
const mi_bo: ImageRequireSource = require('../assets/images/mi_bo.webp');
const mi_ex: ImageRequireSource = require('../assets/images/mi_ex.webp');
const mi_ia: ImageRequireSource = require('../assets/images/mi_ia.webp');
const mi_ie: ImageRequireSource = require('../assets/images/mi_ie.webp');
const mi_li: ImageRequireSource = require('../assets/images/mi_li.webp');
const mi_lo: ImageRequireSource = require('../assets/images/mi_lo.webp');
const mi_mu: ImageRequireSource = require('../assets/images/mi_mu.webp');
const mi_na: ImageRequireSource = require('../assets/images/mi_na.webp');
const mi_sp: ImageRequireSource = require('../assets/images/mi_sp.webp');
const mi_miIntro: ImageRequireSource = require('../assets/images/mi_miIntro.webp');
const mi_miInstruction: ImageRequireSource = require('../assets/images/mi_miInstruction.webp');
const mi_resultBackground: ImageRequireSource = require('../assets/images/mi_resultBackground.webp');
const mi_icon_icon_bo: ImageRequireSource = require('../assets/images/mi_icon_icon_bo.webp');
const mi_icon_icon_ex: ImageRequireSource = require('../assets/images/mi_icon_icon_ex.webp');
const mi_icon_icon_ia: ImageRequireSource = require('../assets/images/mi_icon_icon_ia.webp');
const mi_icon_icon_ie: ImageRequireSource = require('../assets/images/mi_icon_icon_ie.webp');
const mi_icon_icon_li: ImageRequireSource = require('../assets/images/mi_icon_icon_li.webp');
const mi_icon_icon_lo: ImageRequireSource = require('../assets/images/mi_icon_icon_lo.webp');
const mi_icon_icon_mu: ImageRequireSource = require('../assets/images/mi_icon_icon_mu.webp');
const mi_icon_icon_na: ImageRequireSource = require('../assets/images/mi_icon_icon_na.webp');
const mi_icon_icon_sp: ImageRequireSource = require('../assets/images/mi_icon_icon_sp.webp');
const profileOnline_profile_certificate: ImageRequireSource = require('../assets/images/profileOnline_profile_certificate.webp');
const profileOnline_profile_course: ImageRequireSource = require('../assets/images/profileOnline_profile_course.webp');
const profileOnline_profile_education: ImageRequireSource = require('../assets/images/profileOnline_profile_education.webp');
const profileOnline_profile_experience: ImageRequireSource = require('../assets/images/profileOnline_profile_experience.webp');
const profileOnline_profile_mail: ImageRequireSource = require('../assets/images/profileOnline_profile_mail.webp');
const profileOnline_profile_prize: ImageRequireSource = require('../assets/images/profileOnline_profile_prize.webp');
const profileOnline_profile_product: ImageRequireSource = require('../assets/images/profileOnline_profile_product.webp');
const profileOnline_profile_project: ImageRequireSource = require('../assets/images/profileOnline_profile_project.webp');
const profileOnline_profile_skills: ImageRequireSource = require('../assets/images/profileOnline_profile_skills.webp');
const profileOnline_profile_volunteer: ImageRequireSource = require('../assets/images/profileOnline_profile_volunteer.webp');
const map_marker: ImageRequireSource = require('../assets/images/map_marker.webp');
const map_pin: ImageRequireSource = require('../assets/images/map_pin.webp');
const tools_salary: ImageRequireSource = require('../assets/images/tools_salary.webp');
const tools_blog: ImageRequireSource = require('../assets/images/tools_blog.webp');
const tools_cv_library: ImageRequireSource = require('../assets/images/tools_cv_library.webp');
const tools_cv_introduce: ImageRequireSource = require('../assets/images/tools_cv_introduce.webp');
const settings_logout: ImageRequireSource = require('../assets/images/settings_logout.webp');
const settings_building4: ImageRequireSource = require('../assets/images/settings_building4.webp');
const settings_key: ImageRequireSource = require('../assets/images/settings_key.webp');
const settings_like: ImageRequireSource = require('../assets/images/settings_like.webp');
const settings_securitySafe: ImageRequireSource = require('../assets/images/settings_securitySafe.webp');
const settings_smsEdit: ImageRequireSource = require('../assets/images/settings_smsEdit.webp');
const settings_taskSquare: ImageRequireSource = require('../assets/images/settings_taskSquare.webp');
const settings_calling: ImageRequireSource = require('../assets/images/settings_calling.webp');
const settings_chartSquare: ImageRequireSource = require('../assets/images/settings_chartSquare.webp');
const settings_userTag: ImageRequireSource = require('../assets/images/settings_userTag.webp');
const settings_lock: ImageRequireSource = require('../assets/images/settings_lock.webp');
const company_rating_vnr500_badge: ImageRequireSource = require('../assets/images/company_rating_vnr500_badge.webp');
const company_rating_profit500_badge: ImageRequireSource = require('../assets/images/company_rating_profit500_badge.webp');
const company_rating_fast500_badge: ImageRequireSource = require('../assets/images/company_rating_fast500_badge.webp');
const company_rating_v1000_badge: ImageRequireSource = require('../assets/images/company_rating_v1000_badge.webp');
const company_rating_vnr500_bg: ImageRequireSource = require('../assets/images/company_rating_vnr500_bg.webp');
const company_rating_profit500_bg: ImageRequireSource = require('../assets/images/company_rating_profit500_bg.webp');
const company_rating_fast500_bg: ImageRequireSource = require('../assets/images/company_rating_fast500_bg.webp');
const company_rating_v1000_bg: ImageRequireSource = require('../assets/images/company_rating_v1000_bg.webp');
const mimzo_mascot_press_heart: ImageRequireSource = require('../assets/images/mimzo_mascot_press_heart.webp');
const antiScam_pic_1: ImageRequireSource = require('../assets/images/antiScam_pic_1.webp');
const antiScam_pic_2: ImageRequireSource = require('../assets/images/antiScam_pic_2.webp');
const antiScam_pic_3: ImageRequireSource = require('../assets/images/antiScam_pic_3.webp');
const antiScam_pic_4: ImageRequireSource = require('../assets/images/antiScam_pic_4.webp');
const antiScam_pic_5: ImageRequireSource = require('../assets/images/antiScam_pic_5.webp');
const antiScam_pic_6: ImageRequireSource = require('../assets/images/antiScam_pic_6.webp');
const jobSuitableScore_headerBg: ImageRequireSource = require('../assets/images/jobSuitableScore_headerBg.webp');
const jobSuitableScore_rateCircle: ImageRequireSource = require('../assets/images/jobSuitableScore_rateCircle.webp');
const jobSuitableScore_newBg: ImageRequireSource = require('../assets/images/jobSuitableScore_newBg.webp');
const jobSuitableScore_skill_empty: ImageRequireSource = require('../assets/images/jobSuitableScore_skill_empty.webp');
const top_candidate_apply_box_bg: ImageRequireSource = require('../assets/images/top_candidate_apply_box_bg.webp');
const top_candidate_apply_top5: ImageRequireSource = require('../assets/images/top_candidate_apply_top5.webp');
const top_candidate_apply_top10: ImageRequireSource = require('../assets/images/top_candidate_apply_top10.webp');
const top_candidate_apply_top20: ImageRequireSource = require('../assets/images/top_candidate_apply_top20.webp');
const top_candidate_apply_top30: ImageRequireSource = require('../assets/images/top_candidate_apply_top30.webp');
const top_candidate_apply_top40: ImageRequireSource = require('../assets/images/top_candidate_apply_top40.webp');
const top_candidate_apply_top50: ImageRequireSource = require('../assets/images/top_candidate_apply_top50.webp');
const level_competition_new_badge: ImageRequireSource = require('../assets/images/level_competition_new_badge.webp');
const level_competition_banner_intro: ImageRequireSource = require('../assets/images/level_competition_banner_intro.webp');
const homeIntroFeature_job: ImageRequireSource = require('../assets/images/homeIntroFeature_job.webp');
const homeIntroFeature_company: ImageRequireSource = require('../assets/images/homeIntroFeature_company.webp');
const homeIntroFeature_podcast: ImageRequireSource = require('../assets/images/homeIntroFeature_podcast.webp');
const homeIntroFeature_blog: ImageRequireSource = require('../assets/images/homeIntroFeature_blog.webp');
const homeIntroFeature_tool: ImageRequireSource = require('../assets/images/homeIntroFeature_tool.webp');
const homeIntroFeature_cv: ImageRequireSource = require('../assets/images/homeIntroFeature_cv.webp');
const homeIntroFeature_plyx: ImageRequireSource = require('../assets/images/homeIntroFeature_plyx.webp');
const job_detail_default_cover: ImageRequireSource = require('../assets/images/job_detail_default_cover.webp');
const job_detail_plyx_default_cover: ImageRequireSource = require('../assets/images/job_detail_plyx_default_cover.webp');
const job_detail_salary_icon: ImageRequireSource = require('../assets/images/job_detail_salary_icon.webp');
const job_detail_experience_icon: ImageRequireSource = require('../assets/images/job_detail_experience_icon.webp');
const job_detail_check_circle_highlight: ImageRequireSource = require('../assets/images/job_detail_check_circle_highlight.webp');
const job_detail_location_icon: ImageRequireSource = require('../assets/images/job_detail_location_icon.webp');
const job_detail_fitness_icon: ImageRequireSource = require('../assets/images/job_detail_fitness_icon.webp');
const flash_job_big_badge: ImageRequireSource = require('../assets/images/flash_job_big_badge.webp');
const flash_job_small_badge: ImageRequireSource = require('../assets/images/flash_job_small_badge.webp');
const job_notification_banner: ImageRequireSource = require('../assets/images/job_notification_banner.webp');
const company_detail_default_cover: ImageRequireSource = require('../assets/images/company_detail_default_cover.webp');
const linkra_proBadge: ImageRequireSource = require('../assets/images/linkra_proBadge.webp');
const linkra_taCover: ImageRequireSource = require('../assets/images/linkra_taCover.webp');
const linkra_achievementImage: ImageRequireSource = require('../assets/images/linkra_achievementImage.webp');
const account_setting_header_cover: ImageRequireSource = require('../assets/images/account_setting_header_cover.webp');
const account_setting_non_completed_profile_cover: ImageRequireSource = require('../assets/images/account_setting_non_completed_profile_cover.webp');
const profile_profile_black_cover: ImageRequireSource = require('../assets/images/profile_profile_black_cover.webp');
const profile_profile_cover: ImageRequireSource = require('../assets/images/profile_profile_cover.webp');
const profile_profile_cover_normal: ImageRequireSource = require('../assets/images/profile_profile_cover_normal.webp');
const profile_guide_upload_linkedin: ImageRequireSource = require('../assets/images/profile_guide_upload_linkedin.webp');
const profile_default_avatar: ImageRequireSource = require('../assets/images/profile_default_avatar.webp');
const profile_achievement_award: ImageRequireSource = require('../assets/images/profile_achievement_award.webp');
const profile_achievement_education: ImageRequireSource = require('../assets/images/profile_achievement_education.webp');
const profile_achievement_leader: ImageRequireSource = require('../assets/images/profile_achievement_leader.webp');
const profile_achievement_other: ImageRequireSource = require('../assets/images/profile_achievement_other.webp');
const profile_achievement_product: ImageRequireSource = require('../assets/images/profile_achievement_product.webp');
const profile_achievement_project: ImageRequireSource = require('../assets/images/profile_achievement_project.webp');
const profile_achievement_icon_award: ImageRequireSource = require('../assets/images/profile_achievement_icon_award.webp');
const profile_achievement_icon_education: ImageRequireSource = require('../assets/images/profile_achievement_icon_education.webp');
const profile_achievement_icon_leader: ImageRequireSource = require('../assets/images/profile_achievement_icon_leader.webp');
const profile_achievement_icon_other: ImageRequireSource = require('../assets/images/profile_achievement_icon_other.webp');
const profile_achievement_icon_product: ImageRequireSource = require('../assets/images/profile_achievement_icon_product.webp');
const profile_achievement_icon_project: ImageRequireSource = require('../assets/images/profile_achievement_icon_project.webp');
const profile_website_behance: ImageRequireSource = require('../assets/images/profile_website_behance.webp');
const profile_website_facebook: ImageRequireSource = require('../assets/images/profile_website_facebook.webp');
const profile_website_github: ImageRequireSource = require('../assets/images/profile_website_github.webp');
const profile_website_linkedin: ImageRequireSource = require('../assets/images/profile_website_linkedin.webp');
const profile_website_other: ImageRequireSource = require('../assets/images/profile_website_other.webp');
const profile_website_portfolio: ImageRequireSource = require('../assets/images/profile_website_portfolio.webp');
const profile_website_stackoverflow: ImageRequireSource = require('../assets/images/profile_website_stackoverflow.webp');
const profile_default_left_icon: ImageRequireSource = require('../assets/images/profile_default_left_icon.webp');
const plyx_logo: ImageRequireSource = require('../assets/images/plyx_logo.webp');
const plyx_logoWithoutText: ImageRequireSource = require('../assets/images/plyx_logoWithoutText.webp');
const plyx_logoBlackWithoutText: ImageRequireSource = require('../assets/images/plyx_logoBlackWithoutText.webp');
const plyx_logoGreen: ImageRequireSource = require('../assets/images/plyx_logoGreen.webp');
const plyx_newFeature: ImageRequireSource = require('../assets/images/plyx_newFeature.webp');
const plyx_background: ImageRequireSource = require('../assets/images/plyx_background.webp');
const plyx_carousel1: ImageRequireSource = require('../assets/images/plyx_carousel1.webp');
const plyx_carousel2: ImageRequireSource = require('../assets/images/plyx_carousel2.webp');
const plyx_carousel3: ImageRequireSource = require('../assets/images/plyx_carousel3.webp');
const plyx_splash: ImageRequireSource = require('../assets/images/plyx_splash.webp');
const plyx_employerAvatar: ImageRequireSource = require('../assets/images/plyx_employerAvatar.webp');
const plyx_plyXProtect: ImageRequireSource = require('../assets/images/plyx_plyXProtect.webp');
const plyx_kycSuccess: ImageRequireSource = require('../assets/images/plyx_kycSuccess.webp');
const plyx_rounded_badge: ImageRequireSource = require('../assets/images/plyx_rounded_badge.webp');
const plyx_satisfaction_plyx_popup: ImageRequireSource = require('../assets/images/plyx_satisfaction_plyx_popup.webp');
const plyx_bg_banner_survey_plyx: ImageRequireSource = require('../assets/images/plyx_bg_banner_survey_plyx.webp');
const plyx_survey_image_plyx: ImageRequireSource = require('../assets/images/plyx_survey_image_plyx.webp');
const plyx_badge_candidate_professional: ImageRequireSource = require('../assets/images/plyx_badge_candidate_professional.webp');
const plyx_badge_candidate_integrity: ImageRequireSource = require('../assets/images/plyx_badge_candidate_integrity.webp');
const plyx_badge_candidate_quick_response: ImageRequireSource = require('../assets/images/plyx_badge_candidate_quick_response.webp');
const plyx_badge_candidate_good_capacity: ImageRequireSource = require('../assets/images/plyx_badge_candidate_good_capacity.webp');
const plyx_badge_candidate_efficiently_communicate: ImageRequireSource = require('../assets/images/plyx_badge_candidate_efficiently_communicate.webp');
const plyx_badge_candidate_badge_polygon: ImageRequireSource = require('../assets/images/plyx_badge_candidate_badge_polygon.webp');
const plyx_register_plyx_banner: ImageRequireSource = require('../assets/images/plyx_register_plyx_banner.webp');
const plyx_disable_badge_candidate_professional: ImageRequireSource = require('../assets/images/plyx_disable_badge_candidate_professional.webp');
const plyx_disable_badge_candidate_integrity: ImageRequireSource = require('../assets/images/plyx_disable_badge_candidate_integrity.webp');
const plyx_disable_badge_candidate_quick_response: ImageRequireSource = require('../assets/images/plyx_disable_badge_candidate_quick_response.webp');
const plyx_disable_badge_candidate_good_capacity: ImageRequireSource = require('../assets/images/plyx_disable_badge_candidate_good_capacity.webp');
const plyx_disable_badge_candidate_efficiently_communicate: ImageRequireSource = require('../assets/images/plyx_disable_badge_candidate_efficiently_communicate.webp');
const plyx_banner_benefits_plyx: ImageRequireSource = require('../assets/images/plyx_banner_benefits_plyx.webp');
const plyx_banner_intro_update_desired_job: ImageRequireSource = require('../assets/images/plyx_banner_intro_update_desired_job.webp');
const modal_find_job_bg_header: ImageRequireSource = require('../assets/images/modal_find_job_bg_header.webp');
const medal_employer_active_pro: ImageRequireSource = require('../assets/images/medal_employer_active_pro.webp');
const medal_employer_active_feedback: ImageRequireSource = require('../assets/images/medal_employer_active_feedback.webp');
const medal_employer_active_heart: ImageRequireSource = require('../assets/images/medal_employer_active_heart.webp');
const medal_employer_active_balance: ImageRequireSource = require('../assets/images/medal_employer_active_balance.webp');
const medal_employer_active_positive: ImageRequireSource = require('../assets/images/medal_employer_active_positive.webp');
const medal_employer_active_renew: ImageRequireSource = require('../assets/images/medal_employer_active_renew.webp');
const medal_employer_inactive_pro: ImageRequireSource = require('../assets/images/medal_employer_inactive_pro.webp');
const medal_employer_inactive_feedback: ImageRequireSource = require('../assets/images/medal_employer_inactive_feedback.webp');
const medal_employer_inactive_heart: ImageRequireSource = require('../assets/images/medal_employer_inactive_heart.webp');
const medal_employer_inactive_balance: ImageRequireSource = require('../assets/images/medal_employer_inactive_balance.webp');
const medal_employer_inactive_positive: ImageRequireSource = require('../assets/images/medal_employer_inactive_positive.webp');
const medal_employer_inactive_renew: ImageRequireSource = require('../assets/images/medal_employer_inactive_renew.webp');
const medal_employer_disable_pro: ImageRequireSource = require('../assets/images/medal_employer_disable_pro.webp');
const medal_employer_disable_feedback: ImageRequireSource = require('../assets/images/medal_employer_disable_feedback.webp');
const medal_employer_disable_heart: ImageRequireSource = require('../assets/images/medal_employer_disable_heart.webp');
const medal_employer_disable_balance: ImageRequireSource = require('../assets/images/medal_employer_disable_balance.webp');
const medal_employer_disable_positive: ImageRequireSource = require('../assets/images/medal_employer_disable_positive.webp');
const medal_employer_disable_renew: ImageRequireSource = require('../assets/images/medal_employer_disable_renew.webp');
const medal_selectedBorder: ImageRequireSource = require('../assets/images/medal_selectedBorder.webp');
const medal_defaultBorder: ImageRequireSource = require('../assets/images/medal_defaultBorder.webp');
const medal_disableBorder: ImageRequireSource = require('../assets/images/medal_disableBorder.webp');
const uploadCV_doc_icon: ImageRequireSource = require('../assets/images/uploadCV_doc_icon.webp');
const profileVelka_onboarding_1: ImageRequireSource = require('../assets/images/profileVelka_onboarding_1.webp');
const profileVelka_onboarding_2: ImageRequireSource = require('../assets/images/profileVelka_onboarding_2.webp');
const profileVelka_onboarding_3: ImageRequireSource = require('../assets/images/profileVelka_onboarding_3.webp');
const profileVelka_onboarding_4: ImageRequireSource = require('../assets/images/profileVelka_onboarding_4.webp');
const profileVelka_onboarding_5: ImageRequireSource = require('../assets/images/profileVelka_onboarding_5.webp');

/** The app's built-in pictures by key. */
export const images = {
  placeholder,
  defaultAvatar,
  velkaIconApp,
  mimzoRate,
  logo,
  logo_white_green: velkaLogoWhite,
  velkaLogoWhite,
  logoWithText: logo,
  logoWhite: velkaLogoWhite,
  cv,
  background_login: placeholder,
  cover_letter: cv,
  home_background_title,
  home_searchbox_arrow,
  jobIcon,
  thue2: placeholder,
  empty,
  emptySuitable,
  suitableJob: emptySuitable,
  bgGray: placeholder,
  mimzo401: confirm,
  confirm,
  star,
  emptyReview,
  cvPlaceholder: cv,
  mimzoEmptyCV,
  emptyCVProfile: mimzoEmptyCV,
  mbti2,
  greenCheck,
  greyCheck,
  warningRemoteBackground: placeholder,
  listUploadedCVEmpty: mimzoEmptyCV,
  listCreatedCVEmpty: mimzoEmptyCV,
  reportJobSuccess: mimzo_mascot_like,
  email,
  mimzo_happy,
  headerBg,
  accountDefaultAvatar: defaultAvatar,
  bannerLocation,
  logoLinkra,
  linkraMascot3,
  greeding,
  apply: mimzo_mascot_like,
  exit: account_setting_mimzo_logout,
  update,
  updating,
  notification_permission,
  banner_survey_job_demand: bg_splash_survey_job_demand,
  bg_splash_survey_job_demand,
  mimzo_listen,
  mimzo_mascot_face,
  mimzo_mascot_like,
  job_fitness_bg,
  job_fitness_rate_bg,
  mimzo_eyes,
  mimzo_error,
  analyst_by_mimzo_ai,
  mimzo_maintain,
  mimzo_lookup,
  velka_paper: placeholder,
  banner_update_term_policy,
  header_suitable_jobs_cover,
  mimzo_tablet,
  mimzoRun,
  badgeTopLeftBackground,
  notification_on_phone_screen_1,
  mimzo_question,
  checkmark_circle_green,
  icon_upload,
  banner_seasonal,
  section_banner_direction,
  section_banner_podcast,
  section_banner_successful_share,
  section_banner_enhance_value,
  section_banner_tool,
  test_card_mbti,
  test_card_mi,
  intro: {
    splash: intro_splash,
    pro_splash: intro_pro_splash,
    intro1: intro_intro1,
    intro2: intro_intro2,
    intro3: intro_intro3,
    arrowDecor: intro_arrowDecor,
    ellipseDecor: intro_ellipseDecor,
  },
  login: {
    arrowDecor: login_arrowDecor,
    bottomLeftDecor: login_bottomLeftDecor,
    bottomRightDecor: login_bottomRightDecor,
  },
  survey: {
    header: headerBg,
    aiAvatar: survey_aiAvatar,
    welcome: survey_welcome,
    mimzo_ai_bg: placeholder,
    mimzo_ai_mascot: survey_aiAvatar,
  },
  guideline: {
    hand: guideline_hand,
    mobile: guideline_mobile,
    cvLayout0: guideline_cvLayout0,
    cvLayout1: guideline_cvLayout1,
  },
  mbti: {
    enfj: mbti_enfj,
    enfp: mbti_enfp,
    entj: mbti_entj,
    entp: mbti_entp,
    esfj: mbti_esfj,
    esfp: mbti_esfp,
    estj: mbti_estj,
    estp: mbti_estp,
    infj: mbti_infj,
    infp: mbti_infp,
    intj: mbti_intj,
    intp: mbti_intp,
    isfj: mbti_isfj,
    isfp: mbti_isfp,
    istj: mbti_istj,
    istp: mbti_istp,
  },
  mi: {
    bo: mi_bo,
    ex: mi_ex,
    ia: mi_ia,
    ie: mi_ie,
    li: mi_li,
    lo: mi_lo,
    mu: mi_mu,
    na: mi_na,
    sp: mi_sp,
    miIntro: mi_miIntro,
    miInstruction: mi_miInstruction,
    resultBackground: mi_resultBackground,
    icon: {
      icon_bo: mi_icon_icon_bo,
      icon_ex: mi_icon_icon_ex,
      icon_ia: mi_icon_icon_ia,
      icon_ie: mi_icon_icon_ie,
      icon_li: mi_icon_icon_li,
      icon_lo: mi_icon_icon_lo,
      icon_mu: mi_icon_icon_mu,
      icon_na: mi_icon_icon_na,
      icon_sp: mi_icon_icon_sp,
    },
  },
  profileOnline: {
    landingPage1: placeholder,
    landingPage2: placeholder,
    landingPage3: placeholder,
    landingPage4: placeholder,
    profile_certificate: profileOnline_profile_certificate,
    profile_course: profileOnline_profile_course,
    profile_education: profileOnline_profile_education,
    profile_experience: profileOnline_profile_experience,
    profile_mail: profileOnline_profile_mail,
    profile_prize: profileOnline_profile_prize,
    profile_product: profileOnline_profile_product,
    profile_project: profileOnline_profile_project,
    profile_skills: profileOnline_profile_skills,
    profile_volunteer: profileOnline_profile_volunteer,
    profilelevel_skills: profileOnline_profile_skills,
    profilelevel_study: profileOnline_profile_education,
    profilelevel_70: placeholder,
    profilelevel_100: placeholder,
    profilelevel_exp: profileOnline_profile_experience,
    profilelevel_personalinformation: placeholder,
    profilelevel_summary: placeholder,
  },
  map: {
    marker: map_marker,
    pin: map_pin,
  },
  lightningJobs: {
    landingpage: placeholder,
    anh1: placeholder,
    anh2: placeholder,
    anh3: placeholder,
    anh4: placeholder,
  },
  discovery: {
    jobs: placeholder,
    listCompany: placeholder,
    mbti: placeholder,
    mi: placeholder,
    searchCompany: placeholder,
    tax: placeholder,
    topCompany: placeholder,
  },
  qrGuide: {
    guide1: placeholder,
    guide2: placeholder,
    guide3: placeholder,
    guide4: placeholder,
  },
  jobRemoteWarning: {
    chargeWarning: placeholder,
    feeRequireWarning: placeholder,
    highSalaryWarning: placeholder,
    unSafeInfoWarning: placeholder,
  },
  tools: {
    bhtn: placeholder,
    salary: tools_salary,
    tax: placeholder,
    bhxh: placeholder,
    blog: tools_blog,
    cv_library: tools_cv_library,
    cv_introduce: tools_cv_introduce,
  },
  settings: {
    logout: settings_logout,
    building4: settings_building4,
    key: settings_key,
    like: settings_like,
    securitySafe: settings_securitySafe,
    smsEdit: settings_smsEdit,
    taskSquare: settings_taskSquare,
    calling: settings_calling,
    chartSquare: settings_chartSquare,
    userTag: settings_userTag,
    hiddenEye: placeholder,
    trash: placeholder,
    unlock: placeholder,
    lock: settings_lock,
  },
  company_rating: {
    vnr500_badge: company_rating_vnr500_badge,
    profit500_badge: company_rating_profit500_badge,
    fast500_badge: company_rating_fast500_badge,
    v1000_badge: company_rating_v1000_badge,
    vnr500_bg: company_rating_vnr500_bg,
    profit500_bg: company_rating_profit500_bg,
    fast500_bg: company_rating_fast500_bg,
    v1000_bg: company_rating_v1000_bg,
    vnr500_badge_fit: company_rating_vnr500_badge,
    profit500_badge_fit: company_rating_profit500_badge,
    fast500_badge_fit: company_rating_fast500_badge,
    v1000_badge_fit: company_rating_v1000_badge,
  },
  mimzo_mascot: {
    press_heart: mimzo_mascot_press_heart,
  },
  antiScam: {
    pic_1: antiScam_pic_1,
    pic_2: antiScam_pic_2,
    pic_3: antiScam_pic_3,
    pic_4: antiScam_pic_4,
    pic_5: antiScam_pic_5,
    pic_6: antiScam_pic_6,
  },
  jobSuitableScore: {
    headerBg: jobSuitableScore_headerBg,
    rateCircle: jobSuitableScore_rateCircle,
    newBg: jobSuitableScore_newBg,
    skill_empty: jobSuitableScore_skill_empty,
    banner_bg: jobSuitableScore_headerBg,
    mimzo_eyes_big: placeholder,
  },
  top_candidate_apply: {
    box_bg: top_candidate_apply_box_bg,
    top5: top_candidate_apply_top5,
    top10: top_candidate_apply_top10,
    top20: top_candidate_apply_top20,
    top30: top_candidate_apply_top30,
    top40: top_candidate_apply_top40,
    top50: top_candidate_apply_top50,
  },
  level_competition: {
    skill_match_list_empty: jobSuitableScore_skill_empty,
    new_badge: level_competition_new_badge,
    banner_intro: level_competition_banner_intro,
  },
  homeIntroFeature: {
    job: homeIntroFeature_job,
    company: homeIntroFeature_company,
    podcast: homeIntroFeature_podcast,
    event: placeholder,
    blog: homeIntroFeature_blog,
    tool: homeIntroFeature_tool,
    cv: homeIntroFeature_cv,
    plyx: homeIntroFeature_plyx,
  },
  job_detail: {
    default_cover: job_detail_default_cover,
    plyx_default_cover: job_detail_plyx_default_cover,
    working_form_icon: placeholder,
    salary_icon: job_detail_salary_icon,
    experience_icon: job_detail_experience_icon,
    check_circle_highlight: job_detail_check_circle_highlight,
    location_icon: job_detail_location_icon,
    fitness_icon: job_detail_fitness_icon,
    plyx: placeholder,
  },
  flash_job: {
    big_badge: flash_job_big_badge,
    small_badge: flash_job_small_badge,
  },
  job_notification: {
    banner: job_notification_banner,
  },
  company_detail: {
    default_cover: company_detail_default_cover,
  },
  linkra: {
    proBadge: linkra_proBadge,
    taCover: linkra_taCover,
    achievementImage: linkra_achievementImage,
  },
  account_setting: {
    header_cover: account_setting_header_cover,
    non_completed_profile_cover: account_setting_non_completed_profile_cover,
    badge: placeholder,
    mimzo_logout: account_setting_mimzo_logout,
  },
  profile: {
    profile_black_cover: profile_profile_black_cover,
    trophy: placeholder,
    profile_cover: profile_profile_cover,
    profile_cover_normal: profile_profile_cover_normal,
    guide_upload_linkedin: profile_guide_upload_linkedin,
    default_avatar: profile_default_avatar,
    achievement: {
      award: profile_achievement_award,
      education: profile_achievement_education,
      leader: profile_achievement_leader,
      other: profile_achievement_other,
      product: profile_achievement_product,
      project: profile_achievement_project,
      icon_award: profile_achievement_icon_award,
      icon_education: profile_achievement_icon_education,
      icon_leader: profile_achievement_icon_leader,
      icon_other: profile_achievement_icon_other,
      icon_product: profile_achievement_icon_product,
      icon_project: profile_achievement_icon_project,
    },
    website: {
      behance: profile_website_behance,
      facebook: profile_website_facebook,
      github: profile_website_github,
      linkedin: profile_website_linkedin,
      other: profile_website_other,
      portfolio: profile_website_portfolio,
      stackoverflow: profile_website_stackoverflow,
    },
    default_left_icon: profile_default_left_icon,
  },
  plyx: {
    logo: plyx_logo,
    logoWithoutText: plyx_logoWithoutText,
    logoBlackWithoutText: plyx_logoBlackWithoutText,
    logoGreen: plyx_logoGreen,
    newFeature: plyx_newFeature,
    background: plyx_background,
    carousel1: plyx_carousel1,
    carousel2: plyx_carousel2,
    carousel3: plyx_carousel3,
    logoX: placeholder,
    splash: plyx_splash,
    employerAvatar: plyx_employerAvatar,
    plyXProtect: plyx_plyXProtect,
    kycSuccess: plyx_kycSuccess,
    rounded_badge: plyx_rounded_badge,
    satisfaction_plyx_popup: plyx_satisfaction_plyx_popup,
    bg_banner_survey_plyx: plyx_bg_banner_survey_plyx,
    survey_image_plyx: plyx_survey_image_plyx,
    badge_candidate: {
      professional: plyx_badge_candidate_professional,
      integrity: plyx_badge_candidate_integrity,
      quick_response: plyx_badge_candidate_quick_response,
      good_capacity: plyx_badge_candidate_good_capacity,
      efficiently_communicate: plyx_badge_candidate_efficiently_communicate,
      badge_polygon: plyx_badge_candidate_badge_polygon,
    },
    register_plyx_banner: plyx_register_plyx_banner,
    disable_badge_candidate: {
      professional: plyx_disable_badge_candidate_professional,
      integrity: plyx_disable_badge_candidate_integrity,
      quick_response: plyx_disable_badge_candidate_quick_response,
      good_capacity: plyx_disable_badge_candidate_good_capacity,
      efficiently_communicate: plyx_disable_badge_candidate_efficiently_communicate,
    },
    banner_benefits_plyx: plyx_banner_benefits_plyx,
    banner_intro_update_desired_job: plyx_banner_intro_update_desired_job,
  },
  modal_find_job: {
    bg_header: modal_find_job_bg_header,
  },
  medal: {
    employer: {
      active: {
        pro: medal_employer_active_pro,
        feedback: medal_employer_active_feedback,
        heart: medal_employer_active_heart,
        balance: medal_employer_active_balance,
        positive: medal_employer_active_positive,
        renew: medal_employer_active_renew,
      },
      inactive: {
        pro: medal_employer_inactive_pro,
        feedback: medal_employer_inactive_feedback,
        heart: medal_employer_inactive_heart,
        balance: medal_employer_inactive_balance,
        positive: medal_employer_inactive_positive,
        renew: medal_employer_inactive_renew,
      },
      disable: {
        pro: medal_employer_disable_pro,
        feedback: medal_employer_disable_feedback,
        heart: medal_employer_disable_heart,
        balance: medal_employer_disable_balance,
        positive: medal_employer_disable_positive,
        renew: medal_employer_disable_renew,
      },
    },
    selectedBorder: medal_selectedBorder,
    defaultBorder: medal_defaultBorder,
    disableBorder: medal_disableBorder,
  },
  uploadCV: {
    doc_icon: uploadCV_doc_icon,
  },
  profileVelka: {
    onboarding: {
      1: profileVelka_onboarding_1,
      2: profileVelka_onboarding_2,
      3: profileVelka_onboarding_3,
      4: profileVelka_onboarding_4,
      5: profileVelka_onboarding_5,
    },
  },
} as const;
