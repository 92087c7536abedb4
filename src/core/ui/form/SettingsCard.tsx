import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { type DefaultValues, type FieldValues, type UseFormReturn, useForm } from 'react-hook-form'
import type { FailureWords } from '../../http/errorMessage'
import { type ActionOptions, useAction } from '../../http/useAction'
import { FailureAlert } from '../FailureAlert'
import { type Load, Loaded } from '../Loaded'
import { Row } from '../layout/Row'
import { SectionCard, type SectionProps } from '../layout/SectionCard'

interface FormProps<Values extends FieldValues, Result> {
  save: ActionOptions<Result, Values>
  /** The values that the save's answer puts in the place of the typed ones. */
  storedValues?: (result: Result) => Partial<Values>
  saveFailureText: string
  /** "fixed" gives the text above whatever the back end says. */
  saveWords?: FailureWords
  saveLabel?: string
  busyLabel?: string
  /** Further buttons, after the save button. */
  footer?: ReactNode
  children: (form: UseFormReturn<Values>) => ReactNode
}

interface Props<Values extends FieldValues, Result> extends FormProps<Values, Result>, Omit<SectionProps, 'children'> {
  /** Its data is the form's first values; shape it with the query's `select`. */
  query: Load<Values>
  loadFailureText: string
  loadWords?: FailureWords
  retryLabel?: string
}

/** A card of settings. Its form exists only once they have loaded, so that defaults are never saved over what is stored. */
export function SettingsCard<Values extends FieldValues, Result = unknown>({
  title,
  description,
  actions,
  query,
  loadFailureText,
  loadWords,
  retryLabel,
  ...form
}: Props<Values, Result>) {
  return (
    <SectionCard title={title} description={description} actions={actions}>
      <Loaded query={query} what="settings" failureText={loadFailureText} words={loadWords} retryLabel={retryLabel}>
        {(initial) => <SettingsForm {...form} initial={initial} />}
      </Loaded>
    </SectionCard>
  )
}

/** The form of a settings card, for a screen that has the record already. */
export function SettingsForm<Values extends FieldValues, Result = unknown>(
  props: FormProps<Values, Result> & { initial: Values },
) {
  const { initial, save, storedValues, saveFailureText, saveLabel = 'Save', busyLabel, footer, children } = props
  const form = useForm<Values>({ defaultValues: initial as DefaultValues<Values> })
  const saving = useAction(save)
  const onSuccess = (result: Result) => storedValues && form.reset({ ...form.getValues(), ...storedValues(result) })
  return (
    <Stack
      component="form"
      noValidate
      useFlexGap
      spacing={2}
      onSubmit={form.handleSubmit((values) => saving.run(values, { onSuccess }))}
    >
      {children(form)}
      <FailureAlert error={saving.error} fallback={saveFailureText} words={props.saveWords} />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending} loading={saving.isPending && !busyLabel}>
          {(saving.isPending && busyLabel) || saveLabel}
        </Button>
        {footer}
      </Row>
    </Stack>
  )
}
