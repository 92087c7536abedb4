/*
 * Lays out a page as a heading row over its content, and tells the headings inside where they
 * stand. The title goes down through `TitleAboveContext`, so a section that repeats it hides its
 * own, and `UnderHeading` moves the content one level deeper. The content sits in a card or,
 * without a variant, in a plain box.
 */
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { Fragment, type ReactNode, useContext } from 'react'
import { Heading, TitleAboveContext, UnderHeading } from './Heading'
import { mergeSx, type Sx } from './mergeSx'
import { Row } from './Row'

interface Props {
  title?: ReactNode
  subtitle?: ReactNode
  /** Names a page that shows no title, for those who cannot see it. */
  hiddenTitle?: string
  headerActions?: ReactNode
  children?: ReactNode
  sx?: Sx
  /**
   * Lifts the width limit, so `maxWidth` then has no effect.
   */
  fullWidth?: boolean
  maxWidth?: number | string
  contentSx?: Sx
  contentVariant?: 'outlined' | 'elevation' | false
  /** For a page that is made of cards itself. */
  disableContentCard?: boolean
}

/** The frame of a back-office page: its one `h1`, its width, and the card around its content. */
export function WorkspacePageHero(props: Props) {
  const { title, subtitle, hiddenTitle, headerActions, children, sx, fullWidth, maxWidth = 1400, contentSx } = props
  // False from either prop leads to the plain box; an omitted `contentVariant` means an outlined
  // card.
  const variant = !props.disableContentCard && (props.contentVariant ?? 'outlined')
  // Just `true` hides the title here; a title above with the same words does not. It stays in the
  // outline for screen readers.
  const isRepeated = useContext(TitleAboveContext) === true
  // Without any title there is no heading to stand under, so the level must not go deeper.
  const Outline = title || hiddenTitle ? UnderHeading : Fragment
  return (
    <Box sx={mergeSx({ width: '100%' }, !fullWidth && { maxWidth, mx: 'auto' }, sx)}>
      {hiddenTitle && !title && (
        <Heading isPageTitle style={visuallyHidden}>
          {hiddenTitle}
        </Heading>
      )}
      {(title || subtitle || headerActions) && (
        <Row justify="between" sx={{ gap: 2, mb: 2 }}>
          <Box sx={{ flex: '1 1 240px', minWidth: 0 }}>
            {title && (
              <Heading isPageTitle sx={oneLine} style={isRepeated ? visuallyHidden : undefined}>
                {title}
              </Heading>
            )}
            {subtitle && (
              <Typography variant="body2" component="div" sx={{ maxWidth: 860, color: 'text.secondary' }}>
                {subtitle}
              </Typography>
            )}
          </Box>
          {headerActions && <Row>{headerActions}</Row>}
        </Row>
      )}
      <TitleAboveContext value={title}>
        <Outline>
          {variant ? (
            <Card variant={variant} sx={mergeSx(contentCardSx, contentSx)}>
              {children}
            </Card>
          ) : (
            <Box sx={contentSx}>{children}</Box>
          )}
        </Outline>
      </TitleAboveContext>
    </Box>
  )
}

/**
 * Cut to one line from `sm` up; on narrower screens the title wraps.
 */
const oneLine = { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: { sm: 'nowrap' } }

/**
 * Overrides the `overflow: hidden` that a Material UI card sets, which would clip what reaches
 * past its edge.
 */
const contentCardSx = { p: { xs: 2, sm: 3 }, overflow: 'visible' }
