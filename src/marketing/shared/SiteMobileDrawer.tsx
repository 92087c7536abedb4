/*
 * Draws the side drawer with the navigation, the language choice and the session's buttons for
 * narrow windows. The path decides on one of three lists: the product site's links, the manager's
 * settings, or the tabs of the user's workspace. All of them end up as `Row`, which draws a
 * caption or a link. The drawer holds no open state; links report back through `onClose`, and the
 * header then takes it away.
 */
import Close from '@mui/icons-material/Close'
import Logout from '@mui/icons-material/Logout'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Drawer from '@mui/material/Drawer'
import IconButton from '@mui/material/IconButton'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import Stack from '@mui/material/Stack'
import { Link, useLocation } from 'react-router'
import { marketingUrl } from '@/core/hosts/origins'
import { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { useWorkspaceTabs } from '@/employee/shared/useWorkspaceTabs'
import { workspaceTabPath } from '@/employee/shared/workspaceTabs'
import { LanguageSelect } from './LanguageSelect'
import { managerSettingsPills } from './managerSettingsPills'
import { SignedInLinks } from './SignedInLinks'
import { siteMenus } from './siteShellConstants'

/** A caption, a page of the application (`to`) or one outside of it (`href`). */
interface DrawerRow {
  /**
   * Also the React key among the drawer's own rows, so two rows of one list must not share a
   * label.
   */
  label: string
  /**
   * Wins over `href` if a row has both; with neither, the row is a caption.
   */
  to?: string
  href?: string
}

interface Props {
  open: boolean
  onClose: () => void
  signedIn: boolean
  /**
   * The header sets this only together with `signedIn`, so a signed-out visitor gets the product
   * site's rows.
   */
  onAppPath: boolean
  /**
   * Called without `onClose`: when the user declines to leave the page, the drawer stays open.
   */
  onLogout: () => void
}

/** Everything of the site header that a narrow window has no room for. */
export function SiteMobileDrawer({ open, onClose, signedIn, onAppPath, onLogout }: Props) {
  const texts = useTexts(landingNavTexts)
  const settingsTexts = useTexts(settingsTabTexts)
  const menus = siteMenus(texts)
  // Flattens the four menus into one list. The two captions stand where the wide bar has its menu
  // buttons, each followed by the rows of both columns of that menu.
  const productSiteRows: DrawerRow[] = [
    { label: texts.product },
    ...menus.product,
    ...menus.platform,
    { label: texts.resources },
    ...menus.resources,
    ...menus.integrations,
    { label: texts.pricing, href: marketingUrl('/en/pricing') },
    { label: texts.login, to: '/login' },
  ]
  const { isManager } = useCurrentUser()
  const { pathname } = useLocation()
  // True on the employee and recruiter paths, the application paths that remain once `/manager` is
  // taken out. There `WorkspaceRows` is drawn and `rows` is not used.
  const isInWorkspace = onAppPath && !pathname.startsWith('/manager')
  // Users who are not managers get an empty list, in line with `SettingsPills`, which draws
  // nothing for them.
  const settingsRows = (isManager ? managerSettingsPills : []).map(({ name, to }) => ({
    label: settingsTexts[name],
    to,
  }))
  const rows = onAppPath ? settingsRows : productSiteRows

  return (
    <Drawer
      anchor="right"
      open={open}
      onClose={onClose}
      // Above the chat assistant, as everything modal.
      sx={{ zIndex: 'modal' }}
      slotProps={{ paper: { 'aria-label': texts.menu.name, sx: { width: 280 } } }}
    >
      <Stack
        direction="row"
        sx={{ justifyContent: 'space-between', alignItems: 'center', p: 1, paddingInlineStart: 2 }}
      >
        <Box
          component="a"
          href={marketingUrl('/en')}
          onClick={onClose}
          sx={{ fontWeight: 800, color: 'text.primary', textDecoration: 'none' }}
        >
          Korvanta
        </Box>
        <IconButton aria-label={texts.menu.close} onClick={onClose}>
          <Close />
        </IconButton>
      </Stack>
      <Box component="nav" aria-label={texts.menu.main} sx={{ flex: 1, overflowY: 'auto' }}>
        <List dense>
          {isInWorkspace ? (
            <WorkspaceRows onFollow={onClose} />
          ) : (
            rows.map((row) => <Row key={row.label} {...row} onFollow={onClose} />)
          )}
        </List>
      </Box>
      <Stack spacing={1} sx={{ p: 2, borderTop: 1, borderColor: 'divider' }}>
        <LanguageSelect />
        {signedIn ? (
          <>
            <SignedInLinks onClick={onClose} sx={{ borderRadius: 99 }} />
            <Button variant="outlined" startIcon={<Logout />} onClick={onLogout}>
              {texts.logout}
            </Button>
          </>
        ) : (
          <Button variant="contained" component={Link} to="/register" onClick={onClose}>
            {texts.startTrial}
          </Button>
        )}
      </Stack>
    </Drawer>
  )
}

/** An employee's own pages. */
function WorkspaceRows({ onFollow }: { onFollow: () => void }) {
  // The tabs hook sits in a component of its own so that it runs only where the workspace rows are
  // shown; called in the drawer, it would run on every page. The current path goes into
  // `workspaceTabPath`, so a tab's address can depend on where the user is.
  const { pathname } = useLocation()
  return useWorkspaceTabs().map(({ value, label }) => (
    <Row key={value} label={label} to={workspaceTabPath(value, pathname)} onFollow={onFollow} />
  ))
}

function Row({ label, to, href, onFollow }: DrawerRow & { onFollow: () => void }) {
  const { pathname } = useLocation()
  // A caption does nothing when pressed, so it is drawn without a button and takes no `onFollow`.
  if (!to && !href)
    return (
      <ListItem>
        <ListItemText primary={label} slotProps={{ primary: { sx: { fontWeight: 700 } } }} />
      </ListItem>
    )
  // The hash is cut off before comparing, since `pathname` never holds one: a row to
  // `/about#careers` is marked on `/about`. An `href` row is never marked and leaves through a
  // plain anchor.
  const target = to ? { component: Link, to, selected: to.split('#')[0] === pathname } : { component: 'a', href }
  return (
    <li>
      <ListItemButton {...target} onClick={onFollow}>
        <ListItemText primary={label} />
      </ListItemButton>
    </li>
  )
}
