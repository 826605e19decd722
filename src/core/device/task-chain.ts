/** Runs the steps of one store one at a time, in the order of request. A failed step fails its requester alone. */
export class SerialTaskChain {
  private last: Promise<unknown> = Promise.resolve();

  run<T>(step: () => T | Promise<T>): Promise<T> {
    const result = this.last.then(step);
    this.last = result.catch(() => {});
    return result;
  }
}
