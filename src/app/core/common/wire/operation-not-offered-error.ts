/** A country's service lacks what was asked of it. Callers end quietly. */
export class OperationNotOfferedError extends Error {
  override readonly name = 'OperationNotOfferedError';
}
