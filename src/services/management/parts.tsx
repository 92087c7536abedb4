// What the lists of services, packages, add-ons, resources and assignments have in common.
import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/EditOutlined'
import Camera from '@mui/icons-material/PhotoCameraOutlined'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { type DefaultValues, type FieldValues, type UseFormReturn, useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { IconAction } from '@/core/ui/IconAction'
import type { Column } from '@/core/ui/table/DataTable'
import { managerBookingsQuery } from '../shared/managerBookingsApi'
import { ComingVisits, type IsMeant } from './ComingVisits'
import { catalogQueries } from './catalogWrites'

type Step = 'images' | 'edit' | 'delete'

/** The dialog that is open, and the row that it is about. */
export interface Opened<Row> {
  step: Step
  row: Row
}

/**
 * Keyed by step. `text` is the key of a label in the catalog texts, which `actionsColumn` fills
 * with the name of the row.
 */
const BUTTONS = {
  images: { text: 'imagesOf', Icon: Camera },
  edit: { text: 'editOf', Icon: Edit },
  delete: { text: 'deleteOf', Icon: Delete },
} as const

/**
 * Makes the column of row buttons. A click only reports the step and its row through `open`; the
 * list that owns the state decides which dialog to show. Without `steps`, a row gets edit and
 * delete, and a list with images must ask for that button itself.
 */
export const actionsColumn = <Row,>(
  texts: typeof catalogTexts.english,
  nameOf: (row: Row) => string,
  open: (opened: Opened<Row>) => void,
  steps: Step[] = ['edit', 'delete'],
): Column<Row> => ({
  label: texts.actions,
  isAction: true,
  noWrap: true,
  cell: (row) =>
    steps.map((step) => {
      const { text, Icon } = BUTTONS[step]
      return (
        <IconAction
          key={step}
          label={fill(texts[text], { name: nameOf(row) })}
          color={step === 'delete' ? 'error' : 'default'}
          onClick={() => open({ step, row })}
        >
          <Icon fontSize="small" />
        </IconAction>
      )
    }),
})

interface DeleteProps {
  question: string
  name: string
  /** Whether a booking hangs on it. */
  isBookedFor?: IsMeant
  /** What else hangs on it. */
  children?: ReactNode
  /**
   * Runs when the user confirms; afterwards the catalog queries are refreshed.
   */
  remove: () => Promise<unknown>
  successText?: string
  failureText?: string
  onClose: () => void
}

/**
 * Asks before a record is deleted and shows what depends on it. When `isBookedFor` is given, the
 * bookings are read and the confirm button waits for them. A failed read shows its error but does
 * not keep the button disabled, since fetching is then over.
 */
export function DeleteQuestion({
  question,
  name,
  isBookedFor,
  children,
  remove,
  successText,
  failureText,
  onClose,
}: DeleteProps) {
  const texts = useTexts(catalogTexts)
  // Lists whose records have no bookings to look for leave out `isBookedFor`, and the request is
  // then not made on their behalf.
  const { data, error, isFetching, refetch } = useQuery({ ...managerBookingsQuery, enabled: Boolean(isBookedFor) })
  // The list from before says nothing of what was booked since.
  const bookings = { data: isFetching || error ? undefined : data, isLoading: isFetching, error, refetch }
  return (
    <ConfirmAction
      isDangerous
      confirmDisabled={isFetching}
      title={question}
      action={{ mutationFn: remove, invalidates: catalogQueries, successText }}
      failureText={failureText ?? texts.deleteFailed}
      onClose={onClose}
    >
      <DialogContentText sx={{ fontWeight: 600 }}>{name}</DialogContentText>
      {isBookedFor && <ComingVisits query={bookings} isMeant={isBookedFor} />}
      {children}
    </ConfirmAction>
  )
}

/**
 * What a list hands to `Editor`. `initial` is both the starting content of the form and the base
 * against which edits are told apart, so `readLatest` must return records in the same shape.
 */
interface EditorProps<Values extends FieldValues> {
  title: string
  initial: Values
  /** Reads the records again, as `initial` is: a save changes only what was edited here. */
  readLatest: () => Promise<Values[]>
  /** Resolves to the words of its success, if it has any. */
  save: (values: Values) => Promise<string>
  failureText?: string
  onClose: () => void
  children: (form: UseFormReturn<Values>) => ReactNode
}

/** Creates a record, or updates one that has an id. */
export function Editor<Values extends FieldValues>({
  title,
  initial,
  readLatest,
  save,
  failureText,
  onClose,
  children,
}: EditorProps<Values>) {
  const { saveFailed, editor } = useTexts(catalogTexts)
  // These are starting values only: a later change of `initial` does not by itself reset what the
  // user has typed.
  const form = useForm<Values>({ defaultValues: initial as DefaultValues<Values> })
  const saving = useAction({
    // Runs before the save to fetch the record as it is now. A new record has no id and skips the
    // reading; a record that is no longer in the list falls back to `initial`.
    read: async (_: Values) => (initial.id && (await readLatest()).find(({ id }) => id === initial.id)) || initial,
    // Joins three versions: opened with price 80 and saved untouched, a price that a colleague has
    // meanwhile set to 95 stays 95, while a description edited here is sent as typed.
    mutationFn: async (values, stored) => save(await joinEdits(initial, values, stored)),
    invalidates: catalogQueries,
    // The words come from `save` itself; `saveAssignment` gives an empty string when it has
    // already shown its own warning.
    successText: (words) => words,
    once: true,
  })
  // The dialog closes only on success, so a refused save leaves the typed values in place for
  // another try.
  return (
    <FormDialog
      title={title}
      action={saving}
      failureText={failureText ?? saveFailed}
      submitLabel={initial.id ? editor.update : editor.create}
      onSubmit={form.handleSubmit((values) => saving.run(values, { onSuccess: onClose }))}
      onClose={onClose}
    >
      {children(form)}
    </FormDialog>
  )
}
