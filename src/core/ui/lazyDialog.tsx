import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type ComponentType, lazy } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { browser } from '../platform/browser'
import { useIsReplaced } from '../platform/release'

interface Closable {
  onClose: () => void
}

/** Above the page, wherever the dialog's place in it is, and on a ground of its own: a site's notices may be glassy. */
const floating = {
  position: 'fixed',
  insetInline: 16,
  top: 88,
  zIndex: 'snackbar',
  maxWidth: 480,
  mx: 'auto',
  bgcolor: 'background.paper',
  borderRadius: 2,
  boxShadow: 6,
}

function NoticeInstead({ onClose }: Closable) {
  const isReplaced = useIsReplaced()
  const texts = useReadyTexts(kitTexts)
  return (
    <Box sx={floating}>
      <Alert
        severity={isReplaced ? 'info' : 'error'}
        action={
          <>
            {isReplaced && (
              <Button color="inherit" size="small" onClick={() => browser.reload()}>
                {texts.reload}
              </Button>
            )}
            <Button color="inherit" size="small" onClick={onClose}>
              {texts.close}
            </Button>
          </>
        }
      >
        {isReplaced ? texts.newVersion : texts.notOpened}
      </Alert>
    </Box>
  )
}

/** A dialog whose code loads when it opens. When the code does not come, the page stays with all that was typed into it. */
export function lazyDialog<P extends Closable>(load: () => Promise<ComponentType<P>>): ComponentType<P> {
  const attempt = () => lazy<ComponentType<P>>(async () => ({ default: await load().catch(instead) }))
  let Dialog = attempt()
  const instead = (): ComponentType<P> => (props) => (
    <NoticeInstead
      onClose={() => {
        // The next opening asks for the code anew.
        Dialog = attempt()
        props.onClose()
      }}
    />
  )
  return (props) => <Dialog {...props} />
}
