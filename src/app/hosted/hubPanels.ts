import { hosted } from '@/core/ui/hosted'

/** The screen behind each panel of the services and bookings hub. */
export const hubPanels = {
  services: hosted('ServiceManagement', () => import('@/services/management/ServiceManagement')),
  products: hosted('ProductManagement', () => import('@/shop/products/ProductManagement')),
  productOrders: hosted('ProductOrders', () => import('@/shop/orders/ProductOrders')),
  digitalProducts: hosted('DigitalProductsWorkspace', () => import('@/shop/digital/DigitalProductsWorkspace')),
  easypostShipping: hosted('ShippingSettingsPanel', () => import('@/shop/shipping/ShippingSettingsPanel')),
  assignServices: hosted('ServiceAssignments', () => import('@/services/management/ServiceAssignments')),
  promotions: hosted('CouponManagement', () => import('@/services/coupons/CouponManagement')),
  campaigns: hosted('EmailCampaigns', () => import('@/analytics/campaigns/EmailCampaigns')),
  addons: hosted('AddonManagement', () => import('@/services/management/AddonManagement')),
  slots: hosted('ManagerAvailabilityCalendar', () => import('@/scheduling/availability/ManagerAvailabilityCalendar')),
  resources: hosted('ResourceManagement', () => import('@/services/management/ResourceManagement')),
  employeeAvailability: hosted(
    'EmployeeAvailabilityManagement',
    () => import('@/services/availability/EmployeeAvailabilityManagement'),
  ),
  shiftTemplates: hosted('ShiftTemplatesManager', () => import('@/scheduling/templates/ShiftTemplatesManager')),
  clientBookings: hosted('BookForClient', () => import('@/services/book_for_client/BookForClient')),
  managerBookings: hosted('ManagerBookings', () => import('@/services/bookings/ManagerBookings')),
  manualInvoices: hosted('ManualInvoices', () => import('@/services/payment_links/ManualInvoices')),
  payments: hosted('PaymentsPanel', () => import('@/services/payments/PaymentsPanel')),
  analytics: hosted('EnterpriseAnalytics', () => import('@/analytics/page/EnterpriseAnalytics')),
}
