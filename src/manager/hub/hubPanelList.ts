/*
 * Defines the hub's panels: their keys, icons and dialog settings, in the order in which they are
 * offered. The keys come from the English panel texts, which ties labels, panels and screens
 * together at compile time. The chooser draws its buttons from the list, the page looks up the
 * panel named in the address there, and the dialog reads the settings.
 */
import AddBox from '@mui/icons-material/AddBoxOutlined'
import AssignmentInd from '@mui/icons-material/AssignmentIndOutlined'
import BookOnline from '@mui/icons-material/BookOnlineOutlined'
import CalendarMonth from '@mui/icons-material/CalendarMonthOutlined'
import Campaign from '@mui/icons-material/CampaignOutlined'
import CloudDownload from '@mui/icons-material/CloudDownloadOutlined'
import DesignServices from '@mui/icons-material/DesignServicesOutlined'
import EventAvailable from '@mui/icons-material/EventAvailableOutlined'
import EventNote from '@mui/icons-material/EventNoteOutlined'
import Insights from '@mui/icons-material/InsightsOutlined'
import Inventory2 from '@mui/icons-material/Inventory2Outlined'
import LocalOffer from '@mui/icons-material/LocalOfferOutlined'
import LocalShipping from '@mui/icons-material/LocalShippingOutlined'
import MeetingRoom from '@mui/icons-material/MeetingRoomOutlined'
import Payments from '@mui/icons-material/PaymentsOutlined'
import ReceiptLong from '@mui/icons-material/ReceiptLongOutlined'
import ShoppingBag from '@mui/icons-material/ShoppingBagOutlined'
import ViewWeek from '@mui/icons-material/ViewWeekOutlined'
import type { ElementType } from 'react'
import type { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import type { Hosted } from '@/core/ui/hosted'

/**
 * A key added to the English texts becomes valid here at once, and `HubScreens` then fails to
 * compile until a screen is given for it. The list below is a plain array, so the compiler does
 * not notice a key that is absent there.
 */
type HubPanelKey = keyof typeof hubTexts.english.panels

/** The screen behind each panel; behind `analytics`, the one that its card opens. */
export type HubScreens = Record<HubPanelKey, Hosted>

export interface HubPanel {
  key: HubPanelKey
  Icon: ElementType
  /** Its titles say more than the dialog's; else its one title only repeats that. */
  hasOwnTitles?: boolean
  /** The panel has buttons of its own at its foot. */
  hideDefaultActions?: boolean
  /**
   * Without it the dialog is `xl` wide.
   */
  dialogMaxWidth?: 'lg'
  dialogScroll?: 'body'
}

/**
 * A constant of its own because the dialog recognises the card by identity. A copy with the same
 * key in the list would show the screen at once and skip the card.
 */
export const analyticsPanel: HubPanel = { key: 'analytics', Icon: Insights }

/**
 * The order counts, since the chooser makes the first ten entries tabs. A new entry ahead of
 * `slots` would push `slots` down into the buttons.
 */
export const hubPanelList: HubPanel[] = [
  { key: 'services', Icon: DesignServices },
  { key: 'products', Icon: Inventory2 },
  { key: 'productOrders', Icon: ShoppingBag },
  { key: 'digitalProducts', Icon: CloudDownload },
  { key: 'easypostShipping', Icon: LocalShipping },
  { key: 'assignServices', Icon: AssignmentInd },
  { key: 'promotions', Icon: LocalOffer, hasOwnTitles: true },
  { key: 'campaigns', Icon: Campaign },
  { key: 'addons', Icon: AddBox },
  { key: 'slots', Icon: CalendarMonth, hasOwnTitles: true, hideDefaultActions: true, dialogScroll: 'body' },
  { key: 'resources', Icon: MeetingRoom },
  { key: 'employeeAvailability', Icon: EventAvailable },
  { key: 'shiftTemplates', Icon: ViewWeek },
  {
    key: 'clientBookings',
    Icon: BookOnline,
    hasOwnTitles: true,
    hideDefaultActions: true,
    dialogMaxWidth: 'lg',
    dialogScroll: 'body',
  },
  { key: 'managerBookings', Icon: EventNote, hasOwnTitles: true },
  { key: 'manualInvoices', Icon: ReceiptLong, hasOwnTitles: true },
  { key: 'payments', Icon: Payments, hasOwnTitles: true },
  analyticsPanel,
]
