/*
 * Shows managers a row of links to their settings pages, with the current one marked by color,
 * weight and `aria-current`. The pills come from a shared list, and `isPillActive` compares each
 * with the current location.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { Link, useLocation } from 'react-router'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { isPillActive, managerSettingsPills } from './managerSettingsPills'

export function SettingsPills() {
  const texts = useTexts(settingsTabTexts)
  const location = useLocation()
  // The hook runs inside the condition, before the early return, so every render calls the same
  // hooks in the same order. Do not move a hook below this line.
  if (!useCurrentUser().isManager) return null
  return (
    <Box sx={{ display: 'flex', gap: 0.5, p: 0.5, border: 1, borderColor: 'divider', borderRadius: 99 }}>
      {managerSettingsPills.map((pill) => {
        const isActive = isPillActive(pill, location)
        return (
          <Button
            key={pill.name}
            component={Link}
            to={pill.to}
            color={isActive ? 'primary' : 'inherit'}
            aria-current={isActive ? 'page' : undefined}
            sx={{
              borderRadius: 99,
              minHeight: 36,
              fontWeight: isActive ? 700 : 500,
              backgroundColor: isActive ? 'action.selected' : undefined,
            }}
          >
            {texts[pill.name]}
          </Button>
        )
      })}
    </Box>
  )
}
