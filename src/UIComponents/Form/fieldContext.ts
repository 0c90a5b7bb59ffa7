import { createContext } from 'react';
import type { View } from 'react-native';

/** What screen readers say of the field within: its name, and what is wrong with it. */
export const FieldContext = createContext<{ label?: string; error?: string }>({});

/** The fields of a form that show a message, in their order. */
export const FaultsContext = createContext(new Set<View>());
