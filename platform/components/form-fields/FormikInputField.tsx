import { StyleSheet } from 'react-native';
import { Input } from '../elementary/Input';
import { TextField, type TextFieldProps } from './TextField';

export const FormikInputField = ({ style, styleWrapper, ...props }: TextFieldProps) => (
  <TextField {...props} Entry={Input} style={[styles.entry, style]} styleWrapper={[styles.wrapper, styleWrapper]} />
);

const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  entry: { width: '100%', minHeight: 38 },
});
