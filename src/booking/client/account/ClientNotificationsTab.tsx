/*
 * Lists the notifications for one chosen filter and lets the client mark, archive or delete them.
 * The filter is part of the query key, so choosing another chip loads another list. The cards
 * share a single menu: a card reports its button, the tab remembers that card and button, and the
 * chosen menu item runs the action. Changes made here name the notification lists as out of date,
 * so the cards are redrawn from the server's answer and not edited in place.
 */
import DoneAllOutlined from '@mui/icons-material/DoneAllOutlined'
import MoreVertOutlined from '@mui/icons-material/MoreVertOutlined'
import RefreshOutlined from '@mui/icons-material/RefreshOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import IconButton from '@mui/material/IconButton'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { alpha } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { readTimestamp } from '@/core/dates/formatInZone'
import { formatLocalDate, formatLocalTime } from '@/core/dates/timezoneUtils'
import { useAction } from '@/core/http/useAction'
import { isSafeLink } from '@/core/safety/links'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { StatusChip } from '@/core/ui/StatusChip'
import { clientNotificationStatusColors } from '@/public_site/shared/portalFormat'
import {
  type ClientNotification,
  type NotificationAction,
  type NotificationFilter,
  notificationsApi,
} from './notificationsApi'

/**
 * The keys are the filter values sent to the API and the labels are what the chips show.
 * Object.entries widens the keys to string, hence the cast where a chip sets the filter.
 */
const FILTERS = { all: 'All', unread: 'Unread', read: 'Read', archived: 'Archived' }
/**
 * Turns an action into the word for its success notice: "archive" gives "Notification archived". A
 * new action needs an entry here as well as in actionsFor.
 */
const DONE = { read: 'read', archive: 'archived', delete: 'deleted' }

/**
 * Shared by both actions below. The key is the first part of the list key, and TanStack Query
 * matches keys by prefix, so it covers the lists of all four filters and not just the one on
 * screen.
 */
const CHANGES = {
  invalidates: [{ queryKey: ['notifications'] }],
  notice: { autoHideDuration: 3000 },
  isRepeatable: true,
}

/** What the tenant has told the client. */
export function ClientNotificationsTab({ slug }: { slug: string }) {
  const [filter, setFilter] = useState<NotificationFilter>('all')
  // Holds the notification together with the button that the menu hangs from. Null means closed,
  // so the menu cannot be open without a notification to act on.
  const [menu, setMenu] = useState<{ notification: ClientNotification; anchor: HTMLElement } | null>(null)
  // Each filter has its own cache entry, so going back to an earlier filter can show its stored
  // list at once.
  const list = useQuery({ queryKey: ['notifications', filter], queryFn: () => notificationsApi.list(filter) })
  // The id and the act travel as the action's variables, because the success and failure texts
  // read the act back from there after the menu has closed.
  const action = useAction({
    mutationFn: ({ id, act }: { id: number; act: NotificationAction }) => notificationsApi.act(id, act),
    successText: (_answer, { act }) => `Notification ${DONE[act]}`,
    ...CHANGES,
  })
  const markingAll = useAction({
    mutationFn: notificationsApi.markAllRead,
    successText: 'All marked as read!',
    ...CHANGES,
  })

  return (
    <Box sx={{ display: 'grid', gap: 2 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
        <Typography component="h1" variant="h5" sx={{ flex: 1 }}>
          Notifications
        </Typography>
        <Tooltip title="Refresh">
          <IconButton aria-label="Refresh" onClick={() => list.refetch()}>
            <RefreshOutlined />
          </IconButton>
        </Tooltip>
        <Tooltip title="Mark all as read">
          <IconButton aria-label="Mark all as read" onClick={() => markingAll.run()}>
            <DoneAllOutlined />
          </IconButton>
        </Tooltip>
        <Box sx={{ display: 'flex', gap: 1, flexBasis: { xs: '100%', sm: 'auto' } }}>
          {Object.entries(FILTERS).map(([value, label]) => (
            <Chip
              key={value}
              label={label}
              color={value === filter ? 'primary' : 'default'}
              aria-pressed={value === filter}
              onClick={() => setFilter(value as NotificationFilter)}
            />
          ))}
        </Box>
      </Box>
      <FailureAlert site={slug} of={list} fallback="Failed to load notifications" onRetry={list.refetch} />
      <FailureAlert site={slug} of={action} fallback={`Failed to ${action.variables?.act}`} />
      <FailureAlert site={slug} of={markingAll} fallback="Failed to mark all as read" />
      {list.isLoading && <LoadingRows label="Loading notifications" height={88} />}
      {list.data?.length === 0 && <Typography>No notifications.</Typography>}
      {list.data?.map((notification) => (
        <NotificationCard
          key={notification.id}
          notification={notification}
          onMenu={(anchor) => setMenu({ notification, anchor })}
        />
      ))}
      <Menu open={Boolean(menu)} anchorEl={menu?.anchor} onClose={() => setMenu(null)}>
        {menu &&
          actionsFor(menu.notification).map(([act, label]) => (
            <MenuItem
              key={act}
              onClick={firstClickOnly(() => {
                // Closing first does not lose the notification: this handler still holds the menu
                // value of the render that created it.
                setMenu(null)
                action.run({ id: menu.notification.id, act })
              })}
            >
              {label}
            </MenuItem>
          ))}
      </Menu>
    </Box>
  )
}

/**
 * A missing timestamp, or one that readTimestamp gives no moment for, becomes empty text, so the
 * card shows a blank line instead of an invalid date.
 */
function sentText(timestamp: string | null | undefined): string {
  const moment = timestamp ? readTimestamp(timestamp) : null
  return moment ? `${formatLocalDate(moment)} ${formatLocalTime(moment)}` : ''
}

/**
 * Leaves out the action that would change nothing. An unread notification is offered all three, a
 * read one Archive and Delete, an archived one Mark as read and Delete. The const assertion keeps
 * the action names as literal types, which the API call needs.
 */
const actionsFor = ({ status }: ClientNotification) =>
  (
    [
      ['read', 'Mark as read', status !== 'read'],
      ['archive', 'Archive', status !== 'archived'],
      ['delete', 'Delete', true],
    ] as const
  ).filter(([, , isOffered]) => isOffered)

interface CardProps {
  notification: ClientNotification
  /**
   * Receives the pressed button itself, which the menu uses as its anchor.
   */
  onMenu: (anchor: HTMLElement) => void
}

/**
 * Draws one notification and leaves the actions to its parent. Cards outside the viewport may be
 * skipped by the browser thanks to contentVisibility, with 120px standing in for their height
 * until they have been measured. The link button appears only when isSafeLink accepts the url.
 */
function NotificationCard({ notification, onMenu }: CardProps) {
  const { status, type, message, url, sent_at } = notification
  // Drives the raised shadow, the bold text, the coloured edge and the tint. Read cards keep a
  // transparent edge of the same 4px, so text does not shift when the status changes, and the tint
  // is a background image so that the card's own colour stays beneath it.
  const isUnread = status === 'unread'
  return (
    <Card
      component="article"
      elevation={isUnread ? 4 : 1}
      sx={({ palette }) => ({
        display: 'flex',
        alignItems: 'start',
        gap: 1.5,
        p: 2,
        contentVisibility: 'auto',
        containIntrinsicSize: 'auto 120px',
        borderInlineStart: '4px solid transparent',
        ...(isUnread && {
          borderColor: palette.primary.main,
          backgroundImage: `linear-gradient(${alpha(palette.primary.main, 0.05)} 0 100%)`,
        }),
      })}
    >
      <Box sx={{ display: 'grid', justifyItems: 'start', gap: 0.75, flex: 1, minWidth: 0 }}>
        <StatusChip
          label={status ?? ''}
          color={clientNotificationStatusColors[status ?? '']}
          textTransform="capitalize"
        />
        <Typography sx={{ fontWeight: isUnread ? 600 : 400, overflowWrap: 'anywhere' }}>
          {type && `[${type}] `}
          {message}
        </Typography>
        <Typography variant="body2" sx={{ color: 'text.secondary' }}>
          {sentText(sent_at)}
        </Typography>
        {isSafeLink(url) && (
          <Button size="small" variant="outlined" href={url} target="_blank" rel="noopener noreferrer">
            View
          </Button>
        )}
      </Box>
      <IconButton
        aria-label={`Actions for ${message}`}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => onMenu(currentTarget)}
      >
        <MoreVertOutlined />
      </IconButton>
    </Card>
  )
}
