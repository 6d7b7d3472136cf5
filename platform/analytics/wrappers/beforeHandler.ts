/** Starts a report and runs the component's own handler at once, whatever becomes of the report. */
export const beforeHandler =
  <Details extends unknown[], Result>(
    report: (...details: NoInfer<Details>) => unknown,
    handler?: ((...details: Details) => Result) | null,
  ) =>
  (...details: Details): Result | undefined => {
    try {
      void report(...details);
    } catch (error) {
      console.warn('An analytics event is not sent', error);
    }
    return handler?.(...details);
  };
