/*
 * Renders the question field and its send button as one form, whose text lives in the conversation
 * and not here. Enter and the button both lead to the form's submit, which hands the draft to ask.
 * The draft is not cleared here; the conversation does that once the request has settled.
 */
import ChatBubbleOutlineOutlined from '@mui/icons-material/ChatBubbleOutlineOutlined'
import SendRounded from '@mui/icons-material/SendRounded'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import InputBase from '@mui/material/InputBase'
import type { Ref } from 'react'
import type { ChatLook } from './chatLook'
import type { Conversation } from './useConversation'

interface Props {
  ref: Ref<HTMLInputElement>
  look: ChatLook
  placeholder: string
  conversation: Conversation
}

/**
 * Enter needs no handler, since the browser submits a form with a submit button by itself. With
 * Shift held that default is prevented, so Shift+Enter neither sends nor adds a line.
 */
export const ChatComposer = ({ ref, look, placeholder, conversation }: Props) => (
  <Box
    component="form"
    onSubmit={(event) => {
      // Without this the browser would submit the form itself and load a page. ask ignores blank
      // text and a question during a pending one, so the button's disabled state is not the only
      // guard.
      event.preventDefault()
      conversation.ask(conversation.draft)
    }}
    sx={{ display: 'flex', alignItems: 'center', gap: 1, p: 1.5, bgcolor: look.composerBg }}
  >
    <InputBase
      inputRef={ref}
      fullWidth
      value={conversation.draft}
      onChange={({ target }) => conversation.setDraft(target.value)}
      onKeyDown={(event) => event.key === 'Enter' && event.shiftKey && event.preventDefault()}
      placeholder={placeholder}
      startAdornment={<ChatBubbleOutlineOutlined sx={{ mr: 1, fontSize: 20, opacity: 0.8 }} />}
      slotProps={{ input: { 'aria-label': 'Your question', dir: 'auto', enterKeyHint: 'send' } }}
      sx={{
        height: 48,
        px: 1.5,
        borderRadius: 999,
        border: `1px solid ${look.composerInputBorder}`,
        bgcolor: look.composerInputBg,
        color: look.headingText,
        font: 'inherit',
        '&.Mui-focused': { outline: '2px solid currentColor' },
        '& input::placeholder': { color: 'inherit', opacity: 0.75 },
      }}
    />
    <IconButton
      type="submit"
      aria-label="Send"
      disabled={!conversation.draft.trim() || conversation.isPending}
      sx={{
        flex: 'none',
        width: 48,
        height: 48,
        '&, &:hover, &.Mui-disabled': { background: look.sendBg, color: look.sendText },
        '&:hover': { background: look.sendHover },
        '&.Mui-disabled': { opacity: 0.5 },
      }}
    >
      <SendRounded />
    </IconButton>
  </Box>
)
