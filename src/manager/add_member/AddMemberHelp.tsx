/*
 * Leads from the form for a new team member to the place where access is granted, and explains the
 * steps in between. The text link and the outlined button share one address, which carries a focus
 * parameter; the button inside the guide goes to the plain page. The long hint and the guide's
 * sections are constants, so the component keeps no state and takes no props. The guide itself is
 * opened and closed by HelpButton, which gets its texts and its extra action from here.
 */
import Button from '@mui/material/Button'
import MuiLink from '@mui/material/Link'
import Tooltip from '@mui/material/Tooltip'
import { Link } from 'react-router'
import { type GuideSection, HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { Row } from '@/core/ui/layout/Row'
import { managerViewPath } from '../shared/managerViews'

const EMPLOYEES_PATH = managerViewPath('employee-management')
/**
 * The query is appended as it stands, so the path from managerViewPath must not bring a query
 * string of its own.
 */
const PERMISSIONS_PATH = `${EMPLOYEES_PATH}?focus=employees`

/**
 * Shown as the tooltip of the text link. With describeChild it becomes the link's description, and
 * the visible words stay its accessible name.
 */
const PERMISSIONS_HINT =
  'After creating a team member, open Employee Management to grant access. Step 1: Find the employee. Step 2: Toggle Supervisor/Payroll/HR/Payments as needed. Examples: Team lead = Employee + Supervisor access. HR coordinator = Employee + HR onboarding access. Payroll admin = Employee + Payroll access.'

/**
 * Kept outside the component so that each render hands over the same array. The texts describe
 * what access flags allow; they enforce nothing, so a change of those rights has to be repeated
 * here by hand.
 */
const guide: GuideSection[] = [
  {
    title: 'Before you submit',
    points: [
      'Use a work email the staff member can access.',
      'Pick Manager only if they need full admin access.',
      'Timezone matters for availability and appointment times.',
    ],
  },
  {
    title: 'Permissions after creation',
    points: [
      'HR onboarding access lets someone manage onboarding forms, candidate profiles, employee/profile edits, Leave Settings, leave balance adjustments, Leave Reports, and accrual posting.',
      'Supervisor access gives operational shift/time tools and leave approve/reject/cancel, but not Leave Settings, reports, accruals, carryover, or balance adjustments.',
      'Collect payments (self only) lets an employee process payments for their own bookings.',
      'Payroll access opens payroll/tax tools plus Leave Reports, leave balance corrections, accrual posting, and carryover apply.',
    ],
  },
  {
    title: 'Availability & bookings',
    points: [
      'Employees can edit their own availability only if HR onboarding access is enabled and workspace settings allow edits.',
      'Team availability and assigning slots to others require manager access.',
    ],
  },
]

/** The ways from the form to the permissions, and its guide. */
export const AddMemberHelp = () => (
  <Row justify="between">
    <Tooltip title={PERMISSIONS_HINT} describeChild>
      <MuiLink href={PERMISSIONS_PATH} variant="body2">
        How to set permissions
      </MuiLink>
    </Tooltip>
    <Row>
      <Button size="small" variant="outlined" component={Link} to={PERMISSIONS_PATH}>
        Go to Employee Management
      </Button>
      <HelpButton
        title="Add Team Member Help"
        subtitle="Fill in this form to create a staff account. Permissions are set later in Employee Management."
        sections={guide}
        closeText="Close guide"
        actions={
          <Button variant="contained" component={Link} to={EMPLOYEES_PATH}>
            Go to Employee Management
          </Button>
        }
      />
    </Row>
  </Row>
)
