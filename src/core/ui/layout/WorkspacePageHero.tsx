import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import { alpha, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { Fragment, type ReactNode } from 'react'
import { Heading, UnderHeading } from './Heading'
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
  const variant = !props.disableContentCard && (props.contentVariant ?? 'outlined')
  const Outline = title || hiddenTitle ? UnderHeading : Fragment
  return (
    <Box sx={mergeSx({ width: '100%' }, !fullWidth && { maxWidth, mx: 'auto' }, sx)}>
      {hiddenTitle && !title && (
        <Heading isPageTitle style={visuallyHidden}>
          {hiddenTitle}
        </Heading>
      )}
      {(title || subtitle || headerActions) && (
        <Card variant="outlined" sx={heroSx}>
          <Box sx={{ flex: '1 1 240px', minWidth: 0 }}>
            {title && (
              <Heading isPageTitle sx={{ fontWeight: 900, letterSpacing: '-0.02em', ...oneLine }}>
                {title}
              </Heading>
            )}
            {subtitle && (
              <Typography variant="body2" component="div" sx={{ mt: 0.5, maxWidth: 860, color: 'text.secondary' }}>
                {subtitle}
              </Typography>
            )}
          </Box>
          {headerActions && <Row>{headerActions}</Row>}
        </Card>
      )}
      <Outline>
        {variant ? (
          <Card variant={variant} sx={mergeSx(contentCardSx, contentSx)}>
            {children}
          </Card>
        ) : (
          <Box sx={contentSx}>{children}</Box>
        )}
      </Outline>
    </Box>
  )
}

const oneLine = { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: { sm: 'nowrap' } }

const contentCardSx = { p: { xs: 2, sm: 3 }, overflow: 'visible' }

function heroSx({ palette }: Theme) {
  const primary = palette.primary.text ?? palette.primary.main
  const secondary = palette.secondary.main
  const strength = palette.mode === 'dark' ? 0.14 : 0.08
  return {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 2,
    mb: 2,
    p: { xs: '18px', sm: '22px' },
    borderColor: alpha(primary, strength * 2),
    // From the front: the accent bar, the circle behind the corner, the tint.
    backgroundImage: [
      `linear-gradient(${primary}, ${secondary})`,
      `radial-gradient(circle at calc(100% - 30px) 0, ${alpha(primary, strength / 2)} 90px, transparent 91px)`,
      `linear-gradient(135deg, ${alpha(primary, strength)}, ${alpha(secondary, strength / 2)} 50%, transparent)`,
    ].join(),
    backgroundSize: '4px 100%, auto, auto',
    backgroundPosition: 'left',
    backgroundRepeat: 'no-repeat',
  } as const
}
