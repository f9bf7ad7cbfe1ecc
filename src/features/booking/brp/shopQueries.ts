/*
 * Reads what a gym sells, the free times and staff of a service, and what the member already
 * holds, through the shared cache. The product lists depend on the home gym, so they run in two
 * steps: first the customer, then the products of that customer's gym. The other hooks ask at
 * once, with the ids that the caller hands them.
 */
import { BrpShopService } from '@/api/booking/BrpShopService';
import { brpTime } from '@/api/booking/brpTime';
import { addDays, type Day } from '@/lib/days';
import { useCustomerQuery } from './queries';
import { useBrpQuery } from './useBrpQuery';

/** What the member's own gym sells in a category. Until that gym is known, its states are those of finding it out. */
function useHomeGymQuery<Data>(
  name: string,
  webCategory: number,
  read: (webCategory: number, gym: number) => Promise<Data>,
) {
  const customer = useCustomerQuery();
  const businessUnit = customer.data?.businessUnit?.id;
  const products = useBrpQuery({
    key: [name, webCategory, businessUnit],
    ask: businessUnit === undefined ? null : () => read(webCategory, businessUnit),
  });
  // A read that waits reports neither loading nor failure, so the customer's states stand in for
  // it, and a refresh then asks for the customer again.
  const { loading, failed, onRefresh } = businessUnit === undefined ? customer : products;
  return { data: products.data, loading, failed, onRefresh, businessUnit };
}

export const useServicesQuery = (webCategory: number) =>
  useHomeGymQuery('serviceProducts', webCategory, BrpShopService.services);

export const useValuecardsQuery = (webCategory: number) =>
  useHomeGymQuery('valuecardProducts', webCategory, BrpShopService.valuecardProducts);

export const useServiceQuery = (serviceId: number) =>
  useBrpQuery({ key: ['serviceProduct', serviceId], ask: () => BrpShopService.service(serviceId) });

/** The free times of a week, by its Monday. */
export const useServiceProductSuggestionsQuery = (serviceId: number, businessUnit: number, monday: Day) =>
  useBrpQuery({
    key: ['serviceProductSuggestions', serviceId, monday],
    // Seven days on from Monday the 21st is the 28th, so the span covers the seven columns of
    // `columnsOf`.
    ask: () => BrpShopService.freeTimes(serviceId, businessUnit, brpTime(monday), addDays(monday, 7)),
  });

export const useServiceProductResourcesQuery = (serviceId: number, businessUnit: number) =>
  useBrpQuery({
    key: ['serviceProductResources', serviceId],
    ask: () => BrpShopService.resources(serviceId, businessUnit),
  });

export const useServiceBookingsQuery = () => useBrpQuery({ key: ['serviceBookings'], ask: BrpShopService.bookings });

export const usePaymentMethodsQuery = (businessUnit: number) =>
  useBrpQuery({ key: ['paymentmethods'], ask: () => BrpShopService.paymentMethods(businessUnit) });

/**
 * `useOrder` takes this entry straight from the cache before a payment, to note the cards already
 * held: key and data must suit both.
 */
export const useCustomerValuecardsQuery = () => useBrpQuery({ key: ['valuecards'], ask: BrpShopService.valuecards });
