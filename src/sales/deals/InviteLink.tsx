import Typography from '@mui/material/Typography'

/** It stands beside the form for a new deal, so it names its own: whoever signs up counts for that one's rep. */
export const InviteLink = ({ dealId, link }: { dealId: number; link: string }) => (
  <Typography sx={{ overflowWrap: 'anywhere' }}>{`Invite link: ${link} (deal #${dealId})`}</Typography>
)
