/*
 * Renders the form for the company's leave settings as titled groups of switches and selects. The
 * component keeps no state: it reads from settings and reports an edit through onChange as a
 * partial set of changes. Two helpers bind an input to a setting by name, one plainly and one for
 * settings whose null has to be shown as a default. The times of the last and next automation run
 * are shown as facts and cannot be edited here.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { memo, type ReactNode } from 'react'
import { Fact, Facts } from '@/core/ui/Facts'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { LEAVE_TYPES } from '../../shared/leaveTypes'
import type { LeaveSettings } from '../leaveSettingsApi'
import { ACCRUAL_FREQUENCIES, accrualFrequencyLabel } from '../policies/balancePolicy'
import { codeOptions, formatRunTime } from '../settingsFormats'
import { Note } from '../settingsParts'
import { fieldsOf } from '../useEditor'
import { EDITABLE_DEFAULTS } from './leaveSettings'
import { DAY_COUNT_STRATEGIES, dayCountHelper, REQUEST_OPTIONS, SMART_SHIFT_LEAVE_MODES } from './settingsOptions'

/**
 * Automation has its own on/off switch, so none is not offered as a scan frequency. The list is
 * built once at load and keeps its identity between renders.
 */
const SCAN_FREQUENCIES = codeOptions(
  ACCRUAL_FREQUENCIES.filter((frequency) => frequency !== 'none'),
  accrualFrequencyLabel,
)

/**
 * The switch in this group has a shorter helper text about the same on and off behaviour, so the
 * two have to be changed together.
 */
const PAYROLL_READINESS_HELP =
  "Ready-for-payroll leave is approved leave that payroll exports can use. If this is on, managers approve the request first and then must confirm the exact approved hours in the manager leave drawer. If this is off, approval also confirms the request's safe computed/requested hours. Keep it on for hourly, partial-day, split-to-unpaid, or stricter payroll review workflows."

/**
 * Below the lg breakpoint the title stands above the fields in a single column. From lg up it
 * takes 220px and the fields get the rest. The zero minimum in minmax lets a column shrink below
 * the width of its content, where a plain 1fr would let a wide input push the layout out.
 */
const groupSx = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: '220px minmax(0, 1fr)' },
  alignItems: 'start',
  gap: 2,
  pt: 2.5,
  borderTop: 1,
  borderColor: 'divider',
}

/** Its title stands beside the fields where there is room. */
const Group = ({ title, help, children }: { title: string; help?: string; children: ReactNode }) => (
  <Box sx={groupSx}>
    <Row sx={{ gap: 0.5 }}>
      <Heading variant="subtitle1">{title}</Heading>
      {help && (
        <HelpTip about={title} label={`${title} help`}>
          {help}
        </HelpTip>
      )}
    </Row>
    <AutoGrid min={340}>{children}</AutoGrid>
  </Box>
)

interface Props {
  settings: LeaveSettings
  /**
   * Gets only the settings that changed, such as count_weekends alone, and not the whole set.
   */
  onChange: (changes: Partial<LeaveSettings>) => void
}

/**
 * Both props are compared by reference, so memo saves a render only if the parent keeps onChange
 * the same between renders.
 */
export const LeaveSettingsFields = memo(({ settings, onChange }: Props) => {
  // The choice helper below spreads these props first and sets value after them. In the other
  // order the stored null would win over the default. With null stored, the pending mode shows
  // warn and the approved mode shows block.
  const field = fieldsOf(settings, onChange)
  /** A choice that is stored as null shows its default, and is not sent until another is made. */
  const choice = <Name extends keyof typeof EDITABLE_DEFAULTS>(name: Name) => ({
    ...field(name),
    value: (settings[name] || EDITABLE_DEFAULTS[name]) as LeaveSettings[Name],
  })
  // Stored types are joined to LEAVE_TYPES in the options, so a code outside that list can still
  // be shown and removed; the Set drops those found in both. The length and spread below need an
  // array, which is what normalizeLeaveSettings puts here.
  const documentedTypes = settings.attachment_required_leave_types_json

  // The day-count strategy and the two Smart Shift modes are bound with choice, because
  // normalizeLeaveSettings leaves a null in them as it is. The switches and the scan frequency can
  // use the plain field, since their empty values have already been replaced by defaults there. In
  // the request options, name is split off from the texts, so it serves as key and setting name
  // and is not passed on to the switch as a prop.
  return (
    <>
      <Group title="Leave request options">
        {REQUEST_OPTIONS.map(({ name, ...texts }) => (
          <SwitchField key={name} {...texts} {...field(name)} />
        ))}
      </Group>
      <Group title="Day counting">
        <SelectField
          label="Default day-count strategy"
          options={DAY_COUNT_STRATEGIES}
          helperText={dayCountHelper(settings.default_day_count_strategy)}
          {...choice('default_day_count_strategy')}
        />
        <div>
          <SwitchField
            label="Count weekends by default"
            helperText="Advisory default. Existing approved leave rows keep their stored day-count strategy."
            {...field('count_weekends')}
          />
          <SwitchField label="Count non-working days by default" {...field('count_non_working_days')} />
        </div>
      </Group>
      <Group title="Scheduling behavior">
        <SelectField
          label="Pending leave in Smart Shift"
          options={SMART_SHIFT_LEAVE_MODES}
          helperText="Controls whether pending leave warns, blocks, or is ignored during Smart Shift suggestion/apply checks."
          {...choice('pending_leave_smart_shift_mode')}
        />
        <SelectField
          label="Approved leave in Smart Shift"
          options={SMART_SHIFT_LEAVE_MODES}
          helperText="Controls whether approved leave blocks, warns, or is ignored during Smart Shift suggestion/apply checks. Default is block."
          {...choice('approved_leave_smart_shift_mode')}
        />
      </Group>
      <Group title="Documentation">
        <MultiSelect
          label="Attachment-required leave types"
          placeholder={documentedTypes.length ? undefined : 'None'}
          options={codeOptions([...new Set([...LEAVE_TYPES, ...documentedTypes])])}
          helperText="This records documentation requirements for future attachment workflows. It does not upload or enforce documents yet."
          {...field('attachment_required_leave_types_json')}
        />
      </Group>
      <Group title="Payroll readiness" help={PAYROLL_READINESS_HELP}>
        <SwitchField
          label="Require manager-confirmed hours before payroll-ready"
          helperText="On: approved leave stays preview-only until a manager confirms approved hours in the manager leave drawer. Off: approving leave also confirms payroll-ready hours from safe request/computed values. Payroll formulas are unchanged."
          {...field('require_manager_confirmed_hours_for_payroll_ready')}
        />
      </Group>
      <Group title="Scheduled accrual automation">
        <div data-wide>
          <Note severity="warning">
            Automation setup only: turning this on stores the company opt-in for scheduled accrual posting. No posting
            starts from this screen; payroll formulas, filing, and remittance are not affected. Each leave type still
            follows its own accrual policy frequency.
          </Note>
        </div>
        <SwitchField
          label="Enable future scheduled accrual automation"
          helperText="Stores your company opt-in for scheduled accrual posting."
          {...field('automatic_accruals_enabled')}
        />
        <Stack spacing={1.5} sx={{ typography: 'body2' }}>
          <SelectField<LeaveSettings['automatic_accrual_frequency']>
            label="Automation scan frequency"
            options={SCAN_FREQUENCIES}
            helperText="This is the scheduler scan cadence/fallback only. Leave-type policy frequency remains the accrual cadence source of truth."
            {...field('automatic_accrual_frequency')}
          />
          <Facts>
            <Fact label="Last automation run">{formatRunTime(settings.automatic_accrual_last_run_at)}</Fact>
            <Fact label="Next automation run">{formatRunTime(settings.automatic_accrual_next_run_at)}</Fact>
          </Facts>
        </Stack>
      </Group>
    </>
  )
})
