import ExpandMore from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { type ReactNode, Suspense, useId, useState } from 'react'
import { LoadingRows } from '../LoadingRows'
import { Heading, UnderHeading } from './Heading'

interface Props {
  title: ReactNode
  description?: ReactNode
  /** Before the title: a picture or an icon. */
  icon?: ReactNode
  /** After the title: a chip or a count, but no control. */
  badge?: ReactNode
  defaultOpen?: boolean
  /** With `onToggle`, for a section that the caller opens. */
  open?: boolean
  onToggle?: (open: boolean) => void
  id?: string
  /** Buttons at the end of the head, which do not open or close the section. */
  actions?: ReactNode
  children: ReactNode
}

/** A card that opens on a click. Its content is made when it first opens, and keeps what was typed when it closes. */
export function FoldedSection(props: Props) {
  const { title, description, icon, badge, defaultOpen = false, open, onToggle, id, actions, children } = props
  const [ownOpen, setOwnOpen] = useState(defaultOpen)
  const isOpen = open ?? ownOpen
  const [wasOpened, setWasOpened] = useState(isOpen)
  if (isOpen && !wasOpened) setWasOpened(true)
  const contentId = useId()

  function toggle() {
    setOwnOpen(!isOpen)
    onToggle?.(!isOpen)
  }

  return (
    <Card variant="outlined" id={id} sx={{ overflow: 'clip', minWidth: 0 }}>
      <Stack direction="row" sx={{ alignItems: 'center' }}>
        <Heading variant="subtitle1" sx={{ flex: 1, minWidth: 0 }}>
          <ButtonBase aria-expanded={isOpen} aria-controls={contentId} onClick={toggle} sx={headSx}>
            {icon}
            <span style={{ flex: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
              {title}
              {description && (
                <Typography component="span" variant="body2" sx={{ display: 'block', color: 'text.secondary' }}>
                  {description}
                </Typography>
              )}
            </span>
            {badge}
            <ExpandMore sx={{ color: 'text.secondary', rotate: isOpen ? '180deg' : '0deg' }} />
          </ButtonBase>
        </Heading>
        {actions && <Box sx={{ display: 'flex', flex: 'none', pr: 1 }}>{actions}</Box>}
      </Stack>
      <Box id={contentId} hidden={!isOpen} sx={{ p: 2, pt: 1 }}>
        {wasOpened && (
          <UnderHeading atLeast={3}>
            <Suspense fallback={<LoadingRows />}>
              <Stack useFlexGap spacing={2}>
                {children}
              </Stack>
            </Suspense>
          </UnderHeading>
        )}
      </Box>
    </Card>
  )
}

const headSx = {
  width: '100%',
  gap: 1.5,
  px: 2,
  py: 1.5,
  font: 'inherit',
  textAlign: 'start',
  '&:hover': { bgcolor: 'action.hover' },
  '&.Mui-focusVisible': { outline: '2px solid', outlineOffset: -2 },
}
