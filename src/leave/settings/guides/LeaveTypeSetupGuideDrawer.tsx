/*
 * Shows an info button for one leave type and the drawer it opens, with recommended starting
 * values for that type. The leave type selects a guide record and a label, and topicsOf turns
 * these into the topic list that LeaveGuide draws. Sections common to the leave types are written
 * here, while the type's own words come from leaveTypeSetupGuides.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import { memo, useState } from 'react'
import { HelpDrawer } from '@/core/ui/dialogs/HelpDrawer'
import { IconAction } from '@/core/ui/IconAction'
import { ToneBox } from '../../insights/ToneBox'
import { type LeaveType, leaveTypeLabel } from '../../shared/leaveTypes'
import { Caption, Note } from '../settingsParts'
import { LeaveGuide, type LeaveGuideTopic } from './LeaveGuide'
import { type LeaveTypeSetupGuide, leaveTypeSetupGuides } from './leaveTypeSetupGuides'

/**
 * Does not depend on the leave type, so one constant is shared by the guides and placed right
 * after the overview.
 */
const CARD_ORGANIZATION: LeaveGuideTopic = {
  title: 'How this card is organized',
  status: 'New setup',
  tone: 'primary',
  text: [
    'Start with the simple allowance fields: paid entitlement, amount, unit, workday hours, grant method, policy year, hire-date start, waiting period, and proration.',
    'Open the advanced rules only for lower-level mechanics: balance-managed deductions, the saved accrual rate and frequency, the maximum balance, and negative balances.',
    'Monthly and biweekly entitlement policies are preview-only here. Real accrual entries come from Accrual preview / manual posting.',
  ],
}

/**
 * Each field names a text that a guide may leave out, and the order here is the order in the
 * drawer. The const assertion keeps the field names literal, so guide[field] is checked against
 * the guide's type.
 */
const OPTIONAL_TOPICS = [
  { field: 'stricter', title: 'When to be stricter', status: 'Stricter teams', tone: 'warning' },
  { field: 'flexible', title: 'When to be more flexible', status: 'Flexible teams' },
  { field: 'advanced', title: 'When to be more advanced', status: 'Advanced teams', tone: 'warning' },
  { field: 'simpler', title: 'When to be simpler', status: 'Manual option' },
  { field: 'tracking', title: 'When to use balance tracking', status: 'Policy choice' },
  { field: 'documentation', title: 'When to pair with documentation', status: 'Documentation', tone: 'warning' },
] as const

/**
 * Puts the topics in reading order and drops the optional ones whose text is missing or empty. A
 * guide with only 'stricter' and 'documentation' filled in gives 8 topics: four fixed ones, those
 * two, then the example and the guidance. The field name is split off because it serves the lookup
 * and is no part of a topic.
 */
const topicsOf = (guide: LeaveTypeSetupGuide, label: string): LeaveGuideTopic[] => [
  { title: `${label} overview`, status: 'Use case', text: guide.overview },
  CARD_ORGANIZATION,
  { title: `Best starting point for ${label}`, status: 'Starting values', tone: 'success', points: guide.best },
  { title: `Why this works for ${label}`, status: 'Practical reason', text: guide.why },
  ...OPTIONAL_TOPICS.map(({ field, ...topic }) => ({ ...topic, text: guide[field] })).filter(({ text }) => text),
  { title: `${label} example`, status: 'Example', text: guide.example },
  { title: `${label} professional guidance`, status: 'Guidance', text: guide.guidance },
]

/** A leave type's guide, with the button that opens it. */
export const LeaveTypeSetupGuideDrawer = memo(({ leaveType }: { leaveType: LeaveType }) => {
  // Kept per instance, so opening the guide of one leave type leaves the others closed.
  const [isOpen, setIsOpen] = useState(false)
  // The record needs an entry for each leave type passed in. The guide's title and topics are read
  // on every render, even while the drawer is closed, so a missing entry would throw before anyone
  // opens it.
  const [guide, label] = [leaveTypeSetupGuides[leaveType], leaveTypeLabel(leaveType)]
  return (
    <>
      <IconAction label={`Open ${label} setup guide`} onClick={() => setIsOpen(true)}>
        <InfoOutlined fontSize="small" />
      </IconAction>
      <HelpDrawer
        open={isOpen}
        onClose={() => setIsOpen(false)}
        width={620}
        title={guide.title}
        subtitle={`Recommended starting values for ${label}, plus when stricter or more flexible settings may be better.`}
        closeLabel="Close leave type setup guide"
      >
        <Note>
          These are practical product recommendations for configuring company leave allowances and balance rules in
          Korvanta. They do not replace legal, payroll, or HR compliance advice. Payroll formulas are not changed by
          these settings.
        </Note>
        <ToneBox>
          <Caption>Recommended posture for {label}</Caption>
          <strong>{guide.guidance}</strong>
        </ToneBox>
        <LeaveGuide topics={topicsOf(guide, label)} />
        <Note>
          Recommended starting values should help managers begin safely, but every company can adjust these settings to
          match its real policy. These settings remain editable after setup and do not change payroll formulas.
        </Note>
      </HelpDrawer>
    </>
  )
})
