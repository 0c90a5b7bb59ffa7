import { useRef } from 'react';
import { profileTabs } from './tabs';

/** Where the sections stand. The places of a tab outlive its content. */
export function useScrollToSectionProfile() {
  const offsets = useRef(new Map<string, number>());
  return {
    onLayout: (section: string, y: number) => void offsets.current.set(section, y),
    getOffsetYOfSection: (section: string) => offsets.current.get(section),
    getTabIndexOfSection: (section: string) =>
      profileTabs.findIndex(({ name, sections }) => name === section || sections.some(other => other.name === section)),
  };
}
