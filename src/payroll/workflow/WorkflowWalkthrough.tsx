/*
 * Offers a short guide to sending a payroll, which stays behind a button until somebody asks for
 * it. The texts are constants that the shared Guide component renders.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { Guide, type GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'

/**
 * A section has steps, points or a text as its body. The strings carry inline tags for emphasis
 * and code, so they are more than plain text.
 */
const WALKTHROUGH: GuideSection[] = [
  {
    steps: [
      'Load the preview and review the totals.',
      'Press <strong>Finalize & Save</strong>, or Finalize + Send.',
      'Pick a workflow target: QuickBooks and Xero are native exports, Zapier is your own automation.',
      'Press <strong>Send payroll workflow</strong>. Status updates then appear in this section.',
    ],
  },
  {
    title: 'Zapier setup (summary):',
    points: [
      'Create a catch hook in Zapier.',
      'Under Settings → Integration activity → Zapier, add an event hook for <code>payroll.payment_requested</code> with the catch hook’s address.',
      'Build the steps of your Zap.',
      'If you like, post the status back, so that it shows here.',
    ],
  },
  {
    text: 'Native targets use your accounting integration, without Zapier. Zapier and the other targets emit <code>payroll.payment_requested</code>.',
  },
]

export function WorkflowWalkthrough() {
  // Nothing sets this back to false, so the guide replaces the button until the component is
  // unmounted.
  const [isWanted, setIsWanted] = useState(false)
  return isWanted ? (
    <FoldedSection title="Workflow walkthrough" defaultOpen>
      <Guide sections={WALKTHROUGH} />
    </FoldedSection>
  ) : (
    <Button size="small" sx={{ alignSelf: 'start' }} onClick={() => setIsWanted(true)}>
      Need a walkthrough? (preview → finalize → send workflow)
    </Button>
  )
}
