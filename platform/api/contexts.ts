/** What a caller may ask of the link chain for one operation */
export type OperationContext = {
  headers?: Record<string, string>;
  /** Whether to ask as nobody in particular */
  ignoreTargeting?: boolean;
  /** Whether to ask without the user's token */
  ignoreAuthorization?: boolean;
  /** Whether a refused token is an error: for operations that renew or obtain tokens themselves */
  ignoreRenewal?: boolean;
  /**
   * Whether only a whole answer of the backend will do, for what is kept or counted. What is shown takes whatever has come, and
   * what the device knows.
   */
  needsAll?: boolean;
  /** Called when the device answers for a backend that keeps silent, whose own answer may still come. */
  onKnown?: () => void;
  /** Id of the login in whose session the operation was first sent */
  login?: string;
  /** Key of the person who sent it */
  owner?: string;
  /** When the operation was sent, as the link chain notes by itself */
  sentAt?: number;
};

/** To set both flags, hand the context of one maker to the other: merged options keep only the last context. */
export const makeIgnoreTargetingContext = (context?: OperationContext) => ({ context: { ignoreTargeting: true, ...context } });
export const makeIgnoreAuthorizationContext = (context?: OperationContext) => ({ context: { ignoreAuthorization: true, ...context } });

export const originHeader = (url: string): { origin: string } => ({ origin: new URL(url).origin });
