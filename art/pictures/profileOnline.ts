import { emoji } from '../kit/icons';
import { mimzoEyes } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, shadow, sparkle } from '../kit/scene';
import { at, circle, ellipse, type Picture } from '../kit/shapes';

/** A part of the profile that waits to be filled in: its sign on a card, over which Mimzo looks. */
const part = (name: string, accent: string, look: [number, number] = [0, 0.6]): Picture => ({
  width: 180,
  height: 140,
  svg:
    ellipse(90, 76, 84, 60, c.mintSoft) +
    shadow(90, 130, 130) +
    at(90, 42, mimzoEyes({ look }), { scale: 0.6 }) +
    card(34, 40, 112, 86, 14) +
    circle(90, 76, 27, accent, { opacity: 0.2 }) +
    emoji(name, 90, 75, 42) +
    bar(64, 110, 52, 6) +
    at(24, 50, sparkle(accent), { scale: 0.9 }) +
    at(160, 62, sparkle(c.leaf), { scale: 0.7 }),
});

const experience = part('briefcase', c.yellow);
const education = part('graduation-cap', c.blue, [-0.4, 0.6]);
const skills = part('high-voltage', c.yellow, [0.4, 0.6]);

export const pictures: Record<string, Picture> = {
  'profileOnline.profile_experience': experience,
  'profileOnline.profile_education': education,
  'profileOnline.profile_skills': skills,
  'profileOnline.profile_certificate': part('scroll', c.yellowDeep, [0.3, 0.6]),
  'profileOnline.profile_course': part('books', c.coral),
  'profileOnline.profile_prize': part('trophy', c.yellow, [-0.3, 0.6]),
  'profileOnline.profile_product': part('package', c.yellowDeep),
  'profileOnline.profile_project': part('rocket', c.blue, [0.4, 0.6]),
  'profileOnline.profile_volunteer': part('handshake', c.coral, [-0.4, 0.6]),
  'profileOnline.profile_mail': part('envelope', c.blue),
  'profileOnline.profilelevel_exp': experience,
  'profileOnline.profilelevel_study': education,
  'profileOnline.profilelevel_skills': skills,
};
