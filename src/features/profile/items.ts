import { holds } from '#/services/utilities/isEqual';
import type { ItemChange, ProfileItems, ProfileSection } from './model';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Where an opened item stands in a list that may have changed since; -1 when that cannot be told. */
function positionOf<Item extends object>(list: Item[], { item, at = -1, of }: { item: Item; at?: number; of?: number }) {
  const id = 'id' in item && item.id;
  if (id) return list.findIndex(other => 'id' in other && String(other.id) === String(id));
  if (isSame(list[at], item)) return at;
  const equal = list.findIndex(other => isSame(other, item));
  return equal < 0 && list.length === of && at < of ? at : equal;
}

/** The section's list after a change of one item, or nothing when that item is no longer there. */
export function withChange<Section extends ProfileSection>(list: ProfileItems[Section][], { item, opened, isFirst }: ItemChange<Section>) {
  const added = item ? [item] : [];
  if (!opened && item && list.some(stored => holds(stored, item))) return list;
  if (!opened) return isFirst ? [...added, ...list] : [...list, ...added];
  const at = positionOf(list, opened);
  return at < 0 ? undefined : [...list.slice(0, at), ...added, ...list.slice(at + 1)];
}
