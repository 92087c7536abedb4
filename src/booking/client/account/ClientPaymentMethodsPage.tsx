/*
 * Lists the cards saved for one slug, removes them, and starts the saving of a new one in a
 * separate browser tab. The server supplies the address for that tab, so card details are not
 * typed into this page. The list is never edited locally: a removal, or a signal from
 * useBookingChanged, fetches it again.
 */
import CreditCardOutlined from '@mui/icons-material/CreditCardOutlined'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { type LaterTab, openLaterTab } from '@/core/files/laterTab'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { useBookingChanged } from '../bookings/useClientBookings'
import { ClientPage } from '../ClientPage'
import { BlockedTab } from '../ui/BlockedTab'
import { type SavedCard, savedCardsApi } from './savedCardsApi'

/** The payment cards that the client has saved with one tenant. */
export const ClientPaymentMethodsPage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="Payment Methods" slugOverride={slugOverride}>
    {(slug) => <SavedCards key={slug} slug={slug} />}
  </ClientPage>
)

function SavedCards({ slug }: { slug: string }) {
  // The slug is in the key, so the cards of one tenant are not shown from the cache for another.
  const cards = useQuery({ queryKey: ['saved-cards', slug], queryFn: () => savedCardsApi.list(slug) })
  useBookingChanged(() => void cards.refetch())

  return (
    <>
      <AddCard slug={slug} />
      <FailureAlert site={slug} of={cards} fallback="Could not load your cards." onRetry={cards.refetch} />
      {cards.isLoading && <LoadingRows label="Loading your cards" rows={2} height={80} />}
      {cards.data?.length === 0 && <Typography>No cards found.</Typography>}
      <Box component="ul" sx={{ display: 'grid', gap: 1.5, maxWidth: 560, m: 0, p: 0, listStyle: 'none' }}>
        {cards.data?.map((card) => (
          <CardRow key={card.id} slug={slug} card={card} onRemoved={cards.refetch} />
        ))}
      </Box>
    </>
  )
}

/**
 * Opens the tab first and asks for its address afterwards. Browsers tend to block a window that is
 * opened after a wait, when the click no longer counts as its cause.
 */
function AddCard({ slug }: { slug: string }) {
  const saving = useAction({
    async mutationFn(tab: LaterTab | null) {
      try {
        const address = await savedCardsApi.startSaving(slug)
        // The result is empty when the tab took the address. With no tab, or one that could not
        // show it, the address itself is returned and BlockedTab offers it as a link.
        return tab?.show(address) ? '' : address
      } catch (failure) {
        // Closes the waiting tab so that it is not left behind without a page, then rethrows so
        // that the action still fails and the alert appears.
        tab?.close()
        throw failure
      }
    },
    isRepeatable: true,
  })
  function start() {
    // Without a slug no tab is opened, yet the action still runs and its outcome is shown below
    // the button.
    const tab = slug ? openLaterTab() : null
    // A falsy answer from run means that mutationFn will not take over the tab, so it has to be
    // closed here.
    if (!saving.run(tab)) tab?.close()
  }
  return (
    <Box sx={{ display: 'grid', justifyItems: 'start', gap: 1.5 }}>
      <Button variant="contained" disabled={saving.isPending} onClick={start}>
        {saving.isPending ? 'Starting secure card save...' : 'Add Card (Secure via Stripe)'}
      </Button>
      <FailureAlert site={slug} of={saving} fallback="Could not start card save flow." />
      {saving.data && <BlockedTab href={saving.data} />}
    </Box>
  )
}

interface RowProps {
  slug: string
  card: SavedCard
  onRemoved: () => void
}

function CardRow({ slug, card: { id, last4, brand, exp_month, exp_year }, onRemoved }: RowProps) {
  // Each row has its own action, so the spinner and the failure text belong to one card. After a
  // removal, onRemoved fetches the list again, and that takes the row away.
  const removal = useAction({ mutationFn: () => savedCardsApi.remove(id), onSuccess: onRemoved })
  return (
    <Card component="li" sx={{ p: 2 }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        <CreditCardOutlined aria-hidden />
        <Box sx={{ flex: 1 }}>
          <Typography sx={{ fontWeight: 600 }}>
            **** **** **** {last4} ({brand})
          </Typography>
          <Typography variant="body2" sx={{ color: 'text.secondary' }}>
            Exp: {exp_month}/{exp_year}
          </Typography>
        </Box>
        <IconButton
          aria-label={`Remove the card that ends in ${last4}`}
          loading={removal.isPending}
          onClick={firstClickOnly(() => removal.run())}
        >
          <DeleteOutlined />
        </IconButton>
      </Box>
      <FailureAlert site={slug} of={removal} fallback="Could not remove card. Please try again." />
    </Card>
  )
}
