import { secureUri } from '@/platform/utils/text';

/** The local addresses of downloaded files by their keys, kept in memory because screens ask while they render */
export const fastAccess: Partial<Record<string, string>> = {};

/** Earlier versions kept files under http addresses, too; whoever looks for a file asks for the https one. */
export function setFastAccess(fileKey: string, address: string | undefined): void {
  if (address) fastAccess[secureUri(fileKey)] = address;
  else delete fastAccess[secureUri(fileKey)];
}
