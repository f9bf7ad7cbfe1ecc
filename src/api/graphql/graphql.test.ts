import { gql } from '@apollo/client';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { logout } from '@/store/signIn/actions';
import { serverCache } from '../serverCache';
import { initApollo } from './apollo';
import { BrpGraphqlClient } from './BrpGraphqlClient';

const query = gql`{ service }`;
const ask = async (clientName?: string) =>
  (await initApollo().query<{ service: string }>({ query, context: { clientName }, fetchPolicy: 'network-only' })).data
    ?.service;

test.each([
  ['pelno', 'pelno'],
  ['zezo', 'zezo'],
  [undefined, 'chain'],
])('the client name %j reaches the %s endpoint with a token that it takes', async (clientName, service) => {
  await signedInStore();
  expect(await ask(clientName)).toBe(service);
});

test('a token that was ended is renewed once, and what it was refused for is sent again', async () => {
  await signedInStore();
  await sandbox.expireTokens();
  expect(await ask()).toBe('chain');
  expect(await sandbox.requests('oauth/token')).toHaveLength(2);

  const errors = [{ message: 'No', errorType: 'UnauthorizedException' }];
  await sandbox.rule({ path: 'graphql/pelno', body: { errors }, times: 2 });
  await expect(ask('pelno')).rejects.toThrow('No');
});

test('a refused gamification token loads the user again', async () => {
  await signedInStore();
  const errors = [{ message: 'No', extensions: { serviceName: 'zezo-api', code: 'UNAUTHORIZED' } }];
  await sandbox.rule({ path: 'graphql/zezo', body: { errors } });
  await expect(ask('zezo')).rejects.toThrow();
  await eventually(async () => expect(await sandbox.requests('user/me$')).toHaveLength(2));
});

test('the booking front gives its data without gaps, and fails on GraphQL errors', async () => {
  await signedInStore();
  await sandbox.rule({ path: 'brp_graphql', body: { data: { classes: [{ staff: [null, 'Ada'] }, null] } } });
  await sandbox.rule({ path: 'brp_graphql', body: { data: { classes: [] }, errors: [{ message: 'No' }] } });
  expect(await BrpGraphqlClient.request('{ classes }')).toEqual({ classes: [{ staff: ['Ada'] }] });
  await expect(BrpGraphqlClient.request('{ classes }')).rejects.toThrow();
});

test('a sign-out empties every cache', async () => {
  const { dispatch } = await signedInStore();
  const { client } = await import('./chainClient');
  await Promise.all([ask('pelno'), client.hydrated().then(() => client.query({ query }))]);
  serverCache.setQueryData(['classes'], ['Spinning']);
  const held = () => [
    initApollo().readQuery({ query }),
    client.readQuery({ query }),
    serverCache.getQueryData(['classes']),
  ];
  expect(held().filter(Boolean)).toHaveLength(3);

  await dispatch(logout());
  expect(held().filter(Boolean)).toEqual([]);
});
