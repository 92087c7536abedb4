import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Dialog, { type DialogProps } from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import {
  type FormEvent,
  type FormEventHandler,
  type KeyboardEvent,
  type MouseEvent,
  type ReactNode,
  Suspense,
  useId,
  useRef,
} from 'react'
import { focusHalfTyped } from '../../dates/focusHalfTyped'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { firstClickOnly } from '../firstClickOnly'
import { LoadingRows } from '../LoadingRows'
import { HeadingLevelContext } from '../layout/Heading'
import { mergeSx } from '../layout/mergeSx'
import { useIsNarrow } from '../layout/useIsNarrow'
import { Muted } from '../Muted'
import { useOpensAfterPaint } from './useOpensAfterPaint'

export interface PanelProps {
  /** A dialog is usually mounted only while it is open, so that it starts afresh each time. */
  open?: boolean
  title: ReactNode
  subtitle?: ReactNode
  /** Controls beside the close button. */
  headerActions?: ReactNode
  /** The buttons at the foot. */
  actions?: ReactNode
  /** Stands between the content and the buttons, where it cannot be scrolled out of sight. */
  notice?: ReactNode
  /** While a request is under way nothing closes it. */
  isBusy?: boolean
  closeLabel?: string
  onClose: () => void
  /** Makes it a form, so that Enter submits. */
  onSubmit?: FormEventHandler
  children?: ReactNode
}

export interface DetailDialogProps
  extends PanelProps,
    Pick<DialogProps, 'maxWidth' | 'fullScreen' | 'scroll' | 'sx' | 'onInput'> {}

/** Keeps the title and the close button in sight while the whole dialog scrolls. */
const stickyHeadSx = {
  '& .MuiDialog-paper': { overflow: 'clip' },
  '& .panel-head': { position: 'sticky', top: 0, zIndex: 'appBar', bgcolor: 'background.paper' },
}

/**
 * Cutting off at the rounded corners makes the browser draw the whole dialog through a mask for each frame of a
 * button's ripple. Between a head and a foot nothing reaches them, and only in a low window must those two scroll.
 */
const unclippedSx = { '@media (min-height: 600px)': { '& .MuiDialog-paper': { overflow: 'clip visible' } } }

/** In a form, a tick counts as well. */
const TYPED_FIELDS = 'form *, textarea, input:not([type=checkbox], [type=radio])'

/** A click beside a panel in which something was typed, but for a search, is a slip. "Cancel", the cross and Escape mean it. */
export function useClosing({ isBusy, onClose }: PanelProps) {
  const hasTyped = useRef(false)
  const close = firstClickOnly(onClose)
  return {
    onChange({ target }: FormEvent) {
      const field = target as Element
      hasTyped.current ||= !field.matches('[type=search]') && field.matches(TYPED_FIELDS)
    },
    onClose(event: MouseEvent, reason: string) {
      if (!isBusy && !(hasTyped.current && reason === 'backdropClick')) close(event)
    },
  }
}

/** A titled dialog whose children stand 16 px apart; it fills a phone's screen. */
export function DetailDialog({
  open = true,
  maxWidth = 'sm',
  fullScreen,
  scroll,
  sx,
  onInput,
  ...panel
}: DetailDialogProps) {
  const titleId = useId()
  const isOpen = useOpensAfterPaint(open)
  const fillsScreen = useIsNarrow() || fullScreen
  const scrollsWhole = scroll === 'body' && !fillsScreen
  return (
    <Dialog
      open={isOpen}
      {...useClosing(panel)}
      onInput={onInput}
      aria-labelledby={titleId}
      fullWidth
      maxWidth={maxWidth}
      fullScreen={fillsScreen}
      scroll={scrollsWhole ? 'body' : 'paper'}
      sx={mergeSx(scrollsWhole ? stickyHeadSx : Boolean(panel.actions) && unclippedSx, sx)}
    >
      <PanelBody {...panel} titleId={titleId} />
    </Dialog>
  )
}

/** One that names many employees scrolls by itself: the form and its buttons stay in reach. */
const noticeSx = {
  flexShrink: 0,
  maxHeight: '40vh',
  overflowY: 'auto',
  px: { xs: 2, sm: 3 },
  pt: 1.5,
  '&:empty': { display: 'none' },
}

export const LONG_TEXTS = 'textarea, [contenteditable=true]'

/** Whoever goes on to the long text by Enter, as on a phone, is not done yet. */
function keepOpenForLongText(event: KeyboardEvent) {
  const { key, currentTarget: form } = event
  const field = event.target as Element
  // React lets the event climb out of a dialog that was opened in this one.
  const isInField = key === 'Enter' && field.matches('input') && form.contains(field)
  if (isInField && form.querySelector(LONG_TEXTS)) event.preventDefault()
}

/** Head, scrolling content and foot of a dialog or drawer. */
export function PanelBody(props: PanelProps & { titleId: string }) {
  const texts = useReadyTexts(kitTexts)
  const {
    title,
    titleId,
    subtitle,
    headerActions,
    actions,
    notice,
    isBusy,
    closeLabel = texts.closeDialog,
    onClose,
    onSubmit,
    children,
  } = props
  const submit: FormEventHandler = (event) => {
    event.preventDefault()
    // React lets the event climb out of the portal, into the form of whatever opened this one.
    event.stopPropagation()
    if (!focusHalfTyped(event.currentTarget)) onSubmit?.(event)
  }
  return (
    <Box
      {...(onSubmit && { component: 'form', noValidate: true, onSubmit: submit, onKeyDown: keepOpenForLongText })}
      sx={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}
    >
      <Box
        className="panel-head"
        sx={{ display: 'flex', alignItems: 'flex-start', gap: 1, px: { xs: 2, sm: 3 }, py: 2 }}
      >
        <Box sx={{ flex: 1, minWidth: 0, alignSelf: 'center' }}>
          <Typography id={titleId} variant="h6" component="h2" sx={{ overflowWrap: 'anywhere' }}>
            {title}
          </Typography>
          {subtitle && <Muted component="div">{subtitle}</Muted>}
        </Box>
        {headerActions}
        <IconButton aria-label={closeLabel} size="small" edge="end" disabled={isBusy} onClick={onClose}>
          <Close />
        </IconButton>
      </Box>
      {/* Focusable, so that content without controls can be scrolled by keyboard. */}
      <DialogContent dividers tabIndex={onSubmit ? undefined : 0} sx={{ px: { xs: 2, sm: 3 }, py: 2.5 }}>
        <HeadingLevelContext value={3}>
          <Suspense fallback={<LoadingRows />}>
            <Stack useFlexGap spacing={2}>
              {children}
            </Stack>
          </Suspense>
        </HeadingLevelContext>
      </DialogContent>
      {notice && <Box sx={noticeSx}>{notice}</Box>}
      {actions && (
        <DialogActions disableSpacing sx={{ flexWrap: 'wrap', gap: 1, px: { xs: 2, sm: 3 }, py: 1.5 }}>
          {actions}
        </DialogActions>
      )}
    </Box>
  )
}
