import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { UseQueryResult } from '@tanstack/react-query'
import { type ReactNode, useRef } from 'react'
import type { DefaultValues, FieldValues, UseFormReturn } from 'react-hook-form'
import type { FailureWords } from '../../http/errorMessage'
import { type ActionOptions, useAction } from '../../http/useAction'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { joinEdits } from '../../merge/joinEdits'
import { FailureAlert } from '../FailureAlert'
import { type Load, Loaded } from '../Loaded'
import { Row } from '../layout/Row'
import { SectionCard, type SectionProps } from '../layout/SectionCard'
import { useUnsavedGuard } from '../useLeaveGuard'
import { useStoredForm } from './useStoredForm'

interface FormProps<Values extends FieldValues, Result> {
  save: ActionOptions<Result, Values>
  /** The values that the save's answer puts in the place of the typed ones. */
  storedValues?: (result: Result) => Partial<Values>
  saveFailureText: string
  /** "fixed" gives the text above whatever the back end says. */
  saveWords?: FailureWords
  saveLabel?: string
  busyLabel?: string
  /** Reads the record again just before a save, which then changes only what was edited here. */
  readLatest?: () => Promise<Values>
  children: (form: UseFormReturn<Values>) => ReactNode
}

interface Props<Values extends FieldValues, Result> extends FormProps<Values, Result>, Omit<SectionProps, 'children'> {
  /** Its data is the form's first values; shape it with the query's `select`. */
  query: Load<Values> & Pick<UseQueryResult<Values>, 'refetch'>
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
      <Loaded query={query} failureText={loadFailureText} words={loadWords} retryLabel={retryLabel}>
        {(initial) => (
          <SettingsForm
            {...form}
            initial={initial}
            readLatest={async () => (await query.refetch({ throwOnError: true })).data ?? initial}
          />
        )}
      </Loaded>
    </SectionCard>
  )
}

/** The form of a settings card, for a screen that has the record already. */
export function SettingsForm<Values extends FieldValues, Result = unknown>(
  props: FormProps<Values, Result> & { initial: Values },
) {
  const texts = useReadyTexts(kitTexts)
  const { initial, save, storedValues, readLatest, children } = props
  const { saveFailureText, saveLabel = texts.save, busyLabel } = props
  const { form, stored, isEdited, takeSaved } = useStoredForm({ defaultValues: initial as DefaultValues<Values> })
  const sent = useRef(initial)
  useUnsavedGuard(isEdited)
  const saving = useAction<Result, Values>({
    // What exists once may be saved twice.
    isRepeatable: Boolean(readLatest),
    ...save,
    async mutationFn(typed, context) {
      sent.current = readLatest ? await joinEdits(stored, typed, readLatest()) : typed
      return save.mutationFn?.(sent.current, context) as Result
    },
  })

  const submit = (typed: Values) =>
    saving.run(typed, {
      onSuccess: (result) => takeSaved({ ...sent.current, ...storedValues?.(result) }, typed),
    })

  return (
    <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={form.handleSubmit(submit)}>
      {children(form)}
      <FailureAlert of={saving} fallback={saveFailureText} words={props.saveWords} />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending} loading={saving.isPending && !busyLabel}>
          {(saving.isPending && busyLabel) || saveLabel}
        </Button>
      </Row>
    </Stack>
  )
}
