import { BrpGraphqlClient } from '../graphql/BrpGraphqlClient';
import { listOf, type Shape } from '../shape';

export const ASSETS = 'assets { reference type contentType contentUrl imageWidth imageHeight }';

/** Runs an operation of the booking system's front with one root field, and resolves to that field's value. */
export async function ask<Result>(field: string, document: string, variables: object, shape: Shape): Promise<Result> {
  const data = await BrpGraphqlClient.request<Record<string, Result>>(document, variables, { [field]: shape });
  return data[field] as Result;
}

/** The same for a list. */
export const askList = <Entry>(field: string, document: string, variables: object, entry: Shape<Entry>) =>
  ask<Entry[]>(field, document, variables, listOf(entry as Shape));
