const grades = ['byte', 'kb', 'mb', 'gb', 'tb'] as const;

type FileSizeGrade = (typeof grades)[number];

/** A number of bytes in the unit that people read best */
export function mapFileSize(bytes: number): { value: number; grade: FileSizeGrade } {
  let value = bytes;
  let divisions = 0;
  while (value >= 1024 && divisions < grades.length - 1) {
    value = Math.round(value / 1024);
    divisions += 1;
  }
  return { value, grade: grades[divisions]! };
}
