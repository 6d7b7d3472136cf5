import { StyleSheet } from 'react-native';
import { TextArea } from '@/platform/components/elementary/TextArea';
import { TextField, type TextFieldProps } from './TextField';

export const FormikTextAreaField = ({ style, ...props }: TextFieldProps) => (
  <TextField {...props} Entry={TextArea} style={[styles.entry, style]} />
);

const styles = StyleSheet.create({ entry: { width: '100%' } });
