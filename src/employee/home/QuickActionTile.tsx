/*
 * Turns one quick action into a card that is a link as a whole. The link goes to the action's tab,
 * worked out from the current path, and adds the drawer place if there is one: opens 'swaps' gives
 * ?open=swaps.
 */
import Card from '@mui/material/Card'
import CardActionArea from '@mui/material/CardActionArea'
import { alpha, type Theme } from '@mui/material/styles'
import { Link, useLocation } from 'react-router'
import { workspaceTabPath } from '../shared/workspaceTabs'
import type { QuickAction } from './quickActions'

const areaSx = { display: 'grid', justifyContent: 'start', gap: 1, p: 1.5, typography: 'body1', fontWeight: 600 }

/**
 * With content-box the padding is added around the icon; with border-box it would be taken out of
 * the icon's own size.
 */
const iconSx = ({ palette }: Theme) => ({
  boxSizing: 'content-box',
  p: 1,
  borderRadius: 1.5,
  color: 'primary.text',
  bgcolor: alpha(palette.primary.main, 0.12),
})

export function QuickActionTile({ label, Icon, tab, opens }: QuickAction) {
  const { pathname } = useLocation()
  return (
    <Card variant="outlined">
      <CardActionArea
        component={Link}
        to={workspaceTabPath(tab, pathname) + (opens ? `?open=${opens}` : '')}
        sx={areaSx}
      >
        <Icon sx={iconSx} />
        {label}
      </CardActionArea>
    </Card>
  )
}
