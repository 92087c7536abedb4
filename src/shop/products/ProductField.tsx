/*
 * Joins a field of the product form with its label and help text, and picks the input by `kind`.
 * The form comes from the context, so it must stand inside a `FormProvider`.
 */
import type { TextFieldProps } from '@mui/material/TextField'
import { useFormContext } from 'react-hook-form'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { useTexts } from '@/core/i18n/useTexts'
import { FormCode, FormMoney, FormNumber, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { WithHelp } from '@/core/ui/HelpLabel'
import type { ProductForm } from './productForm'

interface Props extends Pick<TextFieldProps, 'helperText' | 'multiline' | 'minRows' | 'autoFocus' | 'required'> {
  /**
   * Tied to the help texts: a field without an explanation does not compile.
   */
  name: keyof typeof productListTexts.english.fields
  label: string
  kind?: 'text' | 'code' | 'money' | 'number' | 'checkbox'
  /**
   * Gets no value; a handler reads what it needs from the form.
   */
  onChange?: () => void
}

/** A field of the product editor, with its explanation. */
export function ProductField({ name, label, kind = 'text', onChange, ...text }: Props) {
  const { fields: help } = useTexts(productListTexts)
  const { control } = useFormContext<ProductForm>()
  // Of the remaining text props, the money input takes only `required`, and the number and
  // checkbox inputs take none.
  const field = { control, name, label, rules: { onChange } }
  return (
    <WithHelp about={label} help={help[name]}>
      {kind === 'text' && <FormText {...field} {...text} />}
      {kind === 'code' && <FormCode {...field} {...text} />}
      {kind === 'money' && <FormMoney {...field} required={text.required} digits={2} />}
      {kind === 'number' && <FormNumber {...field} />}
      {kind === 'checkbox' && <FormSwitch {...field} checkbox />}
    </WithHelp>
  )
}
