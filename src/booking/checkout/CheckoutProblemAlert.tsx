/*
 * Shows one checkout problem and, for each appointment whose time was taken, a button that opens a
 * dialog for choosing another. The ids in the problem are matched against the current cart, so a
 * line that has left the basket gets no button. Choosing a time swaps the line in the cart store
 * and then calls onMoved, with which the page dismisses the problem and returns the focus to its
 * submit button.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { Suspense, useEffect, useRef, useState } from 'react'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { isServiceLine, type ServiceLine, withFreeId } from '../basket/cartLine'
import { updateCart, useCart } from '../basket/cartStore'
import type { CheckoutProblem } from './sending/useCheckoutSubmit'

const ChangeTimeDialog = lazyDialog(async () => (await import('./ChangeTimeDialog')).ChangeTimeDialog)

interface Props {
  slug: string
  problem: CheckoutProblem
  /** Another time has been chosen for an appointment. */
  onMoved: () => void
}

/** Says what went wrong, and leads to another time where somebody else has taken the chosen one. */
export function CheckoutProblemAlert({ slug, problem: { text, takenIds, isAnswer, severity }, onMoved }: Props) {
  const taken = useCart(slug)
    .filter(isServiceLine)
    .filter(({ id }) => takenIds.includes(id))
  // The appointment whose dialog is open; null keeps the dialog closed.
  const [moving, setMoving] = useState<ServiceLine | null>(null)
  const message = useRef<HTMLDivElement>(null)
  useEffect(() => {
    // Only an answer to the client's own action takes the focus. The page keys this alert by its
    // text, so a different message mounts it anew and runs this again.
    if (!isAnswer) return
    // preventScroll stops the browser from jumping there at once, which would spoil the smooth
    // scroll that follows.
    message.current?.focus({ preventScroll: true })
    // To the top, so that the button for the next try is in view below it.
    message.current?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  }, [isAnswer])

  function move(from: ServiceLine, to: ServiceLine) {
    updateCart(slug, (lines) => {
      // The replaced line is left out, so its own id does not count as taken when withFreeId
      // compares the new line with the rest. The new line keeps the old one's position in the
      // basket.
      const others = lines.filter(({ id }) => id !== from.id)
      return lines.map((line) => (line.id === from.id ? withFreeId(to, others) : line))
    })
    onMoved()
  }

  // A tabIndex of -1 lets the effect focus the alert without adding a stop for the Tab key, and
  // pre-line keeps the line breaks of the text.
  return (
    <Alert ref={message} severity={severity} tabIndex={-1} sx={{ whiteSpace: 'pre-line', scrollMarginTop: 96 }}>
      {text}
      {taken.some(({ addon_ids }) => addon_ids.length) &&
        '\n\nAdd-ons make a visit longer: without them this time may still be free.'}
      {taken.length > 0 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, mt: 2 }}>
          {taken.map((line) => (
            <Button key={line.id} variant="outlined" color="inherit" size="small" onClick={() => setMoving(line)}>
              Choose another time{taken.length > 1 && ` for ${line.service_name} with ${line.artist_name}`}
            </Button>
          ))}
        </Box>
      )}
      <Suspense>
        {moving && (
          <ChangeTimeDialog
            slug={slug}
            line={moving}
            onClose={() => setMoving(null)}
            onChoose={(moved) => move(moving, moved)}
          />
        )}
      </Suspense>
    </Alert>
  )
}
