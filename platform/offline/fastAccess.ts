/** The local addresses of downloaded files by their keys, kept in memory because screens ask while they render */
export const fastAccess: Partial<Record<string, string>> = {};
