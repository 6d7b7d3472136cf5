/** The date library of the calendar view, which takes its names of months and days from here */
declare module 'xdate' {
  type CalendarLocale = Record<'monthNames' | 'monthNamesShort' | 'dayNames' | 'dayNamesShort', string[]> & { today: string };
  const XDate: { locales: Record<string, CalendarLocale>; defaultLocale: string };
  export default XDate;
}
