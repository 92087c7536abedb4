import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { type DefaultValues, type FieldValues, type UseFormReturn, useForm } from 'react-hook-form'
import { type ActionOptions, useAction } from '../../http/useAction'
import { FailureAlert } from '../FailureAlert'
import { type Load, Loaded } from '../Loaded'
import { Row } from '../layout/Row'
import { SectionCard, type SectionProps } from '../layout/SectionCard'

interface FormProps<Values extends FieldValues> {
  save: ActionOptions<unknown, Values>
  saveFailureText: string
  saveLabel?: string
  busyLabel?: string
  /** Further buttons, after the save button. */
  footer?: ReactNode
  children: (form: UseFormReturn<Values>) => ReactNode
}

interface Props<Values extends FieldValues> extends FormProps<Values>, Omit<SectionProps, 'children'> {
  /** Its data is the form's first values; shape it with the query's `select`. */
  query: Load<Values>
  loadFailureText: string
}

/** A card of settings. Its form exists only once they have loaded, so that defaults are never saved over what is stored. */
export function SettingsCard<Values extends FieldValues>({
  title,
  description,
  actions,
  query,
  loadFailureText,
  ...form
}: Props<Values>) {
  return (
    <SectionCard title={title} description={description} actions={actions}>
      <Loaded query={query} what="settings" failureText={loadFailureText}>
        {(initial) => <SettingsForm {...form} initial={initial} />}
      </Loaded>
    </SectionCard>
  )
}

/** The form of a settings card, for a screen that has the record already. */
export function SettingsForm<Values extends FieldValues>(props: FormProps<Values> & { initial: Values }) {
  const { initial, save, saveFailureText, saveLabel = 'Save', busyLabel, footer, children } = props
  const form = useForm<Values>({ defaultValues: initial as DefaultValues<Values> })
  const saving = useAction(save)
  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((values) => saving.run(values))}
    >
      {children(form)}
      <FailureAlert error={saving.error} fallback={saveFailureText} />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending} loading={saving.isPending && !busyLabel}>
          {(saving.isPending && busyLabel) || saveLabel}
        </Button>
        {footer}
      </Row>
    </Stack>
  )
}
