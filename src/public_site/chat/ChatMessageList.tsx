/*
 * Renders the conversation as a scrolling log: the bubbles in order, suggestion chips under a
 * message that has them, and a typing indicator while an answer is pending. It keeps no state; a
 * chosen chip goes up through onChoose, and the result comes back as a changed conversation.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { type RefObject, useLayoutEffect } from 'react'
import type { ChatLook } from './chatLook'
import type { ChatMessage } from './chatMessages'
import { SpeakerBadge } from './SpeakerBadge'
import { TypingIndicator } from './TypingIndicator'
import type { Conversation } from './useConversation'

interface Props {
  /**
   * Owned by the parent, which focuses the log through it; the layout effect here uses it to
   * scroll.
   */
  ref: RefObject<HTMLElement | null>
  look: ChatLook
  /** Stands for the assistant beside what it says. */
  letter: string
  /** How many suggestions stand out, from the first. */
  highlights: number
  conversation: Conversation
  onChoose: (question: string) => void
}

/** All that was said. Screen readers are told what comes in. */
export function ChatMessageList({ ref, look, letter, highlights, conversation, onChoose }: Props) {
  const { messages, hasBegun, isPending } = conversation

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever is new stands at the end
  useLayoutEffect(() => {
    // Until the first question the log stays at its top, so a long greeting is read from the
    // start. Later scrollTop is set to the full height, which the browser caps at the lowest
    // position. isPending is needed beside the length: the typing indicator adds height without a
    // message, and an answer that replaces one failure notice leaves the length as it was, say 6 -
    // 1 + 1 = 6.
    if (hasBegun && ref.current) ref.current.scrollTop = ref.current.scrollHeight
  }, [ref, hasBegun, messages.length, isPending])

  // The index can be the key because the bubbles hold no state that could end up at the wrong
  // message when failure notices are taken out. Chips are keyed by their text, so they must be
  // unique within a message. With highlights at 2, the chips at places 0 and 1 stand out; with 0,
  // none does.
  return (
    <Box
      ref={ref}
      role="log"
      aria-label="Conversation"
      tabIndex={0}
      sx={{
        position: 'relative',
        flex: 1,
        minHeight: 0,
        overflowY: 'auto',
        overscrollBehavior: 'contain',
        display: 'flex',
        flexDirection: 'column',
        gap: 1.25,
        p: 1.5,
        bgcolor: look.bodyBg,
        '&:focus-visible': { outline: '2px solid currentColor', outlineOffset: -3 },
      }}
    >
      {messages.map((message, index) => (
        <Box key={index} sx={{ flex: 'none' }}>
          <Bubble message={message} look={look} letter={letter} />
          {message.chips && (
            <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 0.75, mt: 1, ml: '38px' }}>
              {message.chips.map((chip, place) => (
                <ButtonBase
                  key={chip}
                  onClick={() => onChoose(chip)}
                  sx={{
                    px: 1.5,
                    py: 0.75,
                    borderRadius: 999,
                    border: `1px solid ${look.chipBorder}`,
                    font: 'inherit',
                    fontSize: 13,
                    textAlign: 'start',
                    bgcolor: look.chipBg,
                    color: look.chipText,
                    ...(place < highlights && { background: look.sendBg, color: look.sendText, fontWeight: 600 }),
                    '&:hover': { borderColor: 'currentColor' },
                    '&.Mui-focusVisible': { outline: '2px solid currentColor', outlineOffset: 2 },
                  }}
                >
                  <bdi>{chip}</bdi>
                </ButtonBase>
              ))}
            </Box>
          )}
        </Box>
      ))}
      {isPending && (
        <Box sx={{ display: 'flex', alignItems: 'flex-end', gap: 1 }}>
          <SpeakerBadge letter={letter} size={30} look={look} />
          <TypingIndicator look={look} />
        </Box>
      )}
    </Box>
  )
}

/**
 * Whatever is not the visitor's is drawn as the assistant's, failure notices included, as type is
 * not looked at. The hidden speaker name tells screen readers what side and color show to the eye.
 * Line breaks in the text are kept by pre-wrap.
 */
function Bubble({ message, look, letter }: { message: ChatMessage; look: ChatLook; letter: string }) {
  const isOwn = message.sender === 'user'
  const colors = isOwn
    ? { background: look.userBubble, color: look.userText }
    : { background: look.botBubble, color: look.headingText, border: `1px solid ${look.botBubbleBorder}` }
  return (
    <Box sx={{ display: 'flex', alignItems: 'flex-end', gap: 1, justifyContent: isOwn ? 'flex-end' : 'flex-start' }}>
      {!isOwn && <SpeakerBadge letter={letter} size={30} look={look} />}
      <Box sx={{ maxWidth: '82%', px: 1.5, py: 1, borderRadius: 3, fontSize: 14, ...colors }}>
        <Box component="span" sx={visuallyHidden}>
          {isOwn ? 'You:' : 'Assistant:'}
        </Box>
        <Box dir="auto" sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {message.text}
        </Box>
      </Box>
    </Box>
  )
}
