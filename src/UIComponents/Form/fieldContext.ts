import { createContext } from 'react';
import type { Text } from 'react-native';

type Field = { label?: string; required?: boolean; error?: string };
/** What screen readers say of the field within: its name, whether it must be filled in, and what is wrong with it. */
export const FieldContext = createContext<Field>({});
export const hintOf = ({ required, error }: Field) => error || (required ? 'Bắt buộc' : undefined);

/** The messages that a form shows, in their order. */
export const FaultsContext = createContext(new Set<Text>());
