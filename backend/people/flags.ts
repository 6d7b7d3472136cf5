import type { FlagStatus, FlagType } from '../../platform/api/generated/schema.ts';

/** Who has set a flag on what. To follow somebody is a flag on that person. */
export class Flags {
  #holders = new Map<string, Set<string>>();

  /** The ids of those who have set it, the latest last. */
  holders(type: FlagType, uuid: string): Set<string> {
    const key = `${type} ${uuid}`;
    const known = this.#holders.get(key) ?? new Set();
    this.#holders.set(key, known);
    return known;
  }

  set(type: FlagType, uuid: string, userId: string, isSet: boolean) {
    const holders = this.holders(type, uuid);
    if (isSet) holders.add(userId);
    else holders.delete(userId);
  }

  status(type: FlagType, uuid: string, userId: string): FlagStatus {
    const holders = this.holders(type, uuid);
    return { __typename: 'FlagStatus', uuid, flagged: holders.has(userId), count: holders.size };
  }
}
