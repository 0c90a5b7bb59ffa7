import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { SvgIcon } from '.';

type Props = Parameters<typeof SvgIcon>[0];

const draw = (props: Props) => {
  const { root } = render(<SvgIcon {...props} />);
  const shapes = root.findAll(part => typeof part.props.d === 'string' && typeof part.type !== 'string');
  return { box: StyleSheet.flatten(root.props.style), shapes: shapes.map(({ props: { fill, stroke } }) => ({ fill, stroke })) };
};

test.each([undefined, 'constructor', 'toString', 'Home'])('the unknown name %s takes no room', name => {
  const { box, shapes } = draw({ name, size: 30, style: { margin: 8 } });
  expect(box).toBeUndefined();
  expect(shapes).toEqual([]);
});

test('the size wins over the style, and 0 is a size', () => {
  // Drawings stand on whole points.
  const size = Math.trunc(moderateScale(24));
  expect(draw({ name: 'home', style: { width: 90, margin: 8 } }).box).toMatchObject({ width: size, height: size, margin: 8 });
  expect(draw({ name: 'home', size: 0 }).box).toMatchObject({ width: 0, height: 0 });
});

test.each<[string, Props, { fill?: string; stroke?: string }]>([
  ['a solid icon without a colour', { name: 'bookmarkFull' }, { fill: ColorEnum.secondary }],
  ['a line icon that is given a stroke only', { name: 'documentText', stroke: 'red' }, { fill: 'red' }],
  ['the back arrow, which ignores the colour', { name: 'arrowLeft', color: 'red' }, { fill: 'none', stroke: ColorEnum.secondary }],
  ['the back arrow with a stroke', { name: 'arrowLeft', stroke: 'white' }, { fill: 'none', stroke: 'white' }],
  ['the radio mark, which is always green', { name: 'radio', color: 'red' }, { fill: ColorEnum.green500 }],
  ['the pencil with an inside and an outline', { name: 'edit', color: 'white', stroke: 'green' }, { fill: 'white', stroke: 'green' }],
])('colours of %s', (_, props, paint) => {
  expect(draw(props).shapes[0]).toMatchObject(paint);
});
