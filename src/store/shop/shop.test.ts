/*
 * Tests the shop's actions together with its reducers, against a sandbox service whose rules make
 * chosen requests fail, lose their answer or come late. A test signs a member in, dispatches
 * actions, and then compares the store, the alerts and the requests that the sandbox has received.
 * Where an answer is lost, the count of requests shows that nothing was done twice. The table at
 * the end names a request and an action for each loader.
 */
import { phone } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { ProductRecord } from '@/api/shop/records';
import { ShopService } from '@/api/shop/ShopService';
import { demoProgramIds } from '../../../sandbox/coaching/demoIds';
import { loadActiveCoachProduct } from '../coaching/activeProgram';
import { loadGroup } from '../groups/group/actions';
import { find, keep, type Latest } from '../latest';
import { storeIsSaved } from '../persistence';
import { loadPrograms } from '../workouts/hub/actions';
import { addShop, loadShop, loadShops, loadUserShops, removeShop, selectUserShop } from './channels/actions';
import { loadCoach, loadProduct, loadProducts, loadProductsByCategory, loadShopCoaches } from './products/actions';
import { deliverFreeProduct, planProduct, thankForPayment } from './products/delivery';
import {
  loadFeaturedCourses,
  loadFeaturedPrograms,
  loadFeaturedWorkouts,
  loadStoreFront,
  loadStorefrontSection,
} from './storefront/actions';
import {
  getChannelSearchSuggestions,
  loadCoachProductsByType,
  searchProductsByType,
  searchShop,
} from './storefront/searches';

const HARBOUR = 1;
const SPRING = 2;
const HARBOUR_CIRCUIT = 2005;
const HARBOUR_BOOTCAMP = 2007;

test('channels come in pages, of which none is taken twice', async () => {
  const store = await signedInStore();
  await store.dispatch(loadShops());
  // Both ask for the same page before either has arrived, so the second reply must not be appended
  // again. Equal numbers of shops and of distinct ids show that.
  await Promise.all([store.dispatch(loadShops(10)), store.dispatch(loadShops(10))]);
  const { shops, shopCount } = store.getState().shop;
  expect([shops.length, new Set(shops.map(({ id }) => id)).size]).toEqual([shopCount, shopCount]);
});

test("a category's pages go on after the products that its row brought", async () => {
  const { dispatch } = await signedInStore();
  const category = (await dispatch(loadProducts(108, 'workout')))?.categorys[0];
  const ids = category?.products.map(({ id }) => id) ?? [];
  // Each page names the offset of the next, and the loop ends when there is none. A page that
  // fails ends it too, and then the count at the end does not match.
  for (let next = category?.next_offset; next; ) {
    const page = await dispatch(loadProductsByCategory(108, 'workout', category?.id ?? 0, next));
    ids.push(...(page?.products.map(({ id }) => id) ?? []));
    next = page?.next_offset;
  }
  expect([ids.length, new Set(ids).size]).toEqual([category?.product_count, category?.product_count]);
});

test('a row of the store that has no products, such as a banner, is kept', async () => {
  const { dispatch } = await signedInStore();
  // The banner has no list of products at all, which must not get it dropped as unreadable.
  const banner = { id: 7, type: 'banner', title: 'Summer', product_type: 'course' };
  await sandbox.rule({ path: 'storefront/section', body: { result: [banner] } });
  expect(await dispatch(loadStorefrontSection('startpage'))).toMatchObject([banner]);
});

test('the list of channels ends where nothing new comes, also when one of them could not be read', async () => {
  const store = await signedInStore();
  await store.dispatch(loadShops());
  const { shops, shopCount } = store.getState().shop;
  // The reply repeats the last channel held and adds an empty one that cannot be read. Nothing new
  // comes of it, so the count falls to the number held, or the list would go on asking.
  await sandbox.rule({ path: 'v7/shop$', body: { result: { shops: [shops[9], {}], shop_count: shopCount } } });
  expect(await store.dispatch(loadShops(shops.length))).toBeDefined();
  expect(store.getState().shop).toMatchObject({ shops, shopCount: shops.length });
});

test('a channel is added, selected and removed only when the service agrees', async () => {
  const store = await signedInStore('new@example.com');
  const shown = () => {
    const { userShops, selectedUserShopId } = store.getState().shop;
    return [userShops.map(({ id }) => id), selectedUserShopId];
  };
  // The failed request leaves both the list and the selection untouched, and the member gets one
  // alert.
  await sandbox.rule({ path: 'me/shop', status: 500 });
  expect(await store.dispatch(addShop(SPRING))).toBe(false);
  expect([shown(), phone.alerts.length]).toEqual([[[], null], 1]);

  await store.dispatch(addShop(SPRING));
  await store.dispatch(addShop(HARBOUR));
  // The channel added last comes first and is the selected one: 2 and then 1 gives the list 1, 2
  // with 1 selected.
  expect(shown()).toEqual([[HARBOUR, SPRING], HARBOUR]);
  // A choice among held channels outlives a reload.
  store.dispatch(selectUserShop(SPRING));
  await store.dispatch(loadUserShops());
  // Harbour is first but was held before the reload, so it is not new and the selection stays with
  // Spring.
  expect(shown()).toEqual([[HARBOUR, SPRING], SPRING]);

  await sandbox.rule({ path: 'me/shop', drop: true });
  expect(await store.dispatch(removeShop(SPRING))).toBe(false);
  expect(shown()).toEqual([[HARBOUR, SPRING], SPRING]);
  await store.dispatch(removeShop(SPRING));
  // With the selected channel gone, the selection passes to the first that is left.
  expect(shown()).toEqual([[HARBOUR], HARBOUR]);
  // A list that was on its way meanwhile brings nothing back.
  await sandbox.rule({ path: 'me/shop$', delayMs: 300, afterwards: true });
  // This list is asked for while Harbour is still there, and its reply is held back for 300 ms.
  // The removal claims the same place meanwhile, so the late reply must not be stored.
  const late = store.dispatch(loadUserShops());
  await store.dispatch(removeShop(HARBOUR));
  await late;
  expect(shown()).toEqual([[], null]);
});

/**
 * Asks the service directly, so the tests get a product as it is before they change anything. It
 * throws on a failure, which keeps a test from going on without a product.
 */
const product = async (id: number): Promise<ProductRecord> => {
  const { dispatch } = await signedInStore('new@example.com');
  const { error, payload } = await callApi(dispatch, ShopService.getProduct(id));
  if (error) throw payload;
  return payload.result.product;
};

test("no page that takes a payment is left on the phone, since its address may hold a key to the member's pages", async () => {
  const store = await signedInStore();
  const program = await store.dispatch(loadActiveCoachProduct(demoProgramIds.accepted));
  await store.dispatch(loadProducts(HARBOUR, 'program'));
  await store.dispatch(loadFeaturedPrograms('newest'));
  const key = store.getState().home.user.preferences.webview_token;
  // The key has to be in the store first, or its absence from the phone would prove nothing.
  expect(JSON.stringify(store.getState().shop)).toContain(key);
  // Saving goes on in the background, so the storage is read only once it is done.
  await storeIsSaved();
  const saved = [...phone.storage.values()].join();
  // That these two are found shows that the products and the program were saved, and only the
  // payment pages left out.
  expect(saved).toContain('495');
  expect(saved).toContain(program?.product);
  expect(saved).not.toContain(key);
  expect(saved).not.toContain(program?.payment_link);
});

test('a free product whose answer was lost is handed out once, and its card says that the member has it', async () => {
  const bootcamp = await product(HARBOUR_BOOTCAMP);
  const { dispatch, getState } = await signedInStore('new@example.com');
  await dispatch(loadProducts(HARBOUR, 'course'));
  // The service handles the purchase, but its answer is lost. The first attempt therefore fails,
  // and the second finds the product purchased and does not ask for it again.
  await sandbox.rule({ path: 'purchase', drop: true, afterwards: true });
  expect(await dispatch(deliverFreeProduct(bootcamp))).toBe(false);
  expect(await dispatch(deliverFreeProduct(bootcamp))).toBe(true);
  expect(await sandbox.requests('purchase')).toHaveLength(1);
  expect(await dispatch(loadProduct(bootcamp.id))).toMatchObject({ purchased: true });
  const cards = getState().shop.shopProducts.flatMap(({ value }) =>
    value.categorys.flatMap(({ products }) => products),
  );
  // The cards were loaded before the purchase and not since. The mark comes from the loaded
  // product, which the reducer copies to its cards.
  expect(cards.find(({ id }) => id === bootcamp.id)?.purchased).toBe(true);
});

test('a bootcamp takes those who get it into its group', async () => {
  const bootcamp = await product(HARBOUR_BOOTCAMP);
  const { dispatch, getState } = await signedInStore('new@example.com');
  await dispatch(deliverFreeProduct(bootcamp));
  await dispatch(loadPrograms(0));
  // The bootcamp is the new member's first program, and its group is found through that. An id of
  // 0 stands in when there is none, and the expectation then fails.
  const group = (await dispatch(loadActiveCoachProduct(getState().home.programs[0]?.id ?? 0)))?.social_group;
  expect(await dispatch(loadGroup(group?.id ?? 0))).toMatchObject({ name: bootcamp.name, is_member: true });
});

test('what a purchase opens for the member is asked for at once', async () => {
  const lesson = await product(HARBOUR_BOOTCAMP);
  const { dispatch } = await signedInStore('new@example.com');
  const looks = async () => (await sandbox.requests('GET .*user/me$')).length;
  // Signing in may have asked for the user already, so only the difference counts.
  const before = await looks();
  await dispatch(thankForPayment(lesson));
  // The user is loaded without being waited for, so the request may be seen only after the
  // dispatch has ended.
  await eventually(async () => expect(await looks()).toBe(before + 1));
});

test('planning a class hands it out first, and again after a failure for the same day', async () => {
  const lesson = await product(HARBOUR_CIRCUIT);
  const { dispatch } = await signedInStore('new@example.com');
  await sandbox.rule({ path: 'purchase', drop: true, afterwards: true });
  // The answer to the purchase is lost, so planning stops before it reaches the diary.
  expect(await dispatch(planProduct(lesson, '2030-01-01'))).toBe(false);
  await sandbox.rule({ path: 'template/plan|workout', method: 'POST', status: 500 });
  // This time the product is found to be handed out already, and it is the planning itself that
  // fails.
  expect(await dispatch(planProduct(lesson, '2030-01-01'))).toBe(false);
  // Only the second failure is an alert. The first one opens a lightbox that offers to try again.
  expect(phone.alerts).toHaveLength(1);
  const delivered = await dispatch(loadProduct(lesson.id));
  // The delivered product has a template, so it is planned directly, without being handed out
  // again.
  expect(delivered && (await dispatch(planProduct(delivered, '2030-01-01')))).toBe(true);

  // Three attempts at planning led to one purchase, and the diary holds the class once.
  expect(await sandbox.requests('purchase')).toHaveLength(1);
  const { error, payload } = await callApi(dispatch, GetActivitiesService.loadForDate('2030-01-01'));
  expect(!error && payload.result.diarynotations).toMatchObject([{ data: { title: lesson.name } }]);
});

test('a search within a shop is sorted by kind, and one for no equipment leaves out what needs some', async () => {
  const { dispatch } = await signedInStore();
  const found = await dispatch(searchShop(HARBOUR, 'harbour'));
  expect(found).toMatchObject({ courses: [{ name: 'Harbour bootcamp' }], workouts: [], coaches: [], shops: [] });
  const page = await dispatch(searchProductsByType('workout', 0, { equipment: false }));
  // Without this, an empty page would pass the next check, since every() is true of an empty list.
  expect(page?.products.length).toBeGreaterThan(0);
  expect(page?.products.every(({ prerequisites }) => prerequisites.length === 0)).toBe(true);
});

test('only the last few entries are kept, by ids that may be numbers or texts', () => {
  const held = Array.from({ length: 12 }, (_, id) => id).reduce<Latest<number>>(
    (all, id) => keep(all, id, id, 'x'),
    [],
  );
  // Of the twelve entries, eight are left. The text '11' finds the number 11, while 0, which was
  // added first, has been pushed out.
  expect([held.length, find(held, '11', 'x'), find(held, 0, 'x')]).toEqual([8, 11, undefined]);
});

// Each entry pairs an action with a pattern for the path of its request. The $ keeps longer paths
// out, so that 'v7/shop$' does not match the request for a single shop. The store front is loaded
// once beforehand, so its action runs with one already held.
testFaults({
  loadShops: { path: 'v7/shop$', action: () => loadShops() },
  loadShop: { path: 'v7/shop/1$', action: () => loadShop(HARBOUR) },
  loadUserShops: { path: 'me/shop', action: loadUserShops },
  loadProducts: { path: 'coachproduct/workout', action: () => loadProducts(HARBOUR, 'workout') },
  loadProductsByCategory: { path: 'v7/coachproduct', action: () => loadProductsByCategory(108, 'workout', 1, 6) },
  loadCoach: { path: 'v7/coach', action: () => loadCoach(901) },
  loadShopCoaches: { path: 'v7/coach', action: () => loadShopCoaches(HARBOUR) },
  loadStoreFront: { path: 'v7/storefront$', prepare: (s) => s.dispatch(loadStoreFront()), action: loadStoreFront },
  getChannelSearchSuggestions: { path: 'suggestions', action: () => getChannelSearchSuggestions(HARBOUR) },
  loadStorefrontSection: { path: 'section', action: () => loadStorefrontSection('startpage') },
  loadCoachProductsByType: { path: 'storefront/category', action: () => loadCoachProductsByType(1) },
  loadFeaturedCourses: { path: 'v7/coachproduct', action: () => loadFeaturedCourses('newest') },
  loadFeaturedPrograms: { path: 'v7/coachproduct', action: () => loadFeaturedPrograms('relevance') },
  loadFeaturedWorkouts: { path: 'v7/coachproduct', action: () => loadFeaturedWorkouts('newest') },
});
