/*
 * Shows the retirement plan settings for the country in the company profile. The profile query
 * runs first; once it has loaded, its country code is reduced to "us" or "ca", and the plan for
 * that country is queried. The U.S. branch leads to the editable form and a status alert, the
 * Canadian one to a note that no plan is needed. The plan query is shared by the alert and the
 * form, so both follow the same stored plan.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { type PlanCountry, retirementPlanQuery } from '../shared/retirementPlan'
import { planCountryOf } from './planForm'
import { PLAN_GUIDE } from './retirementHelp'
import { UsPlanForm } from './UsPlanForm'

/**
 * The keys have to match the two values that planCountryOf returns, or the disabled select would
 * have no option for its value.
 */
const COUNTRIES = optionsOf({ us: 'United States', ca: 'Canada' })

export function RetirementPlanSettingsPage() {
  // The plan cannot be asked for yet, as its query depends on the country. CountryPlan is a
  // component of its own so that its query hook runs only after the profile is there.
  const profile = useQuery(companyProfileQuery)
  return (
    <StandalonePage>
      <WorkspacePageHero
        title="Retirement Plans"
        subtitle="Configure company retirement plan defaults (enterprise mode)."
        maxWidth={980}
      >
        <Stack useFlexGap spacing={2.5}>
          <Alert severity="info">
            <AlertTitle>How Enterprise Retirement Works</AlertTitle>
            In Enterprise mode, Korvanta calculates 401(k) automatically using plan defaults, employee elections, and
            annual IRS limits. Contributions are capped and W-2s are updated. Configure plan details here (Manager →
            Payroll → Retirement Plans).
          </Alert>
          <Loaded query={profile} what="company profile" failureText="Failed to load company profile">
            {({ country_code }) => <CountryPlan country={planCountryOf(country_code)} />}
          </Loaded>
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}

/**
 * Queries the plan for Canada as well, since a hook may not be called conditionally; that result
 * is then not displayed.
 */
function CountryPlan({ country }: { country: PlanCountry }) {
  const plan = useQuery(retirementPlanQuery(country))
  // Undefined data means the plan has not arrived, so no status is shown rather than a false
  // "OFF". A loaded answer of null, or one without an id, does mean that nothing is saved, and
  // gives the warning.
  return (
    <>
      {country === 'us' && plan.data !== undefined && <PlanStatus isActive={Boolean(plan.data?.id)} />}
      <FoldedSection title="Retirement Plan Guide">
        <Guide sections={PLAN_GUIDE} />
      </FoldedSection>
      <SelectField
        label="Country"
        disabled
        options={COUNTRIES}
        value={country}
        onChange={() => {}}
        helperText="Country is set from Company Profile. Enterprise retirement plans apply to U.S. 401(k). Canadian RRSP uses the standard model (no plan needed)."
        sx={{ '& .MuiFormHelperText-root.Mui-disabled': { color: 'text.secondary' } }}
      />
      {country === 'ca' ? (
        <CanadianNote />
      ) : (
        <Loaded query={plan} what="plan" failureText="Failed to load plan">
          {(stored) => <UsPlanForm stored={stored} />}
        </Loaded>
      )}
    </>
  )
}

/**
 * Rests on the plan having an id, not on its amounts: a saved plan whose amounts are blank still
 * reads as active.
 */
const PlanStatus = ({ isActive }: { isActive: boolean }) =>
  isActive ? (
    <Alert severity="success">401(k) is active for U.S. payroll.</Alert>
  ) : (
    <Alert severity="warning">
      401(k) is currently OFF. Payroll will not calculate retirement until a plan is saved.
    </Alert>
  )

function CanadianNote() {
  // Either right is enough to see the link. Somebody with neither still gets the note, without a
  // button leading to employee profiles.
  const { is_manager, can_manage_onboarding } = useCurrentUser().access
  return (
    <>
      <Alert severity="info">
        🇨🇦 Canada (RRSP) uses the standard model. No retirement plan is required here; set RRSP amounts in Employee
        Profile. Enterprise 401(k) applies to U.S. payroll only.
      </Alert>
      {/* Payroll staff alone have no employee profiles. */}
      {(is_manager || can_manage_onboarding) && (
        <Row>
          <Button variant="contained" href="/manager/employee-profiles">
            Go to Employee Profile RRSP fields
          </Button>
        </Row>
      )}
    </>
  )
}
