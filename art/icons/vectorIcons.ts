/*
 * Turns the lists of icon names into path data, grouped by kind and then by name, once when the
 * module loads. For each name, draw picks a weight, takes the paths from composed or else from the
 * icon family under its name there, and rewrites them through parse and write. Since vectorIcons
 * is computed during loading, the tables that draw reads must be initialised above it. The result
 * has only the listed names as keys; aliases is exported for callers and plays no part in drawing.
 * The lists are split at white space, so one that began or ended with a space would yield an empty
 * name.
 */
import { parse, place, write } from './path';
import { outline, shapes, type Weight } from './ph';

/**
 * A name may stand under several kinds and is then drawn once for each: piggy-bank exists as
 * solid, regular, light and duotone, in four different weights. A new kind needs an entry in both
 * weights and names, which the Record types enforce.
 */
export type Kind = 'solid' | 'regular' | 'light' | 'duotone' | 'brands';

/**
 * The default weight for each kind. Only solid departs from it, for the names in thick, so a brand
 * logo is filled in any case.
 */
const weights: Record<Kind, Weight> = { solid: 'fill', regular: 'regular', light: 'light', duotone: 'duotone', brands: 'fill' };

/** The icons that the app may draw, by style. */
const names: Record<Kind, string> = {
  solid: `pager cake-candles user-check bell fingerprint file-lines briefcase door-open door-closed chart-line arrow-up arrow-down
    user-clock chevron-right circle-exclamation circle-check circle-xmark arrow-left minus sliders circle-info chevron-left envelope phone
    user-tag calendar file-contract barcode clock key right-from-bracket info user list-ul building link location-dot calendar-days ellipsis
    pen-to-square business-time square-check arrows-rotate angle-down users piggy-bank person-simple transgender clipboard memo globe heart
    dollar-sign upload pencil down-to-bracket star check cloud-arrow-up camera bars-staggered eye xmark share circle-dollar ranking-star
    ellipsis-stroke triangle-exclamation circle-question chart-mixed shield-halved calendar-star messages comment image caret-down language
    palette font text-size line-height cart-shopping badge-check wallet lock`,
  regular: `exclamation camera xmark chevron-left arrow-right chevron-right clone chevron-down check plus angle-down trash circle-info clock
    sliders magnifying-glass pen-to-square square gear chevron-up check-double angle-right piggy-bank ellipsis heart arrow-up-from-square flag
    upload qrcode circle-check ellipsis-stroke share-nodes globe buildings stars mobile clipboard-list file-certificate certificate
    bullseye-arrow square-user address-card chart-mixed message-arrow-up-right sparkles file paper-plane grid-2-plus file-pen gift key envelope
    lock shield-keyhole phone-volume thumbs-up pen arrow-left calendar-star link dash calendar-day image square-info bell-on arrows-rotate
    comment suitcase grid-2 list star eye up download share list-check brush language palette font text-size line-height bold italic underline
    align-left align-center align-right align-justify list-ol calendar briefcase user eye-slash bookmark-slash paperclip-vertical medal
    thumbtack users`,
  light: `fingerprint plus xmark magnifying-glass piggy-bank circle-exclamation arrow-left arrows-rotate arrow-right chevron-down pen-line`,
  duotone: `piggy-bank briefcase users venus-mars location-dot award-simple circle-plus circle-check circle-info circle`,
  brands: `linkedin`,
};

/** Other names of the same icons. */
export const aliases: Record<string, string> = {
  times: 'xmark',
  close: 'xmark',
  remove: 'xmark',
  'times-circle': 'circle-xmark',
  'xmark-circle': 'circle-xmark',
  'check-circle': 'circle-check',
  'exclamation-circle': 'circle-exclamation',
  'info-circle': 'circle-info',
  'question-circle': 'circle-question',
  'plus-circle': 'circle-plus',
  'dollar-circle': 'circle-dollar',
  'check-square': 'square-check',
  'exclamation-triangle': 'triangle-exclamation',
  warning: 'triangle-exclamation',
  'birthday-cake': 'cake-candles',
  cake: 'cake-candles',
  'file-alt': 'file-lines',
  'file-text': 'file-lines',
  'sliders-h': 'sliders',
  'sign-out-alt': 'right-from-bracket',
  'map-marker-alt': 'location-dot',
  'calendar-alt': 'calendar-days',
  'ellipsis-h': 'ellipsis',
  edit: 'pen-to-square',
  sync: 'arrows-rotate',
  refresh: 'arrows-rotate',
  search: 'magnifying-glass',
  cog: 'gear',
  'shopping-cart': 'cart-shopping',
  'cloud-upload-alt': 'cloud-arrow-up',
  'shield-alt': 'shield-halved',
  tasks: 'list-check',
  'thumb-tack': 'thumbtack',
  'contact-card': 'address-card',
  'id-card': 'address-card',
  stream: 'bars-staggered',
  'mobile-phone': 'mobile',
};

/** Icons that the free family knows by another name. */
const drawnAs: Record<string, string> = {
  'address-card': 'identification-card',
  'align-center': 'text-align-center',
  'align-justify': 'text-align-justify',
  'align-left': 'text-align-left',
  'align-right': 'text-align-right',
  'angle-down': 'caret-down',
  'angle-right': 'caret-right',
  'arrow-up-from-square': 'export',
  'arrows-rotate': 'arrows-clockwise',
  'award-simple': 'medal',
  'badge-check': 'seal-check',
  'bars-staggered': 'text-align-left',
  'bell-on': 'bell-ringing',
  bold: 'text-b',
  brush: 'paint-brush',
  'bullseye-arrow': 'target',
  'business-time': 'clock-countdown',
  'cake-candles': 'cake',
  'calendar-day': 'calendar-dot',
  'calendar-days': 'calendar-dots',
  'cart-shopping': 'shopping-cart',
  'chart-mixed': 'chart-bar',
  'check-double': 'checks',
  'chevron-down': 'caret-down',
  'chevron-left': 'caret-left',
  'chevron-right': 'caret-right',
  'chevron-up': 'caret-up',
  'circle-check': 'check-circle',
  'circle-dollar': 'currency-circle-dollar',
  'circle-exclamation': 'warning-circle',
  'circle-info': 'info',
  'circle-plus': 'plus-circle',
  'circle-question': 'question',
  'circle-xmark': 'x-circle',
  'clipboard-list': 'clipboard-text',
  clone: 'copy',
  comment: 'chat-circle',
  dash: 'minus',
  'dollar-sign': 'currency-dollar',
  'door-closed': 'door',
  'down-to-bracket': 'download-simple',
  download: 'download-simple',
  ellipsis: 'dots-three',
  'ellipsis-stroke': 'dots-three-outline',
  envelope: 'envelope-simple',
  exclamation: 'exclamation-mark',
  'file-certificate': 'certificate',
  'file-contract': 'article',
  'file-lines': 'file-text',
  'file-pen': 'note-pencil',
  font: 'text-t',
  gear: 'gear-six',
  'grid-2': 'squares-four',
  italic: 'text-italic',
  language: 'translate',
  linkedin: 'linkedin-logo',
  list: 'list-bullets',
  'list-check': 'list-checks',
  'list-ol': 'list-numbers',
  'list-ul': 'list-bullets',
  'location-dot': 'map-pin',
  memo: 'notepad',
  messages: 'chats',
  mobile: 'device-mobile',
  pager: 'device-tablet-speaker',
  'paperclip-vertical': 'paperclip',
  pen: 'pencil-simple',
  'pen-line': 'pencil-simple-line',
  'pen-to-square': 'note-pencil',
  pencil: 'pencil-simple',
  'phone-volume': 'phone-call',
  qrcode: 'qr-code',
  'ranking-star': 'ranking',
  'right-from-bracket': 'sign-out',
  share: 'share-fat',
  'share-nodes': 'share-network',
  sliders: 'sliders-horizontal',
  sparkles: 'sparkle',
  'square-check': 'check-square',
  'square-user': 'user-square',
  'text-size': 'text-aa',
  thumbtack: 'push-pin',
  transgender: 'gender-transgender',
  'triangle-exclamation': 'warning',
  underline: 'text-underline',
  up: 'arrow-fat-up',
  upload: 'upload-simple',
  'user-clock': 'clock-user',
  'user-tag': 'identification-badge',
  xmark: 'x',
};

/** Signs made of lines: their filled form would be a box with the sign cut out. */
const thick = new Set(
  `angle-down arrow-down arrow-left arrow-up arrows-rotate barcode bars-staggered chart-line check chevron-left chevron-right dollar-sign
  down-to-bracket ellipsis fingerprint font language link list-ul minus person-simple right-from-bracket sliders text-size transgender upload
  user-check xmark`.split(/\s+/),
);

/**
 * Shrinks an icon of the family and centres it on (x, y). Scaling moves the middle of the grid
 * from 128 to 128 * scale, and the shift makes up the difference: scale 0.5 at (128, 128) shifts
 * by 64, so the part covers 64 to 192 each way. The name goes straight to outline, without
 * drawnAs, so it must be one that the family itself uses. The result is text, which lets callers
 * join several parts into a single path.
 */
const part = (name: string, weight: Weight, scale: number, x: number, y: number) =>
  write(place(parse(outline(name, weight)), scale, x - 128 * scale, y - 128 * scale), 1);

/** Icons put together from parts, since the free family lacks them. */
const composed: Record<string, (weight: Weight) => string[]> = {
  'bookmark-slash': weight => [
    `${outline('bookmark-simple', weight)}M42.1 34.1a8 8 0 0 0-.5 11.3l160 176a8 8 0 0 0 11.8-10.8l-160-176a8 8 0 0 0-11.3-.5z`,
  ],
  'grid-2-plus': () => [
    `${[
      [40, 40],
      [144, 40],
      [40, 144],
    ]
      .map(
        ([x, y]) =>
          `M${x + 16} ${y}h40a16 16 0 0 1 16 16v40a16 16 0 0 1-16 16h-40a16 16 0 0 1-16-16v-40a16 16 0 0 1 16-16zm0 16v40h40v-40z`,
      )
      .join('')}M180 144a8 8 0 0 1 8 8v20h20a8 8 0 0 1 0 16h-20v20a8 8 0 0 1-16 0v-20h-20a8 8 0 0 1 0-16h20v-20a8 8 0 0 1 8-8z`,
  ],
  'line-height': weight => [
    part('arrows-vertical', weight === 'fill' ? 'bold' : weight, 0.9, 60, 128) +
      [64, 120, 176].map(y => `M128 ${y}h96a8 8 0 0 1 0 16h-96a8 8 0 0 1 0-16z`).join(''),
  ],
  'message-arrow-up-right': weight => [outline('chat', weight) + part('arrow-up-right', 'bold', 0.5, 128, 128)],
  'shield-halved': () => [
    'M208 40H48a16 16 0 0 0-16 16v56c0 52.7 25.5 84.7 46.9 102.2 23.1 18.9 46 25.3 47 25.5a8 8 0 0 0 4.2 0c1-.3 23.9-6.6 47-25.5C198.5 196.7 224 164.7 224 112V56a16 16 0 0 0-16-16zm-80 16h80v56c0 37-13.7 67.1-40.6 89.4a129.3 129.3 0 0 1-39.4 22.200z',
  ],
  'shield-keyhole': weight => [`${outline('shield', weight)}M128 92a20 20 0 0 0-8 38.300V152a8 8 0 0 0 16 0v-21.700a20 20 0 0 0-8-38.300z`],
  'square-info': weight => [
    outline('square', weight) +
      'M126 80a12 12 0 1 0 0 24 12 12 0 1 0 0-24zM116 116a8 8 0 0 0 0 16h4v36a8 8 0 0 0 8 8h12a8 8 0 0 0 0-16h-4v-36a8 8 0 0 0-8-8z',
  ],
  // The large star is moved left and down to leave the upper right corner to the small one. At
  // 0.82 around (106, 146) its grid covers about 1 to 211 across and 41 to 251 down; at 0.36
  // around (204, 56) the other covers about 158 to 250 and 10 to 102. Both therefore stay inside
  // the 256 grid. The small star is filled whatever the weight, while the large one follows it.
  stars: weight => [part('star', weight, 0.82, 106, 146) + part('star-four', 'fill', 0.36, 204, 56)],
  'venus-mars': () => {
    // Both signs are joined into one string so that they count as a single path, which must come
    // second in the array below, after the round ground. Returning them separately would make
    // three paths and break the rule of one ground and one drawing. The weight passed in is
    // ignored: the signs are regular outlines, and the ground supplies the second tone.
    const signs = part('gender-female', 'regular', 0.78, 84, 150) + part('gender-male', 'regular', 0.78, 172, 106);
    return ['M78 66a42 42 0 1 0 0 110 42 42 0 1 0 0-110z', signs];
  },
};

/**
 * Returns one string for each path, in the order in which they are to be painted. The name must be
 * one from the lists, since aliases aren't resolved here.
 */
function draw(name: string, kind: Kind): string[] {
  // A solid arrow-up is in thick and becomes bold, while a solid bell becomes fill. The test uses
  // the app's name rather than the family's, so a new entry in thick must be spelled as in names.
  // Other kinds skip the test: a regular xmark stays regular although thick contains it.
  const weight = kind === 'solid' && thick.has(name) ? 'bold' : weights[kind];
  // An own composition wins over the family's icon, and drawnAs is then not consulted. Otherwise
  // the name is translated once, or used as it stands if it has no entry: xmark is fetched as x,
  // bell as bell. Since composed receives the weight chosen above, a solid line-height gets fill
  // there and swaps it for bold in its arrows, whereas shield-halved takes no weight and looks the
  // same in any kind.
  const paths = composed[name]?.(weight) ?? shapes(drawnAs[name] ?? name, weight).map(shape => shape.d);
  // Hand-written, joined and family paths all pass through the same parse and write, so they leave
  // in one notation. Anything made by part goes through twice, which means that parse has to
  // accept what write produces. The map keeps the order, and with it the ground before the drawing
  // in duotone icons.
  return paths.map(d => write(parse(d), 1));
}

/** Each icon's paths on the 256 grid; of two, the first is the pale ground. */
export const vectorIcons = Object.fromEntries(
  Object.entries(names).map(([kind, list]) => [kind, Object.fromEntries(list.split(/\s+/).map(name => [name, draw(name, kind as Kind)]))]),
);
