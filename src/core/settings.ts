/**
 * Everything that is fixed when the application is built. The defaults suit the sandbox, so a fresh clone runs
 * without any setting; README.md lists each one for a real back end.
 */
const env: Record<string, string | undefined> = import.meta.env ?? {}

const text = (name: string, fallback = '') => env[name]?.trim() || fallback

export const buildSettings = {
  /** Wins over `apiUrl`; for trying another back end without touching the shipped value. */
  alternativeApiUrl: text('VITE_ALTERNATIVE_API_URL'),
  apiUrl: text('VITE_API_URL'),
  nativeApiUrl: text('VITE_NATIVE_API_URL'),
  secondNativeApiUrl: text('VITE_NATIVE_API_URL_2'),
  /** Where pages on any other host find the back end. */
  productionApiOrigin: text('VITE_PRODUCTION_API_ORIGIN', 'http://localhost:5000'),
  developmentApiOrigin: text('VITE_DEVELOPMENT_API_ORIGIN', 'http://localhost:5000'),
  /** The back end of the reps' portal; the ordinary one when empty. */
  salesApiOrigin: text('VITE_SALES_API_ORIGIN'),

  /** The platform's own host; every other host is a tenant's custom domain. */
  primaryHost: text('VITE_PRIMARY_HOST', 'localhost'),
  /** The sub-domain on which "/" leads straight into the signed-in application. */
  applicationHost: text('VITE_APPLICATION_HOST', 'app.localhost'),
  marketingOrigin: text('VITE_MARKETING_ORIGIN', 'http://localhost:5000'),
  /** What canonical and sharing addresses begin with; the marketing origin when empty. */
  publicWebOrigin: text('VITE_PUBLIC_WEB_ORIGIN'),
  applicationOrigin: text('VITE_APPLICATION_ORIGIN', 'http://localhost:3000'),

  /** The host of the status page's feed; the marketing origin when empty. */
  statusOrigin: text('VITE_STATUS_ORIGIN'),
  contactFormKey: text('VITE_CONTACT_FORM_KEY', 'contact'),
  contactSlugs: text('VITE_CONTACT_SLUGS', 'careers,contact'),
  administrationEmail: text('VITE_ADMINISTRATION_EMAIL', 'hello@korvanta.test'),
  analyticsMeasurementId: text('VITE_ANALYTICS_MEASUREMENT_ID'),
  /** Shown on the page of a provider who has no introduction of their own. */
  meetIntroVideo: text('VITE_MEET_INTRO_VIDEO'),
  /** The public meeting service, on which client video rooms open until a tenant names its own. */
  videoMeetingOrigin: text('VITE_VIDEO_MEETING_ORIGIN', 'https://meet.jit.si'),
  imageCdnUrl: text('VITE_IMAGE_CDN_URL'),
  /** Where a product's picture is found when its record names no address. */
  productImageOrigin: text('VITE_PRODUCT_IMAGE_ORIGIN', 'http://localhost:5000'),

  /** VITE_PAYMENTS chooses between the provider and the stand-in; `platform/payments` reads it, so that one of them stays out. */
  paymentPublishableKey: text('VITE_PAYMENT_PUBLISHABLE_KEY', 'pk_test_sandbox'),
  paymentDashboardOrigin: text('VITE_PAYMENT_DASHBOARD_ORIGIN', 'https://dashboard.stripe.com'),

  /** As written; `recruiting/forms/uploadLimits` reads them and holds their defaults. */
  questionnaireUploads: {
    maxFileMb: text('VITE_QUESTIONNAIRE_MAX_FILE_MB'),
    maxFilesPerSubmission: text('VITE_QUESTIONNAIRE_MAX_FILES_PER_SUBMISSION'),
    allowedMime: text('VITE_QUESTIONNAIRE_ALLOWED_MIME'),
    scanningEnabled: text('VITE_QUESTIONNAIRE_AV_SCAN_ENABLED'),
  },

  themeV2: text('VITE_THEME_V2') === 'true',
  /** "app" or "web" decides app mode whatever the page runs in; empty asks the native shell. */
  appMode: text('VITE_APP_MODE') as '' | 'app' | 'web',
}
