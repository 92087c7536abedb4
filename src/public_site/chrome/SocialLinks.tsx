/*
 * Turns stored social links into a wrapping row of icon buttons that open in a new tab, or renders
 * nothing for an empty list. The caller passes the function that resolves addresses, so header,
 * drawer and footer can share this.
 */
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import { Suspense } from 'react'
import { SiteLink } from '../shared/SiteLink'
import type { SocialLink } from '../shared/siteChrome'
import { socialIconOptions } from '../shared/socialNetworks'
import type { ChromeEditing } from './chromeEditing'
import { defaultSocialIcon, socialIconComponents } from './socialIcons'

interface Props {
  links: SocialLink[]
  hrefOf: (link: unknown) => string
  /** Whoever edits the site gets a hint. */
  editing?: ChromeEditing
}

/**
 * An unknown network goes by its raw key, so the button still has a name.
 */
const networkName = (key: string) => socialIconOptions.find((option) => option.key === key)?.label ?? key

export const SocialLinks = ({ links, hrefOf, editing }: Props) =>
  links.length > 0 && (
    <Stack component="ul" direction="row" sx={{ flexWrap: 'wrap', m: 0, p: 0, listStyle: 'none' }}>
      {links.map(({ icon, href, label }, index) => {
        // An icon key without a component gets the default icon. The capital letter is needed, as
        // JSX would take a lower-case name for an HTML tag.
        const Icon = socialIconComponents[icon] ?? defaultSocialIcon
        // The button holds no text, so its name for screen readers is the link's label or else the
        // network's. Each icon has its own Suspense: one that is still loading leaves only its own
        // button blank, not the whole header or footer.
        return (
          <li key={index}>
            <IconButton
              component={SiteLink}
              to={hrefOf(href)}
              target="_blank"
              aria-label={label || networkName(icon)}
              title={editing?.texts.social}
              color="inherit"
              sx={{ width: 34, height: 34 }}
            >
              <Suspense>
                <Icon fontSize="small" />
              </Suspense>
            </IconButton>
          </li>
        )
      })}
    </Stack>
  )
