/*
 * Lists a tenant's users page by page, each in a foldable section with details, risk hints and a
 * button to enable or disable the account. Disabling only hands a target to the parent, which
 * opens the reason dialog, while enabling runs in the row itself. Either way the detail query is
 * fetched again, and the new users prop then flips the button.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { Lines } from '../shared/Lines'
import type { DisableTarget } from './DisableReasonDialog'
import type { TenantApi } from './tenantApi'
import { textOrDash } from './tenantRecord'
import {
  isActiveUser,
  isArchivedUser,
  type TenantUserRecord,
  userDetails,
  userLabel,
  userRiskHints,
} from './tenantUser'
import { useTelemetryPingCounts } from './useTelemetryPingCounts'

interface Actions {
  api: TenantApi
  onDisable: (target: DisableTarget) => void
}

/**
 * The rest of the props, api and onDisable, goes unchanged to each row.
 */
export function TenantUsersCard({ users, ...actions }: Actions & { users: TenantUserRecord[] }) {
  // The hook gets no argument, so these counts are not worked out from the users listed below. One
  // failure is enough to turn the chip to warning, as in "ok 40 / fail 1".
  const { okCount, failCount } = useTelemetryPingCounts()
  // Rows are drawn only for the users in shown. With 25 to a page, 60 users make pages of 25, 25
  // and 10.
  const { shown, paging } = usePaging(users, 25)
  return (
    <SectionCard
      title="Users"
      actions={
        <StatusChip
          color={failCount > 0 ? 'warning' : 'success'}
          label={`Telemetry health: ok ${okCount} / fail ${failCount}`}
        />
      }
    >
      <Stack useFlexGap spacing={1}>
        {shown.map((user) => (
          <TenantUserRow key={user.id} user={user} {...actions} />
        ))}
      </Stack>
      <Pager {...paging} />
    </SectionCard>
  )
}

/**
 * Material UI gives a chip a fixed height and keeps its label on one line. Several risk hints
 * joined together can be wider than the row, so here the chip may grow and its label wrap.
 */
const summarySx = {
  columnGap: 1.5,
  rowGap: 0.5,
  overflowWrap: 'anywhere',
  '& .MuiChip-root': { height: 'auto', minHeight: 24 },
  '& .MuiChip-label': { whiteSpace: 'normal' },
}

function TenantUserRow({ user, api, onDisable }: Actions & { user: TenantUserRecord }) {
  const label = userLabel(user)
  const hints = userRiskHints(user)
  // Each row has an action of its own, so the spinner and a failure stay with the user they belong
  // to.
  const enabling = useAction({
    mutationFn: () => api.enable(user.id),
    async questionBefore() {
      // Only an archived user calls for the question; null lets the others be enabled at once.
      if (!isArchivedUser(user)) return null
      const text = `The business has archived ${label}, who could sign in there again.`
      return { title: `Enable ${label}?`, text, confirmLabel: 'Enable' }
    },
    invalidates: [api.detailQuery],
  })

  // The aria labels name the user, since a page of equal buttons would sound alike in a screen
  // reader. The target carries the user's id, which makes the dialog disable this account and not
  // the tenant.
  const button = isActiveUser(user) ? (
    <Button
      size="small"
      variant="outlined"
      color="error"
      aria-label={`Disable ${label}`}
      onClick={() => onDisable({ kind: 'user', id: user.id, label })}
    >
      Disable
    </Button>
  ) : (
    <Button
      size="small"
      variant="outlined"
      aria-label={`Enable ${label}`}
      loading={enabling.isPending}
      onClick={() => enabling.run()}
    >
      Enable
    </Button>
  )
  return (
    <>
      <FoldedSection
        defaultOpen
        title={`${label} (${textOrDash(user.role)})`}
        description={
          <Row component="span" sx={summarySx}>
            {textOrDash(user.email)} • {textOrDash(user.status)}
            {hints.length > 0 && <StatusChip color="warning" label={`Risk hint: ${hints.join(' • ')}`} />}
          </Row>
        }
        actions={button}
      >
        <Lines details={userDetails(user)} />
      </FoldedSection>
      <FailureAlert of={enabling} fallback="Failed to enable user." />
    </>
  )
}
