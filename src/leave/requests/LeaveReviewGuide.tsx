/*
 * Explains to managers how to review requests, confirm hours and adjust balances, in a drawer
 * behind a help button. The content is fixed text: it loads nothing and does not depend on the
 * request on screen. Each step is handed to the guide component as a list of one section, so that
 * it gets a card of its own and its warning, if there is one, can stand inside the same card. The
 * caller chooses only the label of the button.
 */
import Alert from '@mui/material/Alert'
import { Guide, type GuideSection, HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { SectionCard } from '@/core/ui/layout/SectionCard'

/**
 * The steps are shown in this order, and their numbers are typed into the titles, so inserting one
 * means renumbering those after it. The title is also the React key and has to stay unique. The
 * points carry their emphasis as tags inside the text. The words quote labels from the screen,
 * such as More filters, Details, Pending and Estimated, so a label that is renamed there has to be
 * renamed here as well. A warning is no part of a guide section; it is added by the type here and
 * drawn separately below the section.
 */
const STEPS: (GuideSection & { warning?: string })[] = [
  {
    title: '1. Start with the request list',
    text: 'Narrow the list by Status, Department and Employee; More filters adds dates, type, pay and warnings. Details opens a request for review.',
    points: [
      'Choose <strong>Pending</strong> and one employee, then open <strong>Details</strong> to approve, reject, or confirm payroll-ready hours.',
    ],
  },
  {
    title: '2. Manager review',
    text: 'Your review decides what becomes the approved leave record. On a pending request, first check the requested hours, the balance impact, the warnings, and any booking or availability conflict.',
    points: [
      'An employee asks for <strong>8 paid hours</strong> but is away for half a day without pay: approve <strong>4 hours</strong> as <strong>Unpaid leave</strong> and explain the change in the adjustment reason.',
      'While a <strong>booking conflict</strong> stands, do not approve. Move, cancel, or reassign the appointment first.',
    ],
  },
  {
    title: '3. Ready for payroll',
    text: 'Ready for payroll means that the hours are confirmed and payroll may use them. Estimated for review means that the leave is visible, but not final.',
    points: [
      'A full-day sick request of <strong>8 hours</strong>, approved at <strong>8 hours</strong>, becomes <strong>Ready for payroll</strong> when the policy allows.',
    ],
  },
  {
    title: '4. Adjust balance',
    text: 'An adjustment writes an entry into the balance ledger. Use it for HR corrections, opening balances, manual accrual corrections and year-end corrections, always with a clear reason.',
    points: [
      'Enter an opening vacation balance as <strong>+40</strong>, with the reason "Opening balance from the previous system".',
      'Correct four hours that were credited by mistake with <strong>-4</strong>.',
    ],
    warning: 'Adjustments change HR leave balances only. They pay nobody and change no payroll formula.',
  },
  {
    title: '5. Ledger and audit',
    text: 'The ledger is collapsed by default, so that the decision stays in front. It holds every deduction, correction, accrual posting, reversal and carryover entry.',
    points: [
      'To learn why a vacation balance dropped, choose <strong>Show ledger</strong> and find the deduction or adjustment, such as <strong>-24h</strong>, with its time and reason.',
    ],
  },
  {
    title: '6. Cancel approved leave',
    text: 'Cancel approved time off when it will not be taken or was entered by mistake. Leave that was taken from a shift may offer to restore that shift.',
    points: [
      "Cancel a Friday's time off, and choose <strong>restore original shift</strong> only when the employee should return to that shift.",
    ],
  },
]

/** A button with the guide that it opens. */
export const LeaveReviewGuide = ({ label }: { label: string }) => (
  <HelpButton
    label={label}
    width={520}
    title="Leave review guide"
    subtitle="Practical guidance for reviewing requests, confirming hours, and adjusting balances."
    closeLabel="Close leave help"
  >
    <Alert severity="info">
      The leave module changes no payroll formula. Managers confirm leave records and HR balance ledger entries here;
      payroll keeps its own workflow.
    </Alert>
    {STEPS.map((step) => (
      <SectionCard key={step.title} sx={{ flex: 'none' }}>
        <Guide sections={[step]} />
        {step.warning && <Alert severity="warning">{step.warning}</Alert>}
      </SectionCard>
    ))}
  </HelpButton>
)
