import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ComponentProps, ReactNode } from 'react'
import { type DefaultValues, type FieldValues, type UseFormReturn, useForm } from 'react-hook-form'
import { type ActionOptions, useAction } from '../../http/useAction'
import { FailureAlert } from '../FailureAlert'
import { type Load, Loaded } from '../Loaded'
import { Row } from '../layout/Row'
import { SectionCard, type SectionProps } from '../layout/SectionCard'

type Sources = ComponentProps<typeof FailureAlert>['sources']

interface FormProps<Values extends FieldValues, Result> {
  save: ActionOptions<Result, Values>
  /** The values that the save's answer puts in the place of the typed ones. */
  storedValues?: (result: Result) => Partial<Values>
  saveFailureText: string
  /** Where to look for the back end's own words; an empty list always gives the text above. */
  saveSources?: Sources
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
  loadSources?: Sources
  retryLabel?: string
}

/** A card of settings. Its form exists only once they have loaded, so that defaults are never saved over what is stored. */
export function SettingsCard<Values extends FieldValues, Result = unknown>({
  title,
  description,
  actions,
  query,
  loadFailureText,
  loadSources,
  retryLabel,
  ...form
}: Props<Values, Result>) {
  return (
    <SectionCard title={title} description={description} actions={actions}>
      <Loaded query={query} what="settings" failureText={loadFailureText} sources={loadSources} retryLabel={retryLabel}>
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
      <FailureAlert error={saving.error} fallback={saveFailureText} sources={props.saveSources} />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending} loading={saving.isPending && !busyLabel}>
          {(saving.isPending && busyLabel) || saveLabel}
        </Button>
        {footer}
      </Row>
    </Stack>
  )
}
