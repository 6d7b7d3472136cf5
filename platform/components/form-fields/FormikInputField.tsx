import { StyleSheet } from 'react-native';
import { Input } from '@/platform/components/elementary/Input';
import { TextField, type TextFieldProps } from './TextField';

export const FormikInputField = ({ style, ...props }: TextFieldProps) => (
  <TextField {...props} Entry={Input} style={[styles.entry, style]} />
);

const styles = StyleSheet.create({
  entry: { width: '100%', minHeight: 38 },
});
