import { hosted, unbuilt } from '@/core/ui/hosted'

/** The screen behind each panel of the services and bookings hub. */
export const hubPanels = {
  services: unbuilt('ServiceManagement'),
  products: unbuilt('ProductManagement'),
  productOrders: unbuilt('ProductOrders'),
  digitalProducts: unbuilt('DigitalProductsWorkspace'),
  easypostShipping: unbuilt('ShippingSettingsPanel'),
  assignServices: unbuilt('ServiceAssignments'),
  promotions: unbuilt('CouponManagement'),
  campaigns: unbuilt('EmailCampaigns'),
  addons: unbuilt('AddonManagement'),
  slots: unbuilt('ManagerAvailabilityCalendar'),
  resources: unbuilt('ResourceManagement'),
  employeeAvailability: unbuilt('EmployeeAvailabilityManagement'),
  shiftTemplates: unbuilt('ShiftTemplatesManager'),
  clientBookings: unbuilt('BookForClient'),
  managerBookings: unbuilt('ManagerBookings'),
  manualInvoices: unbuilt('ManualInvoices'),
  payments: unbuilt('PaymentsManager'),
  analytics: unbuilt('EnterpriseAnalytics'),
}
