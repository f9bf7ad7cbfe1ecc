/*
 * Gives screens the gym's units, web categories and classes, and the member's own record and
 * bookings, as cached reads. Each hook pairs a cache key with a call to the booking services and
 * leaves loading, failure and retries to `useBrpQuery`. Where an input may still be missing, a
 * null `ask` holds the read back.
 */
import { BrpClassService, BrpUnitService, type ClassSearch } from '@/api/booking/classServices';
import { selectBrpCustomerId } from '@/store/booking/brp/credentials';
import { useAppSelector } from '@/store/hooks';
import { useBrpQuery } from './useBrpQuery';

export const useBusinessUnitsQuery = () => useBrpQuery({ key: ['businessUnits'], ask: BrpUnitService.businessUnits });

export const useBusinessUnitsResourcesQuery = (businessUnitId: number) =>
  useBrpQuery({
    key: ['businessUnitResources', businessUnitId],
    ask: () => BrpUnitService.resources(businessUnitId),
  });

export const useWebCategoriesQuery = () => useBrpQuery({ key: ['webCategories'], ask: BrpUnitService.webCategories });

/** The member as the booking system knows them, with their home gym. */
export function useCustomerQuery() {
  const customerId = useAppSelector(selectBrpCustomerId);
  // The id serves only to hold one member's answer apart from another's: the request doesn't take
  // it, and goes out under null when there is none.
  return useBrpQuery({ key: ['customer', customerId ?? null], ask: BrpUnitService.customer, lasting: true });
}

/** The member's places in classes and queues. */
export const useBookingsQuery = () => useBrpQuery({ key: ['bookings'], ask: BrpClassService.bookings, keptMs: 60_000 });

/** Without a search, it waits. */
export const useGroupActivitiesQuery = (search: ClassSearch | undefined) =>
  useBrpQuery({
    key: ['groupActivities', search?.start, search?.end, search?.businessUnitIds.join(), search?.webCategory],
    ask: search ? () => BrpClassService.classes(search) : null,
  });

export const useGroupActivityQuery = (businessUnitId: number, activityId: number) =>
  useBrpQuery({
    key: ['groupActivity', activityId],
    ask: () => BrpClassService.oneClass(businessUnitId, activityId),
  });

/**
 * Without a product id nothing is asked and `data` stays undefined.
 */
export const useGroupActivityProductQuery = (businessUnitId: number, productId: number | undefined) =>
  useBrpQuery({
    key: ['groupActivityProduct', productId],
    ask: productId === undefined ? null : () => BrpClassService.product(businessUnitId, productId),
    lasting: true,
    keptMs: 3_600_000,
  });
