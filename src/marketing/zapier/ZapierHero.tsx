/*
 * Draws the top of the Zapier page: a tag, the h1, an introduction, two buttons and a short list,
 * on a pale gradient that adapts to the color scheme. The text is written in place; just the
 * settings path comes from the page data, which the other Zapier sections link to as well.
 */
import AppsOutlined from '@mui/icons-material/AppsOutlined'
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import LockOutlined from '@mui/icons-material/LockOutlined'
import Stack from '@mui/material/Stack'
import { alpha, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CheckListItem, PlainList } from '../shared/blocks/CheckListItem'
import { CtaButton } from '../shared/blocks/CtaButton'
import { hairline, heroTitleLook, isDark } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { Tag } from '../shared/blocks/Tag'
import { zapierSettingsPath } from './zapierPageData'

/**
 * Gradient stops from the top left to the bottom right corner. They must be in a format that MUI's
 * alpha can parse, such as hex.
 */
const pastels = ['#e6f4fe', '#f1effe', '#fff4e8']

/**
 * Passed as a function, so that sx calls it with the current theme. Light mode uses the pastels at
 * full strength. Dark mode keeps 4% of each, so the first stop becomes rgba(230, 244, 254, 0.04)
 * and the dark page shows through; at full strength the light text would be lost on it.
 */
const ground = (theme: Theme) => ({
  background: `linear-gradient(135deg, ${pastels.map((color) => alpha(color, isDark(theme) ? 0.04 : 1)).join(', ')})`,
  borderBottom: hairline(theme),
})

/**
 * The h1 of the Zapier page is here, so the sections that follow should not add another. The list
 * has two columns from md up.
 */
export const ZapierHero = () => (
  <MarketingSection sx={ground}>
    <Stack sx={{ gap: 2.5, maxWidth: 860, pt: { md: 3 } }}>
      <Tag>New: Zapier for Korvanta</Tag>
      <Typography component="h1" sx={heroTitleLook}>
        Automate every booking, shift, break and payroll moment with Zapier
      </Typography>
      <Typography sx={{ color: 'text.secondary', fontSize: { md: '1.2rem' } }}>
        Korvanta streams bookings, shifts, clock-ins, leave, onboarding and payroll into Zapier. Zapier can create
        bookings, employees and shifts in Korvanta, and attach signed documents.
      </Typography>
      <ButtonRow>
        <CtaButton
          cta={{ label: 'Open Zapier settings', to: zapierSettingsPath }}
          size="large"
          startIcon={<BoltOutlined />}
        />
        <CtaButton
          cta={{ label: 'See a live demo', to: '/demo' }}
          variant="outlined"
          size="large"
          startIcon={<AutoAwesomeOutlined />}
        />
      </ButtonRow>
    </Stack>
    <PlainList sx={{ gridTemplateColumns: { md: '1fr 1fr' }, columnGap: 4, maxWidth: 960 }}>
      <CheckListItem
        icon={<AppsOutlined />}
        text="6,000+ apps: chat, spreadsheets, CRMs, accounting, e-signature and BI tools."
      />
      <CheckListItem
        icon={<LockOutlined />}
        text="API keys, optional HMAC signing secrets, and event delivery that never holds up your work."
      />
    </PlainList>
  </MarketingSection>
)
