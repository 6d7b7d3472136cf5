/** How many values follow each operation of React Native's animations, in their order from 1 on */
const lengths = [2, 2, 1, 1, 1, 2, 2, 3, 1, 2, 2, 1, 1, 2, 2, 1, 1, 3, 3, 1, 1];
const [START, STOP, GET_VALUE] = [8, 9, 3];

/** Motion that ends as soon as it has begun */
export function createMotion(emit: (event: string, data: unknown) => void) {
  const running = new Map<unknown, unknown>();
  const end = (animationId: unknown, finished: boolean) => {
    if (!running.has(animationId)) return;
    emit('onNativeAnimatedModuleAnimationFinished', [{ animationId, finished, value: running.get(animationId) }]);
    running.delete(animationId);
  };
  return {
    queueAndExecuteBatchedOperations(operations: unknown[]) {
      for (let index = 0; index < operations.length;) {
        const operation = operations[index] as number;
        const length = lengths[operation - 1]!;
        const [id, , config] = operations.slice(index + 1, index + 1 + length);
        index += 1 + length;
        if (operation === START) {
          running.set(id, (config as { toValue?: number }).toValue ?? 0);
          setTimeout(() => end(id, true), 5);
        }
        if (operation === STOP) end(id, false);
        if (operation === GET_VALUE) emit('onNativeAnimatedModuleGetValue', { tag: id, value: 0 });
      }
    },
  };
}
