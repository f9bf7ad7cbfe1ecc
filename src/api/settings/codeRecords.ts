import { listOf, maybe, type Shape } from '../shape';

/** Something that a code has connected the member to. */
export interface CodeConnection {
  type: string;
  name?: string | null;
  shop_id?: number;
}

export interface CodeRedemption {
  code_activated: boolean;
  connections?: CodeConnection[];
}

export const redemptionShape: Shape<CodeRedemption> = {
  connections: maybe(listOf({ type: maybe('text'), name: maybe('text') })),
};

/** How a code went: it was handled on the device, the service answered, or the request failed. */
export type CodeRedemptionResult = { internal: true } | { result: CodeRedemption } | Error;
