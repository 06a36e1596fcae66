/** One subscription. `args` holds the payload of the notice being delivered. */
export interface Notice<T = unknown> {
  readonly name: string;
  args?: T;
}

type Handler = (notice: Notice) => void;

interface Subscription extends Notice {
  handler: Handler;
  receiver: unknown;
}

/** Notices by name. The same handler and receiver subscribe once, however often they ask. */
export class EventBus {
  #subscriptions = new Map<string, Subscription[]>();

  on(name: string, handler: Handler, receiver?: unknown): void {
    const list = this.#subscriptions.get(name) ?? [];
    if (!list.some((one) => one.handler === handler && one.receiver === receiver)) {
      this.#subscriptions.set(name, [...list, { name, handler, receiver }]);
    }
  }

  off(name: string, handler: Handler, receiver?: unknown): void {
    const list = this.#subscriptions.get(name) ?? [];
    this.#subscriptions.set(
      name,
      list.filter((one) => one.handler !== handler || one.receiver !== receiver),
    );
  }

  /** Runs the handlers at once; who subscribes or leaves meanwhile counts from the next notice on. */
  emit(name: string, args?: unknown): void {
    for (const one of this.#subscriptions.get(name) ?? []) {
      one.args = args;
      one.handler.call(one.receiver, one);
    }
  }
}
