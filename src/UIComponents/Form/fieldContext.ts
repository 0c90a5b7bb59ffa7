import { createContext } from 'react';
import type { View } from 'react-native';

type Field = { label?: string; required?: boolean; error?: string };
/** What screen readers say of the field within: its name, whether it must be filled in, and what is wrong with it. */
export const FieldContext = createContext<Field>({});
export const hintOf = ({ required, error }: Field) => error || (required ? 'Bắt buộc' : undefined);

/** The fields of a form that show a message, in their order. */
export const FaultsContext = createContext(new Set<View>());
