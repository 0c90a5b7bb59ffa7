/*
 * Builds the table of named drawings that the build script shortens and writes out. A path is
 * either taken from the free family through `outline` or drawn by hand here, and small builders
 * wrap it with a box and its paints. Paths that must change size go through `parse`, `place` and
 * `write`, which leaves stroke widths untouched. Paints are names of roles, so the table holds no
 * actual colours. Everything is computed once on import, so an icon name unknown to the family
 * throws before the build script has saved anything.
 */
import { bounds, parse, place, write } from './path';
import { outline, type Weight } from './ph';

/** Where a shape gets its paint: the icon's colour, its stroke, or its stroke when it has one and else its colour. */
type Paint = 'fill' | 'stroke' | 'line' | 'none' | 'green';
/**
 * `width` is the stroke's width in units of the drawing's own box, so the same number looks
 * thicker in a smaller box: 1.5 is a sixteenth of a box of 24 but hardly visible on the 256 grid.
 * A shape that sets neither `fill` nor `stroke`, as in `feedBack`, depends on `inherits` for its
 * paint.
 */
export type Shape = { d: string; fill?: Paint; stroke?: Paint; width?: number };
/** `inherits`: the icon's colour and stroke also reach the shapes that set none of their own. */
export type Drawing = { box: string; inherits?: boolean; shapes: Shape[] };

/**
 * The build script compares boxes with this exact text. A grid drawing is written without its box
 * and with one decimal, so the same box spelled differently would be kept in the table and rounded
 * to two.
 */
const grid = '0 0 256 256';
/**
 * Equals the default 1.5 of `drawn24`, since 16 * 24 / 256 = 1.5, so line drawings look equally
 * heavy on both boxes.
 */
const pen = 16;

/** A silhouette in the icon's colour. */
const solid = (name: string): Drawing => ({ box: grid, shapes: [{ d: outline(name, 'fill'), fill: 'fill' }] });
/** A line drawing, which takes the stroke too, since screens colour it by either. */
const lines = (name: string, weight: Weight = 'regular'): Drawing => ({ box: grid, shapes: [{ d: outline(name, weight), fill: 'line' }] });
/**
 * For hand-drawn lines that stay on the 256 grid. The path is kept open and unfilled, since a fill
 * would close an arrow such as `arrowDown` into a triangle. Arrows pass 20 to get a heavier line
 * than `pen`.
 */
const stroked = (d: string, width = pen): Shape => ({ d, fill: 'none', stroke: 'line', width });

/** Shapes of the 256 grid on a box of 24. */
const on24 = (d: string) => write(place(parse(d), 24 / 256), 2);
/**
 * `d` is given on the 256 grid but `width` already in units of 24, as only the path is scaled. The
 * dots of the chat icon are lines of 0.2, which shrink to 0.01875 and round to 0.02. One of 0.05
 * would round to nothing, and `write` leaves out lines of no length.
 */
const drawn24 = (d: string, width = 1.5): Shape => ({ d: on24(d), fill: 'none', stroke: 'fill', width });
/**
 * Sets no stroke, so the shape keeps its exact outline. `badge` spreads the result and adds a
 * stroke of 0.4, which thickens the shape by 0.2 on either side of its edge.
 */
const filled24 = (d: string): Shape => ({ d: on24(d), fill: 'fill' });
/**
 * Sets `inherits`, unlike `solid` and `lines`, whose shapes each name their paint. `feedBack`
 * needs it, because its two shapes name none.
 */
const own = (box: string, shapes: Shape[]): Drawing => ({ box, inherits: true, shapes });
/**
 * Its shapes must already be in units of 24, so paths from the 256 grid go through `drawn24` or
 * `filled24` first; left unscaled they would reach far outside the box.
 */
const tab = (...shapes: Shape[]) => own('0 0 24 24', shapes);

/** One filled shape that fills a box of any proportions, with room of `margin` around it. */
function fitted(name: string, width: number, height: number, margin: number, weight: Weight = 'fill'): Shape {
  // Returns a shape without its box, so the caller must give the drawing a box of the same width
  // and height, as `alert` does with 16 and 14; otherwise the shape sits off centre.
  const path = parse(outline(name, weight));
  // The drawn area is measured, not the 256 grid, because icons leave different amounts of empty
  // space around themselves and that space would make the result too small.
  const size = bounds(path);
  // The tighter side decides, so the proportions hold and nothing crosses the margin. For `eye2`
  // the room is 15 by 12: an outline of 240 by 160 would allow 0.0625 across and 0.075 down, and
  // takes 0.0625.
  const scale = Math.min((width - 2 * margin) / size.width, (height - 2 * margin) / size.height);
  // Puts the middle of the measured outline on the middle of the box. An outline from 8 to 248 has
  // its middle at 128, which a scale of 0.0625 brings to 8, just half of a width of 16, so the
  // move is 0.
  const dx = width / 2 - (size.x + size.width / 2) * scale;
  // The same for the height: a middle of 128 lands on 8, and a box 13 high has its middle at 6.5,
  // so the shape moves up by 1.5.
  const dy = height / 2 - (size.y + size.height / 2) * scale;
  // Two decimals suit the small boxes this is used for, and match what the build script keeps for
  // boxes other than the grid.
  return { d: write(place(path, scale, dx, dy), 2), fill: 'fill' };
}

/** An icon of the free family made smaller inside another drawing. */
const inset = (name: string, weight: Weight, scale: number, x: number, y: number) =>
  write(place(parse(outline(name, weight)), scale, x - 128 * scale, y - 128 * scale), 1);

/**
 * A page with its top right corner left free, from x 148 and above y 100, for the fold drawn as a
 * second shape. The outline runs clockwise on screen, while the head and shoulders added to the
 * same path run the other way, so the nonzero fill rule leaves them as holes. Redrawing either in
 * the other direction would fill the person in.
 */
const document = 'M56 24h92v64a12 12 0 0 0 12 12h56v116a16 16 0 0 1-16 16H56a16 16 0 0 1-16-16V40a16 16 0 0 1 16-16z';
/**
 * The figures 1 and 0 as lines for a stroke, both from y 112 to 168. The text is appended straight
 * to the arrow's path in one `stroked` shape, so it must begin with an absolute `M`; a relative
 * move would count from the arrow's end.
 */
const ten = 'M96 124l18-12v56M150 112a15 15 0 0 1 15 15v26a15 15 0 0 1-30 0v-26a15 15 0 0 1 15-15z';

/**
 * Keys become the names in the generated table. Several names share a picture, such as
 * `checkCircle` and `tickCircle`, but each has its own entry, so changing one leaves the other
 * alone. Where `inset` is used, x and y say where the middle of the small icon goes: in
 * `securityTime` a scale of 0.44 makes the clock's grid 112.64 wide, and centred on 128 it runs
 * from 71.68 to 184.32. In `dollar` and `ticket` the inset is then scaled again to 24, so its
 * position is still given on the 256 grid.
 */
export const svgIcons: Record<string, Drawing> = {
  // Tab bar
  homeTabBarActive: tab(filled24(outline('house', 'fill'))),
  homeTabBarInActive: tab(drawn24('M216 216V120a8 8 0 0 0-2.34-5.66l-80-80a8 8 0 0 0-11.32 0l-80 80A8 8 0 0 0 40 120v96h64v-64h48v64z')),
  cvAndProfileTabBarActive: tab(
    filled24(
      `${document}M128 112a24 24 0 1 0 0 48 24 24 0 1 0 0-48zM128 172c-21 0-36 9-42 25a5 5 0 0 0 5 7h74a5 5 0 0 0 5-7c-6-16-21-25-42-25z`,
    ),
    filled24('M164 30l46 46a4 4 0 0 1-3 7h-37a6 6 0 0 1-6-6z'),
  ),
  cvAndProfileTabBarInActive: tab(
    drawn24('M200 224H56a8 8 0 0 1-8-8V40a8 8 0 0 1 8-8h96l56 56v128a8 8 0 0 1-8 8zM152 32v56h56'),
    drawn24('M128 116a22 22 0 1 0 0 44 22 22 0 1 0 0-44zM92 194c6-21 19-34 36-34s30 13 36 34'),
  ),
  discoverTabBarActive: tab(filled24(outline('compass', 'fill'))),
  discoverTabBarInActive: tab(
    drawn24('M128 32a96 96 0 0 0 0 192'),
    drawn24('M128 32a96 96 0 0 1 0 192'),
    drawn24('M176 80l-32 64-64 32 32-64z'),
  ),
  linkraTabBarActive: solid('chat-dots'),
  linkraTabBarInActive: tab(
    drawn24('M216 56H40a8 8 0 0 0-8 8v160a8 8 0 0 0 13.1 6.2L80 200h136a8 8 0 0 0 8-8V64a8 8 0 0 0-8-8z'),
    drawn24('M88 128h.2M128 128h.2M168 128h.2', 2),
  ),
  notificationTabBarActive: solid('bell'),
  notificationTabBarInActive: tab(
    drawn24('M56 104a72 72 0 0 1 144 0c0 35.82 8.3 64.6 14.9 76A8 8 0 0 1 208 192H48a8 8 0 0 1-6.88-12C47.71 168.6 56 139.81 56 104z'),
    drawn24('M96 192a32 32 0 0 0 32 32'),
    drawn24('M160 192a32 32 0 0 1-32 32'),
  ),
  profileTabBarActive: tab(filled24(outline('user', 'fill'))),
  profileTabBarInActive: tab(drawn24('M128 32a64 64 0 1 0 0 128 64 64 0 1 0 0-128zM32 216c19.4-33.5 54.5-56 96-56s76.6 22.5 96 56')),

  // Sign-in and account
  email: lines('envelope-simple'),
  lock: lines('lock-simple'),
  eye: lines('eye'),
  hiddenEye: lines('eye-slash'),
  eye2: { box: '0 0 16 13', shapes: [fitted('eye', 16, 13, 0.5)] },
  eyeFill: solid('eye'),
  facebook: solid('facebook-logo'),
  google: lines('google-logo', 'bold'),
  linkedIn: solid('linkedin-logo'),
  apple: solid('apple-logo'),
  person: lines('user'),
  profileUser: lines('user-circle'),
  profile2User: lines('users'),
  userTag: lines('identification-badge'),

  // Arrows
  arrowRight: own('0 0 16 16', [
    { d: 'M2.75 7.25h9.5a.75.75 0 0 1 0 1.5h-9.5a.75.75 0 0 1 0-1.5z', fill: 'fill' },
    {
      d: 'M8.47 3.47a.75.75 0 0 1 1.06 0l4 4a.75.75 0 0 1 0 1.06l-4 4a.75.75 0 0 1-1.06-1.06L11.94 8 8.47 4.53a.75.75 0 0 1 0-1.06z',
      fill: 'fill',
    },
  ]),
  arrowRight2: { box: grid, shapes: [stroked('M96 48l80 80-80 80', 20)] },
  arrowLeft: {
    box: '0 0 24 24',
    shapes: [{ d: 'M20.25 12H3.75m6.75-6.75L3.75 12l6.75 6.75', fill: 'none', stroke: 'stroke', width: 1.5 }],
  },
  arrowDown: { box: grid, shapes: [stroked('M208 96l-80 80-80-80', 20)] },
  outlineArrowLeft: lines('caret-left', 'bold'),
  outlineArrowRight: lines('caret-right', 'bold'),
  anglesDown: lines('caret-double-down'),
  arrowShare: lines('share-fat'),
  arrowTrendUp: lines('trend-up', 'bold'),
  arrowTrendDown: lines('trend-down', 'bold'),
  rotateLeft10: { box: grid, shapes: [stroked(`M124 48a92 92 0 1 1-88 92M148 20l-28 28 28 28${ten}`)] },
  rotateRight10: { box: grid, shapes: [stroked(`M132 48a92 92 0 1 0 88 92M108 20l28 28-28 28${ten}`)] },

  // Actions
  add: own('0 0 20 20', [{ d: 'M10 3.75v12.5M3.75 10h12.5', fill: 'none', stroke: 'fill', width: 1.5 }]),
  edit: {
    box: grid,
    shapes: [
      {
        d: 'M92.7 216H48a8 8 0 0 1-8-8v-44.7a8 8 0 0 1 2.3-5.6L165.7 34.3a8 8 0 0 1 11.3 0L221.7 79a8 8 0 0 1 0 11.3L98.3 213.7a8 8 0 0 1-5.6 2.3zM136 64l56 56',
        fill: 'fill',
        stroke: 'line',
        width: pen,
      },
    ],
  },
  send: solid('paper-plane-right'),
  share: own('0 0 24 24', [filled24(outline('share-network', 'fill'))]),
  download: { box: '0 0 25 25', shapes: [fitted('download-simple', 25, 25, 2.5, 'bold')] },
  trash: solid('trash'),
  outlineTrash: lines('trash'),
  close: lines('x'),
  closeBold: lines('x', 'bold'),
  circleClose: solid('x-circle'),
  search: lines('magnifying-glass'),
  filter: lines('funnel'),
  sort: lines('arrows-down-up'),
  more: lines('dots-three', 'bold'),
  more2: lines('dots-three-vertical', 'bold'),
  check: lines('check', 'bold'),
  camera: lines('camera'),
  setting: lines('gear-six'),
  setting4: lines('sliders-horizontal'),

  // Status and information
  alert: { box: '0 0 16 14', shapes: [fitted('warning', 16, 14, 0)] },
  alertOutline: lines('warning'),
  success: { box: '0 0 65 64', shapes: [fitted('check-circle', 65, 64, 3)] },
  question: { box: '0 0 13 12', shapes: [fitted('question', 13, 12, 0)] },
  infoCircle: lines('info'),
  infoCircleSolid: solid('warning-circle'),
  infoCircleSolid2: solid('info'),
  checkCircle: solid('check-circle'),
  tickCircle: solid('check-circle'),
  linearTickCircle: lines('check-circle'),
  triangleExclamationRounded: {
    box: '0 0 20 20',
    shapes: [
      {
        d: 'M8.9 3.2a1.27 1.27 0 0 1 2.2 0l6.5 11.3a1.27 1.27 0 0 1-1.1 1.9h-13a1.27 1.27 0 0 1-1.1-1.9zM10 8.1v3.1',
        fill: 'none',
        stroke: 'fill',
        width: 1.5,
      },
      { d: 'M10 13.7h.02', fill: 'none', stroke: 'fill', width: 2 },
    ],
  },
  ban: lines('prohibit', 'bold'),
  securityTime: { box: grid, shapes: [{ d: `${outline('shield', 'regular')}${inset('clock', 'bold', 0.44, 128, 120)}`, fill: 'line' }] },
  feedBack: own('0 0 20 20', [
    {
      d: write(
        place(
          parse(
            'M216 48H40a16 16 0 0 0-16 16v160a15.85 15.85 0 0 0 9.24 14.5A16.1 16.1 0 0 0 40 240a15.9 15.9 0 0 0 10.25-3.78l.09-.07L83 208h133a16 16 0 0 0 16-16V64a16 16 0 0 0-16-16m0 144H80a8 8 0 0 0-5.23 1.95L40 224V64h176z',
          ),
          20 / 256,
        ),
        2,
      ),
    },
    {
      d: write(
        place(
          parse('M88 112a8 8 0 0 1 8-8h64a8 8 0 0 1 0 16H96a8 8 0 0 1-8-8m0 32a8 8 0 0 1 8-8h64a8 8 0 1 1 0 16H96a8 8 0 0 1-8-8z'),
          20 / 256,
        ),
        2,
      ),
    },
  ]),

  // Saving and reactions
  bookmarkOutline: lines('bookmark-simple'),
  bookmarkFull: solid('bookmark-simple'),
  bookmarkDouble: lines('bookmarks-simple'),
  heartFull: tab(filled24(outline('heart', 'fill'))),
  heartOutline: lines('heart'),
  like: lines('thumbs-up'),
  dislike: lines('thumbs-down'),
  star: solid('star'),
  starCircleOutline: {
    box: grid,
    shapes: [{ d: `${outline('circle', 'regular')}${inset('star', 'regular', 0.56, 128, 126)}`, fill: 'line' }],
  },

  // Media
  play: solid('play'),
  pause: solid('pause'),
  playCircle: solid('play-circle'),
  videoPlay: lines('monitor-play'),
  headphone: own('0 0 12 12', [
    { d: 'M6 1A5 5 0 0 0 1 6v1.5h1V6a4 4 0 0 1 8 0v1.5h1V6A5 5 0 0 0 6 1z', fill: 'fill' },
    {
      d: 'M1 6.5h1.5a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1zm10 0H9.5a1 1 0 0 0-1 1v2a1 1 0 0 0 1 1h.5a1 1 0 0 0 1-1z',
      fill: 'fill',
    },
  ]),
  radio: own('0 0 24 24', [
    { d: 'M12 2.25a9.75 9.75 0 1 0 0 19.5 9.75 9.75 0 1 0 0-19.5zm0 1.5a8.25 8.25 0 1 1 0 16.5 8.25 8.25 0 1 1 0-16.5z', fill: 'green' },
    { d: 'M12 7a5 5 0 1 0 0 10 5 5 0 1 0 0-10z', fill: 'green' },
  ]),

  // Jobs, companies and career
  briefcase: solid('briefcase'),
  briefcaseOutline: lines('briefcase'),
  building2: lines('buildings'),
  directorBox: lines('user-rectangle'),
  education: lines('graduation-cap'),
  documentText: lines('file-text'),
  menuBoard: lines('notebook'),
  itemList: lines('list'),
  bulkTask: lines('list-checks'),
  element3: lines('squares-four'),
  ranking: lines('ranking'),
  favoriteChart: lines('presentation-chart'),
  crown: solid('crown-simple'),
  diamond: solid('sketch-logo'),
  badge: own('0 0 24 24', [{ ...filled24(outline('seal-check', 'fill')), stroke: 'fill', width: 0.4 }]),
  coin: lines('coins'),
  dollar: own('0 0 24 24', [
    {
      d: on24('M112 32a96 96 0 1 0 0 192 96 96 0 1 0 0-192zm0 14a82 82 0 1 1 0 164 82 82 0 1 1 0-164z'),
      fill: 'fill',
      stroke: 'fill',
      width: 0.2,
    },
    filled24(inset('currency-dollar', 'bold', 0.62, 112, 128)),
    filled24('M184 39a7.5 7.5 0 0 0-5 14 80 80 0 0 1 0 150 7.5 7.5 0 0 0 5 14 95 95 0 0 0 0-178z'),
  ]),
  dollarCircleOutline: lines('currency-circle-dollar'),
  calculator: tab(filled24(outline('calculator', 'fill'))),
  ticket: own('0 0 24 24', [
    filled24(
      'M232 104a8 8 0 0 0 8-8V64a16 16 0 0 0-16-16H32a16 16 0 0 0-16 16v32a8 8 0 0 0 8 8 24 24 0 0 1 0 48 8 8 0 0 0-8 8v32a16 16 0 0 0 16 16h192a16 16 0 0 0 16-16v-32a8 8 0 0 0-8-8 24 24 0 0 1 0-48zm-8 63.2V192H32v-24.8a40 40 0 0 0 0-78.4V64h192v24.8a40 40 0 0 0 0 78.4z',
    ),
    filled24(inset('star', 'fill', 0.36, 128, 128)),
  ]),
  flag: lines('flag'),
  boldFlag: solid('flag'),
  home: lines('house'),

  // Places and time
  location: solid('map-pin'),
  locationOutline: lines('map-pin'),
  outlineLocation: lines('map-pin-simple-area'),
  map: lines('map-trifold'),
  mapWithFlag: lines('map-pin-area'),
  compass: lines('compass'),
  clock: solid('clock'),
  outlineClock: lines('clock'),
  clockOutline: lines('clock'),
  timer: lines('timer'),
  calendarLine: lines('calendar-blank'),
  calendarTick: lines('calendar-check'),

  // Messages and notices
  message: lines('chat-circle-dots'),
  message2: lines('chat-text'),
  message3: solid('chat-circle-dots'),
  notification: lines('bell'),
  notificationBing: lines('bell-ringing'),
  call: lines('phone'),

  // Other
  bolt: solid('lightning'),
  handWave: lines('hand-waving'),
  sparkles: solid('sparkle'),
  mimzoAI: {
    box: grid,
    shapes: [
      {
        d: 'M28 164c0-18 6-34 17-45a36 36 0 1 1 62-43h18a36 36 0 1 1 62 43c11 11 17 27 17 45 0 42-36 62-88 62s-88-20-88-62zM78 74a20 20 0 1 0 0 40 20 20 0 1 0 0-40zm76 0a20 20 0 1 0 0 40 20 20 0 1 0 0-40zM82 158a7 7 0 0 0-4 10c18 24 58 24 76 0a7 7 0 0 0-10-9c-14 14-42 14-56 0a7 7 0 0 0-6-1z',
        fill: 'fill',
      },
      { d: 'M82 84a10 10 0 1 0 0 20 10 10 0 1 0 0-20zm68 0a10 10 0 1 0 0 20 10 10 0 1 0 0-20z', fill: 'fill' },
      { d: 'M222 10c3 17 9 23 26 26-17 3-23 9-26 26-3-17-9-23-26-26 17-3 23-9 26-26z', fill: 'fill' },
    ],
  },
};
