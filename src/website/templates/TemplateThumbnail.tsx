/*
 * Shows a template's picture, or a small preview of its first page when it has none, with the
 * caller's buttons on a veil above. Rendering does not fetch the detail that the preview needs:
 * the query is switched off, and the pointer's entry into the frame starts it. Until then a
 * caption takes the preview's place.
 */
import Box from '@mui/material/Box'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { safeMediaUrl } from '@/core/safety/links'
import { Muted } from '@/core/ui/Muted'
import { PagePreview } from '../pages/PagePreview'
import { type ListedTemplate, templatePages, templateQuery } from './siteTemplates'
import { templatePageTheme } from './templateLook'

interface Props {
  template: ListedTemplate
  version: string
  /** The buttons that appear over it under the pointer. */
  children: ReactNode
}

/**
 * The frame is the positioned parent of the picture, the preview and the veil. The last rule
 * reaches direct children only, so an extra wrapper around the `img` or the `inert` element would
 * lose its size.
 */
const frameSx = {
  position: 'relative',
  height: 180,
  display: 'grid',
  placeItems: 'center',
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  bgcolor: 'action.hover',
  overflow: 'clip',
  '& > img, & > [inert]': { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' },
}

/**
 * Opacity hides the buttons but leaves them focusable, so that a user of the keyboard can reach
 * them and `:focus-within` then reveals the veil.
 */
const veilSx = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 1,
  bgcolor: 'rgba(0, 0, 0, 0.35)',
  opacity: 0,
  transition: 'opacity 180ms',
  '&:hover, &:focus-within': { opacity: 1 },
  // A finger would press buttons that it cannot see.
  '@media (hover: none)': { display: 'none' },
}

/** The template's picture; without one, its first page, which loads when the pointer first comes. */
export function TemplateThumbnail({ template, version, children }: Props) {
  const { templates: texts } = useTexts(websiteToolTexts)
  // With `enabled: false` a gallery of 30 cards does not send 30 requests at mount. A detail that
  // the cache already holds is still returned, and `refetch` works regardless.
  const detail = useQuery({ ...templateQuery({ key: template.key, version }), enabled: false })
  const [isBroken, setIsBroken] = useState(false)
  const picture = safeMediaUrl(template.preview)
  const [page] = templatePages(detail.data)

  function loadDetail() {
    // Entering again while the detail loads, or once it is there, sends nothing. After a failed
    // first load there is no data, so the next entry tries again.
    if (!detail.data && !detail.isFetching) void detail.refetch()
  }

  // `inert` keeps links and fields inside the preview from taking focus or clicks. The veil comes
  // last, so it lies above the picture and the preview.
  return (
    <Box sx={frameSx} onMouseEnter={loadDetail}>
      {picture && !isBroken && (
        <img
          src={picture}
          alt={fill(texts.pictureOf, { name: template.name || template.key })}
          onError={() => setIsBroken(true)}
        />
      )}
      {!picture && page && (
        <div inert style={{ zoom: 0.9 }}>
          <PagePreview page={page} overrides={templatePageTheme(detail.data?.theme_key, page, 'mobile')} />
        </div>
      )}
      {!picture && !detail.data && <Muted variant="caption">{texts.hover}</Muted>}
      <Box sx={veilSx}>{children}</Box>
    </Box>
  )
}
