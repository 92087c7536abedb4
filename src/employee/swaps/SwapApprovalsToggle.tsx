/*
 * Puts the swap approvals behind a button that shows and hides them.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { Section } from '@/core/ui/layout/SectionCard'
import { ShiftSwapApprovalsPanel } from './ShiftSwapApprovalsPanel'

/** The approvals at the foot of a manager's own My Time. */
export function SwapApprovalsToggle() {
  // Starts closed, and the panel is mounted only while open. Closing it unmounts it, so state held
  // inside the panel does not outlast a "Hide".
  const [isShown, setIsShown] = useState(false)
  return (
    <>
      <Button
        variant="outlined"
        color={isShown ? 'secondary' : 'primary'}
        aria-expanded={isShown}
        onClick={() => setIsShown(!isShown)}
        sx={{ alignSelf: { sm: 'flex-start' }, minHeight: 44 }}
      >
        {isShown ? 'Hide' : 'Show'} Swap Approvals
      </Button>
      {isShown && (
        <>
          <Divider />
          <Section title="Shift Swap Approvals">
            <ShiftSwapApprovalsPanel />
          </Section>
        </>
      )}
    </>
  )
}
