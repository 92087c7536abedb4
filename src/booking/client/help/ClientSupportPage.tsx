/*
 * Shows a client the help centre: a search over help articles, quick actions, questions with
 * answers, and ways to get in touch. `ClientPage` hands down the tenant's slug, which the search
 * and the quick actions need for their links. Those links go through `actionHref`, which keeps the
 * tenant on the client's own pages; links to the platform's pages go through `platformPage`, so
 * that they also work from a tenant's own domain. The search starts with a built-in catalogue and
 * changes to the loaded articles once they are there.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import Link from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useMemo, useState } from 'react'
import { classifyHost } from '@/core/hosts/hosts'
import { appOrigin } from '@/core/hosts/origins'
import { sessionToken } from '@/core/session/storedSession'
import { buildSettings } from '@/core/settings'
import { SearchField } from '@/core/ui/form/SearchField'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { ClientPage } from '../ClientPage'
import { useIsClient } from '../clientRole'
import { clientArticles, type HelpArticle, helpSearchCatalog } from './helpArticles'
import { searchHelp } from './helpSearch'
import { clientHelpCategories, clientHelpFaq, clientKeyLinks, clientQuickActions } from './helpTables'
import { loadHelpArticles } from './siteMap'

/** A tenant's own domain has the client's pages, but not those of the platform. */
const platformPage = (path: string) => (classifyHost() === 'custom' ? appOrigin + path : path)

/** Where a quick action leads; the client's own pages are told for which tenant. */
function actionHref(path: string, slug: string): string {
  // The dashboard lies outside `/client/` but belongs to the client too, so it also keeps the
  // tenant and the current host. Any other path is a page of the platform.
  if (!path.startsWith('/client/') && path !== '/dashboard') return platformPage(path)
  // With the slug `sunrise-studio`, `/client/bookings` becomes
  // `/client/bookings?site=sunrise-studio`; a path that already has a query gets `&site=` instead.
  // Without a slug the path stays bare.
  return slug ? `${path}${path.includes('?') ? '&' : '?'}site=${encodeURIComponent(slug)}` : path
}

/** Help for a tenant's client. */
export const ClientSupportPage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="Help Center" slugOverride={slugOverride} hasOwnHeading>
    {(slug) => (
      <>
        <HelpSearch slug={slug} />
        <QuickActions slug={slug} />
        <Cards title="Knowledge Base Categories">
          {clientHelpCategories.map(({ title, articles, to }) => (
            <Card key={title} sx={cardSx}>
              <CardTitle>{title}</CardTitle>
              <Box component="ul" sx={{ flex: 1, m: 0, pl: 2.5 }}>
                {articles.map((name) => (
                  <li key={name}>{name}</li>
                ))}
              </Box>
              <Button component={SiteLink} to={platformPage(to)} aria-label={`Read in documentation: ${title}`}>
                Read in documentation
              </Button>
            </Card>
          ))}
        </Cards>
        <Cards title="FAQs">
          {clientHelpFaq.map(({ question, answer }) => (
            <Card key={question} sx={cardSx}>
              <CardTitle>{question}</CardTitle>
              <Typography>{answer}</Typography>
            </Card>
          ))}
        </Cards>
        <Cards title="Additional Resources">
          <ContactCard />
          <Card sx={cardSx}>
            <CardTitle>Key links</CardTitle>
            {clientKeyLinks.map(({ label, to }) => (
              <Link key={label} component={SiteLink} to={platformPage(to)}>
                {label}
              </Link>
            ))}
            <Divider flexItem />
            <Typography variant="body2">
              Average response time: within 2 hours. Priority support for Pro plans responds in 30 minutes or less.
            </Typography>
          </Card>
        </Cards>
      </>
    )}
  </ClientPage>
)

/**
 * Text buttons have padding of their own, and the negative margin pulls their labels back towards
 * the edge of the card's other text. The constant may stand below the page that uses it, since it
 * is read only on rendering, when the module has been loaded.
 */
const cardSx = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'start',
  gap: 1.5,
  p: 3,
  '& > .MuiButton-text': { marginInlineStart: -1 },
} as const

/**
 * A third-level heading, because `Cards` puts a second-level one above it and `HelpSearch` holds
 * the page's only first-level one; the order matters to screen readers.
 */
const CardTitle = ({ children }: { children: string }) => (
  <Typography component="h3" variant="subtitle1" sx={{ fontWeight: 700 }}>
    {children}
  </Typography>
)

/**
 * `min(100%, 250px)` lets a column shrink on a screen narrower than 250 pixels, where a fixed
 * minimum would overflow. With `auto-fit` a few cards stretch to fill the row.
 */
const Cards = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box component="section" sx={{ display: 'grid', gap: 2 }}>
    <Typography component="h2" variant="h5">
      {title}
    </Typography>
    <Box sx={{ display: 'grid', gap: 2, gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 250px), 1fr))' }}>
      {children}
    </Box>
  </Box>
)

/**
 * Actions outside `/client/` appear for managers only. When the token names no role, `useIsClient`
 * has to ask the back end, so those cards can appear later than the others. This decides only what
 * is shown, not what a page allows.
 */
function QuickActions({ slug }: { slug: string }) {
  // Managers look for help here, too.
  const { isManager } = useIsClient(sessionToken())
  return (
    <Cards title="Quick Actions">
      {clientQuickActions
        .filter(({ to }) => to.startsWith('/client/') || isManager)
        .map(({ title, description, to, icon: Icon }) => (
          <Card key={title} sx={cardSx}>
            <Chip icon={<Icon />} label={title} variant="outlined" />
            <Typography sx={{ flex: 1 }}>{description}</Typography>
            <Button component={SiteLink} to={actionHref(to, slug)} aria-label={`Go there: ${title}`}>
              Go there
            </Button>
          </Card>
        ))}
    </Cards>
  )
}

function ContactCard() {
  // Both the link and the visible label use this one setting, so they cannot differ.
  const { administrationEmail: address } = buildSettings
  return (
    <Card sx={cardSx}>
      <CardTitle>Contact the Korvanta team</CardTitle>
      <Typography sx={{ flex: 1 }}>
        Need tailored assistance or want to escalate an issue? Reach our specialists.
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        <Button variant="contained" component={SiteLink} to={platformPage('/contact')}>
          Contact us
        </Button>
        <Button variant="outlined" href={`mailto:${address}`}>
          Email {address}
        </Button>
      </Box>
    </Card>
  )
}

function HelpSearch({ slug }: { slug: string }) {
  const [query, setQuery] = useState('')
  // Loads as soon as the page is shown, not at the first letter typed. The key has no slug,
  // because the articles are the same for every tenant.
  const load = useQuery({ queryKey: ['help-articles'], queryFn: loadHelpArticles })
  // Covers the time before the answer as well as a failed load: in both cases there is no data,
  // and the search goes on with the built-in catalogue.
  const articles = load.data ?? helpSearchCatalog
  const text = query.trim()
  // The client's own articles come first, so they stand above matches from the general
  // documentation. Both lists keep their identity between renders, so the search runs again only
  // when the query or the loaded articles change.
  const found = useMemo(() => [...searchHelp(query, clientArticles), ...searchHelp(query, articles)], [query, articles])

  let heading = 'Popular help articles'
  // Matches from the lists at hand already appear below while this heading shows; the number of
  // results is not final until the load has ended. A query of nothing but spaces counts as none
  // and leaves the popular articles in place.
  if (text && load.isLoading) heading = 'Loading help articles…'
  else if (text) heading = found.length ? `Results for “${text}”` : `No results for “${text}”`
  // The `status` region stays on the page while the heading in it changes, which lets screen
  // readers announce the outcome without moving the focus from the search field.
  return (
    <Card component="section" sx={{ display: 'grid', gap: 2, p: { xs: 2.5, sm: 4 } }}>
      <Chip label="Help Center" color="primary" size="small" sx={{ justifySelf: 'start' }} />
      <Typography component="h1" variant="h4">
        How can we help you today?
      </Typography>
      <Typography>Search for what you want to do, or go straight to your bookings and payments.</Typography>
      <SearchField label="Search the help center" value={query} onChange={setQuery} />
      <Typography variant="body2">
        Tip: Managers have access to the full knowledge base at{' '}
        <Link component={SiteLink} to={platformPage('/docs')}>
          {buildSettings.primaryHost}/docs
        </Link>
        .
      </Typography>
      <div role="status">
        <Typography component="h2" variant="subtitle1" sx={{ fontWeight: 700 }}>
          {heading}
        </Typography>
      </div>
      {text && !found.length ? (
        <Typography>Try searching for terms like “invoice”, “cancel”, or “card”.</Typography>
      ) : (
        <ArticleList slug={slug} articles={text ? found : clientArticles} />
      )}
    </Card>
  )
}

/**
 * Unlike the cards, this grid uses `auto-fill`, which keeps empty columns, so a single result does
 * not stretch across the whole width.
 */
const ArticleList = ({ slug, articles }: { slug: string; articles: HelpArticle[] }) => (
  <Box
    component="ul"
    sx={{
      display: 'grid',
      gap: 2,
      gridTemplateColumns: 'repeat(auto-fill, minmax(min(100%, 280px), 1fr))',
      m: 0,
      p: 0,
      listStyle: 'none',
    }}
  >
    {articles.map(({ to, title, description }) => (
      <li key={title}>
        <Link component={SiteLink} to={actionHref(to, slug)} sx={{ fontWeight: 600 }}>
          {title}
        </Link>
        <Typography variant="body2">{description}</Typography>
      </li>
    ))}
  </Box>
)
