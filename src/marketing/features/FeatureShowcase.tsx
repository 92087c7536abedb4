/*
 * Shows the features as a list of buttons beside a panel with the details of the active one.
 * FeatureShowcase owns the only state, the chosen index, and derives the position, the active
 * feature and the accent color from it on each render. Choice and Detail merely draw what they are
 * given. Pointing at, focusing or clicking a Choice calls activate, which stores the index and
 * tells the parent the new accent.
 */
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { alpha, styled, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { type ReactNode, useId, useState } from 'react'
import { CheckList } from '../shared/blocks/CheckListItem'
import { FloatingBlobs, holdsBlobs } from '../shared/blocks/FloatingBlob'
import { IconTile } from '../shared/blocks/IconTile'
import { brandColor, hairline, isDark, onPage } from '../shared/blocks/looks'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { type Feature, twoDigits } from './feature'
import { accentAt } from './featureAccents'

interface Props {
  eyebrow?: string
  title?: string
  subtitle?: string
  features: readonly Feature[]
  /** Told of each change; the first feature's color is the accent until then. */
  onAccentChange: (accent: string) => void
  /** Under the two columns. */
  children?: ReactNode
}

/**
 * Returns a function of the theme, a form that sx accepts, because the strength of the two glows
 * depends on the mode: 0.2 and 0.16 in the dark, 0.18 and 0.12 otherwise.
 */
const tints = (accent: string) => (theme: Theme) => {
  const [first, second] = isDark(theme) ? [0.2, 0.16] : [0.18, 0.12]
  return {
    backgroundImage: `radial-gradient(circle at top left, ${alpha(accent, first)}, transparent 55%),
      radial-gradient(circle at bottom right, ${alpha(accent, second)}, transparent 45%)`,
  }
}

/**
 * The zero minimum matters: a plain fr track does not shrink below its content, so on a phone the
 * row of buttons would widen the page instead of scrolling within its column.
 */
const columns = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'minmax(0, 4fr) minmax(0, 8fr)' },
  gap: { xs: 2, md: 4 },
}

// On a phone the list runs sideways, so that the details stay in view under the finger.
const listColumn = {
  flexDirection: { xs: 'row', md: 'column' },
  pb: { xs: 1, md: 0 },
  gap: 1,
  alignSelf: 'start',
  position: { md: 'sticky' },
  top: { md: 120 },
  maxHeight: { md: '70vh' },
  overflow: 'auto',
  scrollbarWidth: 'thin',
} as const

/** A list of capabilities beside the details of the active one, in that one's accent color. */
export function FeatureShowcase({
  eyebrow = 'Why Korvanta',
  title,
  subtitle,
  features,
  onAccentChange,
  children,
}: Props) {
  // This may point past the end after the features change, so it is read only through position.
  const [chosen, setChosen] = useState(0)
  // Ties each button's aria-controls to the panel, and stays unique if the showcase appears twice
  // on a page.
  const detailId = useId()
  // With index 5 chosen and a list that has shrunk to 3, this gives 2, the last feature. An empty
  // list gives -1, which finds no feature, so nothing is rendered. The hooks stand above that
  // return because they must run on each render.
  const position = Math.min(chosen, features.length - 1)
  const active = features[position]
  if (!active) return null
  const accent = accentAt(position)

  // The accent is worked out from the new index, since the variable above still holds the color of
  // the current render.
  function activate(index: number) {
    setChosen(index)
    onAccentChange(accentAt(index))
  }

  const blobs = [
    { color: alpha(accent, 0.6), size: 960, opacity: 0.14, duration: 28, sx: { top: -220, left: -180 } },
    { color: alpha(accent, 0.45), size: 1120, opacity: 0.12, duration: 32, sx: { bottom: -240, right: -220 } },
  ]
  // An empty title falls back to the standard one as well, while the eyebrow's default applies
  // only when the prop is undefined.
  return (
    <MarketingSection id="features" blobs={blobs} sx={tints(accent)}>
      <SectionHeader
        eyebrow={<Tag>{eyebrow}</Tag>}
        title={title || 'Features That Work Together'}
        subtitle={subtitle}
      />
      <Box sx={columns}>
        <Stack sx={listColumn}>
          {features.map((feature, index) => (
            <Choice
              key={index}
              feature={feature}
              accent={index === position ? accent : undefined}
              controls={detailId}
              onActivate={() => activate(index)}
            />
          ))}
        </Stack>
        <Detail id={detailId} feature={active} position={position} accent={accent} />
      </Box>
      {children}
    </MarketingSection>
  )
}

/**
 * The pressed look hangs on aria-pressed, so what is seen and what is announced cannot differ. The
 * tint is a wide inset shadow that lies over the paper color instead of replacing it. The focus
 * outline is drawn inside the edge, where the scrolling list cannot cut it off, and flex none
 * keeps the buttons from being squeezed in that list.
 */
const ChoiceButton = styled('button')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  flex: 'none',
  gap: theme.spacing(1.5),
  padding: theme.spacing(1, 1.5),
  border: hairline(theme),
  borderRadius: 16,
  backgroundColor: theme.palette.background.paper,
  color: 'inherit',
  textAlign: 'start',
  cursor: 'pointer',
  transition: 'border-color 0.2s',
  [theme.breakpoints.down('md')]: { width: 240 },
  '&:hover, &[aria-pressed="true"]': { borderColor: brandColor(theme) },
  '&[aria-pressed="true"]': { boxShadow: `inset 0 0 0 100px ${alpha(brandColor(theme), 0.1)}` },
  '&:focus-visible': { outline: `2px solid ${brandColor(theme)}`, outlineOffset: -2 },
}))

interface ChoiceProps {
  feature: Feature
  /** Given to the active one only. */
  accent?: string
  controls: string
  /**
   * One mouse click can call this up to three times, by entering, focusing and clicking, so
   * repeating it must do no harm.
   */
  onActivate: () => void
}

/**
 * The accent has two uses: its presence marks the button as pressed, and its value colors the
 * icon. For a list of points the first one serves as the summary, and only from md upward; a plain
 * text shows at all widths.
 */
function Choice({ feature: { icon, title, description }, accent, controls, onActivate }: ChoiceProps) {
  const isText = typeof description === 'string'
  return (
    <ChoiceButton
      type="button"
      aria-pressed={Boolean(accent)}
      aria-controls={controls}
      onPointerEnter={onActivate}
      onFocus={onActivate}
      onClick={onActivate}
    >
      {icon && (
        <IconTile filled color={accent}>
          {icon}
        </IconTile>
      )}
      <span>
        <Typography component="span" sx={{ display: 'block', fontSize: '1rem', fontWeight: 700, lineHeight: 1.35 }}>
          {title}
        </Typography>
        <Typography component="span" sx={{ ...summaryLook, display: { xs: isText ? 'block' : 'none', md: 'block' } }}>
          {isText ? description : description[0]}
        </Typography>
      </span>
    </ChoiceButton>
  )
}

const summaryLook = { color: 'var(--soft-text)', fontSize: '0.8125rem', lineHeight: 1.45 }

/**
 * The panel stays mounted while its content changes, so the polite live region can announce the
 * new feature. Positions count from 0 and the label from 1. Wrapping and flattening the
 * description lets CheckList take both forms: 'A' becomes ['A'], and ['A', 'B'] stays as it is.
 */
function Detail({ id, feature, position, accent }: { id: string; feature: Feature; position: number; accent: string }) {
  const look = (theme: Theme) => ({
    ...holdsBlobs,
    justifyContent: 'center',
    gap: 3,
    p: { xs: 3, md: 7 },
    borderColor: alpha(accent, 0.32),
    backgroundImage: `linear-gradient(135deg, transparent, ${alpha(accent, 0.14)})`,
    '--accent-text': onPage(accent, theme),
    '& li': { color: 'text.primary', fontSize: { md: '1.125rem' } },
    '& li > svg': { mt: { md: '5px' } },
  })
  const blobs = [
    { color: alpha(accent, 0.45), size: 560, opacity: 0.16, duration: 26, sx: { top: -180, right: -160 } },
    { color: alpha(accent, 0.35), size: 520, opacity: 0.12, sx: { bottom: -160, left: -140 } },
  ]
  return (
    <CardSurface id={id} aria-live="polite" sx={look}>
      <FloatingBlobs blobs={blobs} />
      <Stack direction="row" sx={{ alignItems: 'center', gap: 2 }}>
        {feature.icon && (
          <IconTile filled color={accent} size={56}>
            {feature.icon}
          </IconTile>
        )}
        <Box sx={{ '& > *': { gap: 0 } }}>
          <SectionHeader
            eyebrow={`Capability ${twoDigits(position + 1)}`}
            title={feature.title}
            level="h3"
            align="start"
            small
          />
        </Box>
      </Stack>
      <Divider />
      <CheckList items={[feature.description].flat()} />
    </CardSurface>
  )
}
