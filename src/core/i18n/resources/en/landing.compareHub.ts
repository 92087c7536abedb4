import { section } from '../../section'

/** The little of each comparison that the hubs show too. */
export const compareHubTexts = section('landing.compareHub', {
  heroTitle: 'Korvanta vs {{competitor}}',
  descriptions: {
    vagaro: 'Compare Korvanta with Vagaro for salons and spas: booking, staff scheduling and payroll.',
    quickbooks: 'Compare Korvanta with QuickBooks, and see how operations and accounting work together.',
    gusto: 'Compare Korvanta with Gusto for teams whose payroll begins with shifts.',
    adp: 'Compare Korvanta with ADP for service teams in Canada and the United States.',
    'quickbooks-payroll':
      'Compare Korvanta with QuickBooks Payroll on where payroll should live: beside the ledger or beside the schedule.',
    paychex: 'Compare Korvanta with Paychex, and see when a service team might use both.',
    humi: 'Compare Korvanta with Humi for Canadian service teams.',
    'square-appointments': 'Compare Korvanta with Square Appointments for appointment businesses with a growing team.',
    xero: 'Compare Korvanta with Xero, and see how the two share the work.',
    'hubspot-meetings': 'Compare Korvanta with HubSpot Meetings on booking meetings and booking paid services.',
    homebase: 'Compare Korvanta with Homebase for hourly teams: shifts, breaks, time and payroll.',
    'when-i-work': 'Compare Korvanta with When I Work on shift scheduling and what comes after it.',
    'korvanta-vs-acuity-scheduling':
      'Compare Korvanta with Acuity Scheduling for appointment businesses that employ staff.',
    deputy: 'Compare Korvanta with Deputy on shifts, break compliance, time and payroll.',
  },
})
