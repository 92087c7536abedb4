/*
 * Shows stored entries as rows with a Delete button each, under a heading. The caller formats the
 * rows and supplies the delete request; a shared action runs it, reports the outcome and
 * invalidates the availability query, whose reload brings the shortened list back through the
 * props.
 */
import Button from '@mui/material/Button'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemText from '@mui/material/ListItemText'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { saySuccess } from '../frame/messages'
import { ownAvailabilityQuery } from './ownAvailability'

interface Props {
  title: string
  /**
   * Falsy details are dropped before the rest are joined, so a caller can pass `null` for a part
   * that does not apply: `['UTC', null]` shows as "UTC", with no stray bullet.
   */
  entries: { id: number; line: string; details: (string | false | null | undefined)[] }[]
  remove: (id: number) => Promise<unknown>
  texts: { empty: string; deleted: string; failed: string }
}

/** The stored rules or exceptions, each with its "Delete". */
export function EntryList({ title, entries, remove, texts }: Props) {
  // One action serves all rows, so a pending deletion disables every Delete button, and a failure
  // shows once above the list.
  const deletion = useAction({
    mutationFn: remove,
    invalidates: [ownAvailabilityQuery],
    onSuccess: () => saySuccess(texts.deleted),
  })
  return (
    <div>
      <Heading variant="subtitle2">{title}</Heading>
      <FailureAlert of={deletion} fallback={texts.failed} />
      {!entries.length && <Muted>{texts.empty}</Muted>}
      <List dense disablePadding>
        {entries.map(({ id, line, details }) => (
          <ListItem key={id} divider disableGutters>
            <ListItemText primary={line} secondary={details.filter(Boolean).join(' • ')} />
            <Button
              size="small"
              color="error"
              aria-label={`Delete ${line}`}
              disabled={deletion.isPending}
              onClick={firstClickOnly(() => deletion.run(id))}
            >
              Delete
            </Button>
          </ListItem>
        ))}
      </List>
    </div>
  )
}
