import type { FieldErrors, FieldValues, Resolver } from 'react-hook-form';
import { z } from 'zod';

/** What a field must be, or a function that tells it from the form's values */
type FieldRule = z.ZodType | ((values: Record<string, unknown>) => z.ZodType);

/**
 * Composes the rules of a form's fields. Each field shows the message of its first rule that fails; a field that was
 * emptied counts as absent, and fields without a rule pass.
 */
export const formResolver =
  <Values extends FieldValues>(rules: { [Name in keyof Values]?: FieldRule }): Resolver<Values> =>
  async (values) => {
    const names = [...Object.keys(values), ...Object.keys(rules)];
    // The schema sees every field, or it would pass over rules of those that are missing.
    const filled = Object.fromEntries(names.map((name) => [name, values[name] === '' ? undefined : values[name]]));
    const fields = Object.entries(rules as Record<string, FieldRule>).map(([name, rule]) => [
      name,
      typeof rule === 'function' ? rule(filled) : rule,
    ]);
    const { error } = await z.object(Object.fromEntries(fields) as z.ZodRawShape).safeParseAsync(filled);
    if (!error) return { values, errors: {} };

    const errors: Record<string, { type: string; message: string }> = {};
    for (const { path, code, message } of error.issues) errors[String(path[0])] ??= { type: code, message };
    return { values: {}, errors: errors as FieldErrors<Values> };
  };
