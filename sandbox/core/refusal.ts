/** Thrown by a route; the caller gets it as the service's error body. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: number;

  constructor(status: number, code: number, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }

  toResponse(): Response {
    return Response.json(
      { status: 'error', error: { code: this.code, message: this.message } },
      { status: this.status },
    );
  }
}

export function refuse(status: number, code: number, message: string): never {
  throw new Refusal(status, code, message);
}

export const found = <T>(value: T | null | undefined, what: string): T => value ?? refuse(404, 404, `No such ${what}`);
