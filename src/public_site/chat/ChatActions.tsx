/*
 * Turns the two call-to-action records of a tenant's chatbot settings into a row of link buttons.
 * Each record is checked as it is read, so one without a usable label and address is dropped. When
 * none is left, or there is no company slug, nothing is rendered, not even the empty row.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { isRecord } from '@/core/isRecord'
import { resolveNavHref } from '../chrome/siteLinks'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { SiteLink } from '../shared/SiteLink'
import { siteAddress } from '../shared/siteAddress'
import { BUTTON, BUTTON_HOVER, BUTTON_TEXT, type ChatLook } from './chatLook'
import { configText } from './chatMessages'

const filled = { background: BUTTON, color: BUTTON_TEXT, '&:hover': { background: BUTTON_HOVER } }
const outlined = { border: '1px solid currentColor', color: 'var(--korv-text, inherit)' }

/** Up to two buttons that the business put below its conversations. */
export function ChatActions({
  companySlug,
  config,
  look,
}: {
  companySlug: string
  config: ChatbotConfig | null
  look: ChatLook
}) {
  const actions = [
    { action: config?.primary_cta, sx: filled },
    { action: config?.secondary_cta, sx: outlined },
  ].flatMap(({ action, sx }) => {
    // A value that isRecord turns down is read as an empty record, so label and href are undefined
    // and configText makes '' of them. A label of '  ' is trimmed to '' too, which drops the
    // button even when its href is good.
    const { label, href } = isRecord(action) ? action : {}
    return configText(label) && configText(href) ? [{ label: configText(label), href: configText(href), sx }] : []
  })
  if (!companySlug || !actions.length) return null
  return (
    <Box sx={{ display: 'flex', gap: 1, px: 1.5, pt: 1.5, bgcolor: look.footerBg }}>
      {actions.map(({ label, href, sx }) => (
        <ButtonBase
          key={label}
          component={SiteLink}
          to={resolveNavHref(href, siteAddress(companySlug), [])}
          sx={{
            flex: 1,
            minHeight: 40,
            px: 1.5,
            borderRadius: 2,
            font: 'inherit',
            fontSize: 14,
            fontWeight: 600,
            ...sx,
          }}
        >
          {label}
        </ButtonBase>
      ))}
    </Box>
  )
}
