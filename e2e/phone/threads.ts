/**
 * Turns a message port into a way to call functions in both directions. Each side numbers its own
 * calls and keeps their promises until an answer with the same number settles them. A message with
 * a name is a call to run here; one without is an answer.
 */
type Functions = Record<string, (...args: never[]) => unknown>;
type Message = { call: number; name?: string; args?: unknown[]; value?: unknown; error?: string };
type Port = { postMessage: (message: Message) => void; on: (event: 'message', hear: (message: Message) => void) => unknown };

/** Lets two threads call each other's functions: offers its own, and gives the way to those of the other one. */
export function connect(port: Port, functions: Functions) {
  const waiting = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>();
  let last = 0;

  async function answer({ call, name, args }: Message) {
    try {
      // Posting stands inside the try as well, so a result that cannot be copied comes back as an
      // error, as does a name that is not offered.
      port.postMessage({ call, value: await functions[name!]!(...(args as never[])) });
    } catch (error) {
      port.postMessage({ call, error: String(error) });
    }
  }

  port.on('message', (message) => {
    if (message.name) return void answer(message);
    const { resolve, reject } = waiting.get(message.call)!;
    waiting.delete(message.call);
    if (message.error === undefined) resolve(message.value);
    else reject(new Error(message.error));
  });
  return <Value>(name: string, ...args: unknown[]) =>
    new Promise<Value>((resolve, reject) => {
      waiting.set(++last, { resolve: resolve as (value: unknown) => void, reject });
      port.postMessage({ call: last, name, args });
    });
}
