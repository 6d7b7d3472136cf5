/*
 * Shows dropdown fields with a single choice, several choices, errors and a disabled state. Most
 * take their options from a fixed list in DropdownContextProvider; the brands come in pages from a
 * sample backend. The selected value is a string of ids joined by `|`, kept in Field or
 * PagedBrands and changed by the dropdown.
 */
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { DropdownContextProvider, DropdownField, Text } from '@/platform/components';
import type { DropdownFieldProps } from '@/platform/components/dropdown/DropdownField';
import { backendWith } from '@/platform/gallery/backendWith';
import { Example } from '@/platform/gallery/Example';
import { useBrandsPager } from '@/platform/workplace/pagers';

/**
 * Ids start at 1 while positions start at 0, so the brand with id 65 is at index 64.
 */
const brands = Array.from({ length: 70 }, (_, index) => ({ id: String(index + 1), name: `Brand ${index + 1}` }));
const backend = backendWith({
  // The key must equal the name of the operation, or backendWith answers with nulls. An offset of
  // 60 and a limit of 20 give the last ten brands, as slice stops at the end, while total stays
  // 70.
  PageOptionBrands: ({ page: { offset, limit } }) => ({
    nextPage: { items: brands.slice(offset, offset + limit), meta: { offset, limit, total: brands.length } },
  }),
});
const roles = ['Beauty advisor', 'Counter manager', 'Trainer for all shops, counters and department stores of the northern region'].map(
  (name, index) => ({ id: String(index), name }),
);

export const Dropdowns = () => (
  <>
    <Example name="DropdownField" note="single">
      <DropdownContextProvider data={{ items: roles }}>
        <Field field="role" placeholder="Role" selectionType="single" testID="role" />
      </DropdownContextProvider>
    </Example>
    <Example name="DropdownField" note="several, in pages, saved choices far down">
      <ApolloProvider client={backend}>
        <PagedBrands />
      </ApolloProvider>
    </Example>
    <Example name="DropdownField" note="long choice, errors, disabled">
      <DropdownContextProvider data={{ items: roles }}>
        <Field field="role" placeholder="Role" value="1|2" selectionType="multi" />
        <Field field="role" placeholder="Role" selectionType="single" errors="Please choose a role|It decides what you learn" />
        <Field field="role" placeholder="Role" value="0" selectionType="single" disabled />
      </DropdownContextProvider>
    </Example>
  </>
);

/**
 * The given value is just the start; afterwards the state counts, and a changed prop is not taken
 * over. The onChange is left out of the props because Field sets its own.
 */
function Field({ value: initial = '', ...props }: Omit<DropdownFieldProps, 'onChange'>) {
  const [value, setValue] = useState(initial);
  return <DropdownField {...props} value={value} onChange={setValue} style={{ marginTop: 16 }} />;
}

/**
 * A component of its own, so that its hook runs below the ApolloProvider and finds the sample
 * backend.
 */
function PagedBrands() {
  const [value, setValue] = useState('2|65');
  // The two brands are those of the saved value '2|65', passed as objects because the second is
  // far down the list. Change the value and these entries together.
  const data = useBrandsPager([brands[1]!, brands[64]!], true);
  return (
    <DropdownContextProvider data={data}>
      <DropdownField
        field="brands"
        placeholder="Brands"
        selectionType="multi"
        all="Select all"
        value={value}
        onChange={setValue}
        testID="brands"
      />
      <Text type="body-small" testID="brands-saved">
        {value}
      </Text>
    </DropdownContextProvider>
  );
}
