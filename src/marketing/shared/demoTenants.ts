// The maker's own workspaces, which the product site shows as live examples.

export const bookingDemoServicesPath = '/quendrick/services'

export const demoMeetingPath = '/quendricklab/meet/2'
