import type { Facility } from './BranchStore';

export interface FacilityCategoryGroup {
  title: string;
  facilityCategoryId: number;
  facilities: Pick<Facility, 'facilityId' | 'imageUrl' | 'name'>[];
}

/** The facilities by their categories, in the order of the categories' ids. */
export function restructureFacilities(facilities: Facility[]): FacilityCategoryGroup[] {
  const groups = new Map<number, FacilityCategoryGroup>();
  for (const { facilityCategory, facilityId, imageUrl, name } of facilities) {
    const { facilityCategoryId = 0, title = '' } = facilityCategory ?? {};
    const group = groups.get(facilityCategoryId) ?? { title, facilityCategoryId, facilities: [] };
    group.facilities.push({ facilityId, imageUrl, name });
    groups.set(facilityCategoryId, group);
  }
  return [...groups.values()].sort(
    (one, other) => one.facilityCategoryId - other.facilityCategoryId,
  );
}
