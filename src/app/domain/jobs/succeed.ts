import { HttpStatus } from '../../core/common/http-status';
import type { RpcAnswer } from '../../core/transport/rpc-answer';

/** The fields of an answer, or a failure with the words of the backend: only "OK" is a success. */
export function succeed<Fields extends object>(answer: RpcAnswer<Fields>): Fields {
  if (answer.status === HttpStatus.OK) return answer;
  throw new Error(answer.message ?? answer.statusText);
}
