/*
 * Draws one rep of the roster as a card, with contact line, state chips and buttons. Activating,
 * deactivating and pausing are handled by `RepStateButtons` itself, while the password link is
 * handed up to the page.
 */
import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { RepChips } from './RepChips'
import { RepStateButtons } from './RepStateButtons'
import { isActiveRep, repContact, repProfilePath, type SalesRep } from './salesRep'

/**
 * The group is labelled with the rep's name, which tells apart cards whose buttons read the same.
 * A null name becomes undefined, so the label is left off.
 */
export const RepCard = ({ rep, onSendPasswordLink }: { rep: SalesRep; onSendPasswordLink: () => void }) => (
  <SectionCard
    role="group"
    aria-label={rep.full_name ?? undefined}
    title={rep.full_name}
    description={repContact(rep)}
    sx={{ overflowWrap: 'anywhere' }}
    actions={
      <>
        {isActiveRep(rep) ? <StatusChip color="success" label="Active" /> : <StatusChip label="Inactive" />}
        <RepChips rep={rep} />
      </>
    }
  >
    <Row sx={{ gap: 0.5 }}>
      <Button size="small" variant="outlined" component={Link} to={repProfilePath(rep.id)}>
        View profile
      </Button>
      <Button size="small" onClick={onSendPasswordLink}>
        Send password reset
      </Button>
      <RepStateButtons rep={rep} />
    </Row>
  </SectionCard>
)
