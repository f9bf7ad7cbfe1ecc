/** The steps of a stretch of time, which is a whole day on a phone. */
export interface StepSample {
  end: Date;
  steps: number;
}

const STEPS = 'HKQuantityTypeIdentifierStepCount';

const kit = () => import('@kingstinct/react-native-healthkit');

/** Asks the member for leave to read their steps. Apple does not tell the answer: after a no, there are none. */
export const requestStepAccess = async (): Promise<boolean> => (await kit()).requestAuthorization({ toRead: [STEPS] });

/** Apple Health's own sums, because phone and watch both count the same steps. `start` is a midnight. */
export async function readDailySteps(start: Date, end: Date): Promise<StepSample[]> {
  const { queryStatisticsCollectionForQuantity } = await kit();
  const filter = { date: { startDate: start, endDate: end } };
  const days = await queryStatisticsCollectionForQuantity(STEPS, ['cumulativeSum'], start, { day: 1 }, { filter });
  // A walk over the first midnight also gives the day before, with no other steps than its own.
  return days.flatMap(({ startDate, endDate, sumQuantity }) =>
    startDate && endDate && sumQuantity && startDate >= start
      ? { end: endDate, steps: Math.round(sumQuantity.quantity) }
      : [],
  );
}

/** Calls back whenever there are new steps, until the returned function is called. */
export async function onNewSteps(listener: () => void): Promise<() => void> {
  const subscription = (await kit()).subscribeToChanges(STEPS, listener);
  return () => void subscription.remove();
}
