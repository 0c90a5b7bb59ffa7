import { render, screen } from '@testing-library/react-native';
import { Touchable } from './Touchable';

test.each([
  ['12 on every side', {}, 12],
  ['the same for a caller that passes none on', { hitSlop: undefined }, 12],
  ['what the caller says', { hitSlop: 0 }, 0],
])('the touch area is wider by %s', (_, given, expected) => {
  render(<Touchable testID="mark" {...given} />);
  expect(screen.getByTestId('mark').props.hitSlop).toBe(expected);
});
