/** A picked file that is no photo, or one of a kind that this device doesn't know */
export class UnreadablePhoto extends Error {
  readonly fileName: string;

  constructor(fileName: string, cause: unknown) {
    super(`No photo: ${fileName}`, { cause });
    this.fileName = fileName;
  }
}
