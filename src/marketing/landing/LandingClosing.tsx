/*
 * Draws the closing panel of a landing page: header, call-to-action buttons, then an optional row
 * of related links and optional extra content. The buttons come from `PanelButtons`, so they match
 * those of the hero.
 */
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Link } from 'react-router'
import { BrandPanel } from '../shared/blocks/BrandPanel'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import type { LinkRecord } from '../shared/blocks/marketingCta'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { PanelButtons } from './LandingHero'
import type { ClosingRecord } from './landingRecords'

interface Props {
  cta: ClosingRecord
  /**
   * `href` is the React key, so a target may appear once.
   */
  links?: readonly LinkRecord[]
  secondaryIcon?: ReactNode
  /** At the foot of the panel. */
  children?: ReactNode
}

/**
 * `as const` keeps the literal types that `sx` expects. The row for `children` spreads this first
 * and then sets `columnGap` to 1.5, which overrides the 3.
 */
const footRow = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 3, rowGap: 1.5 } as const

/**
 * The empty default makes `links.length` valid and leaves out the `nav` landmark when there are no
 * links.
 */
export function LandingClosing({ cta, links = [], secondaryIcon, children }: Props) {
  return (
    <MarketingSection>
      <BrandPanel>
        <Stack sx={{ alignItems: 'center', gap: 3.5 }}>
          <SectionHeader eyebrow={cta.overline} title={cta.title} subtitle={cta.body} />
          <PanelButtons primary={cta.primary} secondary={cta.secondary} secondaryIcon={secondaryIcon} centered />
          {links.length > 0 && (
            <Stack component="nav" aria-label="Related pages" sx={footRow}>
              {links.map(({ label, href }) => (
                <MuiLink key={href} component={Link} to={href} color="inherit" underline="hover" variant="body2">
                  {label}
                </MuiLink>
              ))}
            </Stack>
          )}
          {children && <Stack sx={{ ...footRow, columnGap: 1.5 }}>{children}</Stack>}
        </Stack>
      </BrandPanel>
    </MarketingSection>
  )
}
