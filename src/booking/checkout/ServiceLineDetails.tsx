/*
 * Lays out one service line of the checkout from its heading down to its total. Everything shown
 * is derived from the line at each render; the coupon chip, the package choice and the tip choice
 * each build a changed line and hand it to the same onChange. The parent must give that line back
 * for the amounts to follow. Credits decide between two texts: null invites a guest to log in, a
 * value shows the package choice, and undefined shows neither, so a client who is still being
 * looked up is not asked to log in.
 */
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { formatDollars, formatMoney } from '@/core/money/formatMoney'
import type { ServiceLine } from '../basket/cartLine'
import { appointmentTime } from '../basket/lineTexts'
import { Amount } from './Amount'
import { PackageChoice } from './PackageChoice'
import { checkoutLineTotal, serviceLineDiscount, serviceLineDue, withoutCoupon } from './pricing'
import { TipChoice } from './TipChoice'
import type { PackageCredits } from './usePackageCredits'

interface Props {
  line: ServiceLine
  currency: string
  /**
   * Governs the tip choice, the tip row and the line total together, so a tip left on the line is
   * neither offered nor shown while this is false.
   */
  tipsOffered: boolean
  /** Null for a guest, undefined while nobody knows who the client is. */
  credits: PackageCredits | null | undefined
  /**
   * Receives a whole new line, not just the changed fields.
   */
  onChange: (line: ServiceLine) => void
}

/** One appointment of the checkout: when, with whom, for how much, and everything that changes the price. */
export function ServiceLineDetails({ line, currency, tipsOffered, credits, onChange }: Props) {
  // Only for the row with the minus sign, which is left out at 0. The line total does not subtract
  // it; serviceLineDue works from the line itself.
  const discount = serviceLineDiscount(line)
  // A line can keep a coupon that does not count at present, for example one with a minimum of 50
  // while the services come to 40. The chip appears only while the coupon counts.
  const isCoupled = line.couponApplied && line.coupon
  return (
    <Stack spacing={1.5} sx={{ minWidth: 0 }}>
      <div>
        <Typography component="h2" sx={{ fontSize: '1.1rem', fontWeight: 700, whiteSpace: 'pre-wrap' }}>
          {`${line.service_name}   ${line.artist_name}`}
        </Typography>
        <Typography variant="body2">{appointmentTime(line)}</Typography>
      </div>
      <Amount label={'Subtotal\u00a0'} variant="body2">
        {formatDollars(checkoutLineTotal(line), currency)}
      </Amount>
      {line.addons.map(({ id, name, base_price }) => (
        <Typography key={id} variant="body2" component="div">
          - {name}&nbsp;
          <Chip size="small" label={formatDollars(base_price, currency)} />
        </Typography>
      ))}
      {isCoupled && (
        <Chip
          color="success"
          label={`Coupon: ${line.coupon?.code}`}
          onDelete={() => onChange(withoutCoupon(line))}
          sx={{ alignSelf: 'start' }}
        />
      )}
      {credits === null && line.allow_packages && (
        <Typography variant="body2">Prepaid sessions? Log in below to use them.</Typography>
      )}
      {credits && line.allow_packages && <PackageChoice line={line} credits={credits} onChange={onChange} />}
      {line.client_package_id && <Typography variant="caption">Package applied. Service price covered.</Typography>}
      {tipsOffered && <TipChoice line={line} onChange={onChange} />}
      {discount > 0 && (
        <Amount label={'Discount\u00a0'} variant="body2">
          -{formatDollars(discount, currency)}
        </Amount>
      )}
      {tipsOffered && line.tip_amount > 0 && (
        <Amount label={'Tip\u00a0'} variant="body2">
          +{formatDollars(line.tip_amount, currency)}
        </Amount>
      )}
      <Amount label={'Line total\u00a0'} sx={{ fontWeight: 600 }}>
        {formatMoney(serviceLineDue(line, tipsOffered), currency)}
      </Amount>
    </Stack>
  )
}
