/*
 * Shows a bar that stays at the top while the site scrolls, with the state of the draft and the
 * actions to pick a theme, publish or go to the editor. The settings belong to the parent: both
 * actions hand the record that the back end answers with to onSettings, and the chips follow from
 * the new props. The bar itself keeps just a short status text and the anchor of the theme menu.
 * Saving a theme changes the draft alone; visitors see it after publishing.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { publishQuestion } from '@/website/shared/publishQuestion'
import { refreshPublicSite } from '@/website/shared/refreshPublicSite'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import type { SiteThemeChoice } from '@/website/shared/websiteRecords'
import { readWebsiteSettings } from '@/website/shared/websiteSettingsQuery'
import { SiteLink } from '../shared/SiteLink'
import type { SiteCompany } from '../shared/siteRecords'
import type { SiteSettings } from '../shared/websiteSettings'

interface Props {
  company: SiteCompany | null | undefined
  settings: SiteSettings | null
  onSettings: (settings: SiteSettings) => void
  /**
   * Called after a successful publication, once the new settings have been handed over.
   */
  onPublished: () => void
  onEdit: () => void
  /** Where the site shows its services; absent when its owner has made no page for them. */
  servicesHref?: string
  height: number
}

const STATUS_MS = 2000

/**
 * An empty text stands for a site that was never published, and the bar then shows no chip for it.
 */
const publishedLabel = (settings: SiteSettings | null) =>
  settings?.branding_published_at ? `Published ${formatDateTime(settings.branding_published_at)}` : ''

/**
 * Shown when it is unknown whether the request took effect, so that the manager does not take it
 * for a plain failure.
 */
const NO_ANSWER = 'No answer: please check'

/** Above the site, for the one who manages it. */
export function ManagerBar({ company, settings, onSettings, onPublished, onEdit, servicesHref, height }: Props) {
  const companyId = company?.id
  const slug = company?.slug ?? ''
  const [status, setStatus] = useState('')
  const [menuAnchor, setMenuAnchor] = useState<HTMLElement | null>(null)
  // The company id is part of the key, so that the themes of one company are not shown for
  // another.
  const themes = useQuery({
    queryKey: ['site-themes', companyId],
    queryFn: async () => (await websiteBuilderApi.listThemes(companyId)).data,
  })

  // Clears the status after two seconds. A different text within that time cancels the old timer,
  // so a new message gets its full two seconds.
  useEffect(() => {
    if (!status) return
    const timer = setTimeout(() => setStatus(''), STATUS_MS)
    return () => clearTimeout(timer)
  }, [status])

  const themeSave = useAction({
    mutationFn: (theme_id: SiteThemeChoice['id']) =>
      websiteBuilderApi.saveSettings(companyId, { theme_id }, { publish: false }),
    // An answer without a record keeps the settings that the parent has; the save still counts as
    // done.
    onSuccess: ({ data }) => {
      if (data) onSettings(data)
      setStatus('Theme saved')
    },
    onError: (error) => setStatus(isOutcomeUnknown(error) ? NO_ANSWER : 'Failed to save theme'),
    failureText: 'Failed to save theme',
    // The menu stays open with its items disabled while the save runs, and closes after success
    // and failure alike.
    onSettled: () => setMenuAnchor(null),
  })

  const publication = useAction({
    // Reads the settings afresh, since the draft may have changed after this page was loaded. A
    // failed read gives null instead of stopping the action.
    read: async () => (companyId ? readWebsiteSettings(companyId).catch(() => null) : null),
    // Compares what the bar shows with what was just read, so that the manager is asked before
    // publishing changes that the bar did not show.
    questionBefore: (_, latest) => publishQuestion(settings ?? {}, latest, false),
    mutationFn: () => websiteBuilderApi.publish(companyId, true),
    successText: 'Site published',
    onSuccess: ({ data }) => {
      // An empty object is not a settings record: passing it on would wipe the name of the theme
      // and the publication time from the bar.
      if (data && Object.keys(data).length) onSettings(data)
      refreshPublicSite(slug, data?.branding_published_at)
      onPublished()
      setStatus('Published')
    },
    onError: (error) => setStatus(isOutcomeUnknown(error) ? NO_ANSWER : 'Publish failed'),
    failureText: 'Publish failed',
    isRepeatable: true,
  })

  // The color of the chip hangs on the wording: a new failure text must contain "fail" or "No
  // answer", or it will show as a success.
  const hasFailed = /fail|No answer/i.test(status)
  const published = publishedLabel(settings)
  // Ids may be numbers or texts, so the menu compares both as numbers: a stored "4" marks the
  // theme with id 4. With no theme stored the comparison is with NaN, which marks none.
  const theme = settings?.theme?.id ?? settings?.theme_id

  return (
    <Box
      role="region"
      aria-label="Manage this site"
      sx={{
        position: 'sticky',
        top: 0,
        zIndex: 40,
        height,
        px: 2,
        display: 'flex',
        alignItems: 'center',
        gap: 1,
        overflowX: 'auto',
        whiteSpace: 'nowrap',
        backgroundColor: '#111827',
        color: '#f9fafb',
        '& > *': { flexShrink: 0 },
        '& .MuiChip-root': { color: 'inherit', borderColor: 'rgba(255,255,255,0.35)' },
        '& .MuiButton-root': { color: 'inherit', borderColor: 'rgba(255,255,255,0.5)' },
        '& .MuiButton-root.Mui-disabled': { color: 'rgba(255,255,255,0.6)' },
      }}
    >
      <Chip variant="outlined" label={`Editing: ${company?.name || 'Company'}`} />
      {settings?.has_unpublished_changes && <Chip variant="outlined" label="Draft changes pending" />}
      {published && <Chip variant="outlined" label={published} />}
      <Box role="status">{status && <Chip color={hasFailed ? 'error' : 'success'} label={status} />}</Box>
      <Box sx={{ flex: 1 }} />
      {Boolean(themes.data?.length) && (
        <Button aria-haspopup="menu" onClick={(event) => setMenuAnchor(event.currentTarget)}>
          Pick theme
        </Button>
      )}
      <Menu anchorEl={menuAnchor} open={Boolean(menuAnchor)} onClose={() => setMenuAnchor(null)}>
        {themes.data?.map(({ id, name }) => (
          <MenuItem
            key={id}
            selected={Number(id) === Number(theme)}
            disabled={themeSave.isPending}
            onClick={() => themeSave.run(id)}
          >
            {name || `Theme #${id}`}
          </MenuItem>
        ))}
      </Menu>
      {servicesHref && (
        <Button component={SiteLink} to={servicesHref}>
          View Services
        </Button>
      )}
      <Button variant="outlined" disabled={publication.isPending} onClick={() => publication.run()}>
        {publication.isPending ? 'Publishing…' : 'Publish'}
      </Button>
      <Button variant="outlined" onClick={onEdit}>
        Edit Site
      </Button>
    </Box>
  )
}
