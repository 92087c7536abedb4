/*
 * Lays out a manager's home page: a greeting, the link to the first steps, shortcut cards and two
 * groups of tiles. The entries come from `homeEntries` as view keys with text keys, and are joined
 * here with their translated labels and icons. Shortcuts go to a view through the workspace's
 * `openManagerView`, while tiles are real links built with `managerViewPath`. `Tiles` also checks
 * its entries against the views that the workspace allows.
 */
import Badge from '@mui/icons-material/BadgeOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import CardActionArea from '@mui/material/CardActionArea'
import Stack from '@mui/material/Stack'
import { darken, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { dayPartAt } from '@/core/dates/greetingAt'
import { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { StatCard } from '@/core/ui/figures/StatCard'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { GettingStartedLink } from '../shared/GettingStartedLink'
import { managerViewPath, useManagerWorkspace } from '../shared/managerViews'
import { greetedName } from './greetedName'
import { type HomeEntry, moreActions, quickActionIcons, quickActions, shortcuts } from './homeEntries'

/**
 * The 0 in `minmax` lets both columns shrink below the width of their content; with a plain `1fr`,
 * a long word could widen one column and push the grid past a narrow screen.
 */
const pairsSx = { display: 'grid', gridTemplateColumns: 'repeat(2, minmax(0, 1fr))', gap: 1.5 }

/** Where a manager lands on a phone or a tablet. */
export function ManagerHome() {
  const texts = useTexts(workspaceTexts).home
  const { openManagerView } = useManagerWorkspace()
  return (
    <WorkspacePageHero disableContentCard maxWidth={900}>
      <Stack spacing={2.5}>
        <GreetingCard />
        <GettingStartedLink />
        <Box sx={pairsSx}>
          {shortcuts.map(({ key, textKey }) => (
            <StatCard
              key={key}
              {...texts.shortcuts[textKey]}
              icon={<ViewIcon of={key} />}
              onClick={() => openManagerView(key)}
            />
          ))}
        </Box>
        <Tiles title={texts.quickActions} entries={quickActions} />
        <Tiles title={texts.more} entries={moreActions} compact />
      </Stack>
    </WorkspacePageHero>
  )
}

/** Dark enough for white letters in every palette. */
const greetingSx = ({ palette: { primary, info } }: Theme) => ({
  p: 2.5,
  borderRadius: 2,
  color: 'common.white',
  bgcolor: darken(primary.main, 0.55),
  backgroundImage: `linear-gradient(135deg, ${darken(primary.dark, 0.4)}, ${darken(primary.main, 0.4)} 60%, ${darken(info.light, 0.45)})`,
})

/**
 * The hour is read while rendering, so a page left open keeps its greeting until something renders
 * it again. The large name is a plain `div`, and the small title under it is the `h1`, so the
 * page's heading for screen readers is its title and not a person.
 */
function GreetingCard() {
  const texts = useTexts(workspaceTexts).home
  // The name falls back on the translated `nameless` text, which is handed to `greetedName`
  // because that function stands outside the translations.
  const { user } = useCurrentUser()
  return (
    <Row justify="between" sx={greetingSx}>
      <Box sx={{ minWidth: 0 }}>
        <Typography variant="subtitle2">{texts.greetings[dayPartAt(new Date().getHours())]}</Typography>
        <Typography variant="h5" component="div" sx={{ fontWeight: 800, overflowWrap: 'anywhere' }}>
          {greetedName(user, texts.nameless)}
        </Typography>
        <Typography variant="body2" component="h1">
          {texts.title}
        </Typography>
      </Box>
      <Button
        component={Link}
        to="/employee/my-time"
        size="small"
        startIcon={<Badge />}
        sx={{ color: 'inherit', border: 1, borderRadius: 5, '&.Mui-focusVisible': { outline: '2px solid' } }}
      >
        {texts.employeeView}
      </Button>
    </Row>
  )
}

function ViewIcon({ of }: { of: HomeEntry['key'] }) {
  // The capital letter is needed: JSX would take a lowercase `icon` for an HTML tag. The lookup
  // has no fallback, so each key used in an entry needs an icon in `quickActionIcons`.
  const Icon = quickActionIcons[of]
  return <Icon sx={{ p: 0.75, fontSize: 32, borderRadius: 1, color: 'primary.text', bgcolor: 'action.selected' }} />
}

function Tiles({ title, entries, compact }: { title: string; entries: HomeEntry[]; compact?: boolean }) {
  // `labelKey` may point into the menu texts or to `employees`, which comes from the home texts,
  // so both are merged into one table. `employees` stands last and would win over a menu text of
  // the same name.
  const labels = { ...useTexts(managerMenuTexts), employees: useTexts(workspaceTexts).home.employees }
  const { allowedViewKeys } = useManagerWorkspace()
  const allowed = entries.filter(({ key }) => allowedViewKeys.includes(key))
  // With no entry left the title goes too, so that no heading stands over an empty grid.
  if (!allowed.length) return null
  return (
    <Section title={title}>
      <Box sx={pairsSx}>
        {allowed.map(({ key, labelKey }) => (
          <Card key={key} variant="outlined" sx={{ '&:active': { scale: 0.985 } }}>
            <CardActionArea
              component={Link}
              to={managerViewPath(key)}
              sx={{ ...tileSx, minHeight: compact ? 48 : 60, fontSize: compact ? '0.8125rem' : '0.875rem' }}
            >
              <ViewIcon of={key} />
              {labels[labelKey]}
            </CardActionArea>
          </Card>
        ))}
      </Box>
    </Section>
  )
}

/**
 * Declared below `Tiles` but read only when it renders, by which time the module has run to its
 * end; using it in a constant further up would throw. `height: '100%'` fills the grid cell, so two
 * tiles side by side stay equally tall when one label wraps.
 */
const tileSx = {
  display: 'flex',
  justifyContent: 'start',
  gap: 1,
  height: '100%',
  p: 1,
  fontWeight: 700,
  lineHeight: 1.25,
}
