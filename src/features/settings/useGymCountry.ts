import { useQuery } from '@apollo/client/react';
import { client } from '@/api/graphql/chainClient';
import { CENTERS_QUERY } from '@/api/gym/centersQuery';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';

/** The country of the member's home gym. Sweden until the gyms are known, and when that one is not among them. */
export function useGymCountry() {
  const externalId = useAppSelector((state) => selectUser(state).external_connections?.fendra?.external_id ?? null);
  const homeGym = useAppSelector((state) => state.fendraPersistent.fendraUser.person?.personId?.center);
  const { data, previousData, loading } = useQuery(CENTERS_QUERY, {
    client,
    variables: { externalId },
    fetchPolicy: 'cache-and-network',
  });
  // They are asked for again at each return to the app, which must not take down a page that is open.
  const gyms = data ?? previousData;
  const center = homeGym ? gyms?.userCenters?.find(({ centerId }) => centerId === String(homeGym)) : undefined;
  return { gymCountry: center?.country ?? 'SE', loading: loading && !gyms };
}
