import type { ImageSourcePropType } from 'react-native';
import { OptionChips } from './OptionChips';

type Table<Value> = { readonly [code: number]: Value | undefined };
type TypeChipsProps = {
  labels: Table<string>;
  pictures: Table<ImageSourcePropType>;
  pictureSize: number;
  value?: number;
  onChange: (type: number) => void;
};

/** The kinds that an item can be of, each with its picture. */
export const TypeChips = ({ labels, pictures, ...chips }: TypeChipsProps) => (
  <OptionChips
    {...chips}
    options={Object.entries(labels).flatMap(([code, label]) => {
      const picture = pictures[Number(code)];
      return label && picture ? [{ value: Number(code), label, picture }] : [];
    })}
  />
);
