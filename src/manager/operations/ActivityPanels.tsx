/*
 * Draws two panels of the overview: a dense list of recent events and a row of buttons that lead
 * to other manager views. Neither fetches anything; the list gets its items from the caller, and
 * managerViewPath supplies the button targets. Both take their frame from OverviewPanel.
 */
import Button from '@mui/material/Button'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemText from '@mui/material/ListItemText'
import Tooltip from '@mui/material/Tooltip'
import { Link } from 'react-router'
import { NO_VALUE } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { managerViewPath } from '../shared/managerViews'
import { OverviewPanel } from './OverviewFigures'
import type { ActivityFeedItem } from './overviewSignals'

/**
 * Undefined items mean that the request failed and show NO_VALUE, while an empty list says there
 * were no actions. The index is the key just for an item without an id.
 */
export const RecentActivityPanel = ({ items }: { items: ActivityFeedItem[] | undefined }) => (
  <OverviewPanel title="Recent Activity" description="Latest operational changes and audit-style activity.">
    {items?.length ? (
      <List dense disablePadding>
        {items.map(({ id, title, when }, index) => (
          <ListItem key={id ?? index} disablePadding>
            <ListItemText primary={title} secondary={when} />
          </ListItem>
        ))}
      </List>
    ) : (
      <Muted>{items ? 'No recent actions.' : NO_VALUE}</Muted>
    )}
  </OverviewPanel>
)

/**
 * A disabled button fires no pointer events, so the span around it takes the hover that opens the
 * tooltip.
 */
export const QuickActionsPanel = () => (
  <OverviewPanel title="Quick Actions" description="Fast routes into the highest-value manager workspaces." tone="info">
    <Row>
      <Button variant="contained" component={Link} to={managerViewPath('team')}>
        Manage schedule
      </Button>
      <Button variant="outlined" component={Link} to={managerViewPath('leaves')}>
        Review leave
      </Button>
      <Button variant="outlined" component={Link} to={managerViewPath('payroll')}>
        Payroll summary
      </Button>
      <Tooltip title="Detailed analytics remain in Advanced Analytics." describeChild>
        <span>
          <Button disabled>More analytics</Button>
        </span>
      </Tooltip>
    </Row>
  </OverviewPanel>
)
