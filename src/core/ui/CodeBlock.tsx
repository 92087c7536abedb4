import Box from '@mui/material/Box'

const blockSx = {
  m: 0,
  p: 1.5,
  borderRadius: 1,
  bgcolor: 'action.hover',
  fontFamily: 'ui-monospace, monospace',
  fontSize: '0.8125rem',
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
}

/** A snippet, a key or raw JSON, to be read or copied as it is. */
export const CodeBlock = ({ children }: { children: string }) => (
  <Box component="pre" dir="ltr" sx={blockSx}>
    {children}
  </Box>
)
