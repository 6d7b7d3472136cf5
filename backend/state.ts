/** Everything that the sample backend knows. One backend holds one state, so that journeys run side by side. */
export type State = {
  /** Times in the state are relative to this moment, so that the sample content never ages. */
  startedAt: Date;
};

export function createState(): State {
  return { startedAt: new Date() };
}
