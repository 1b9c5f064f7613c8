/*
 * Holds the table of the app's pages and answers three questions from it: which class belongs to a
 * name, which class a database row may ask for, and which page an address means. Two small
 * builders turn a name and a dynamic import into an entry, so building the table fetches no page.
 * Loading goes from the name through a map to the entry, whose import runs together with the
 * loading of the texts. Addresses take another way: they are matched against the segments, then
 * barred or redirected by two lists of names, and end in a name that still has to be loaded.
 */
import { Type } from '@angular/core';
import { PageRegistry } from '../common/nav/page-stack';
import { loadTexts } from '../services/common/translate/translations';

/**
 * One row of the table. The name does three jobs: it is the key for opening the page, the export
 * that is picked from the loaded file, and the word that WITHOUT_ADDRESS and BEGINNINGS refer to.
 * Renaming a page class therefore means changing its entry and both lists together.
 */
export interface PageEntry {
  /** The page's class name. */
  name: string;
  /** The end of the address that opens the page: http://localhost:8100/#/emergencycall.component */
  segment: string;
  /**
   * A function and not a promise, so that nothing is fetched before somebody calls it. It rejects
   * when the file can't be fetched, and resolves to undefined when the file has no export of that
   * name, whatever the type says.
   */
  load: () => Promise<Type<unknown>>;
  /** Rows of the local database may name this page. */
  byMetadata?: true;
}

/**
 * The exports of a page file, looked up by a name that is known only at run time. Indexing it
 * gives a Type for every string, so the compiler does not notice a name that the file doesn't
 * export.
 */
type Module = Record<string, Type<unknown>>;

/** A page is loaded when it is first opened. Its segment comes from its name, unless it has an older one. */
function page(name: string, load: () => Promise<unknown>, segment?: string): PageEntry {
  // Only a "Page" at the very end is cut off, and the rest becomes lower case: "HomePage" gives
  // "home.component", "PagesCertificateMenuPage" gives "pagescertificatemenu.component", and
  // "MyDocuments", which has no such ending, gives "mydocuments.component". A segment that is
  // passed in is used as it stands, without lower-casing.
  return {
    name,
    segment: `${segment ?? name.replace(/Page$/, '').toLowerCase()}.component`,
    // Picks the class by its name, which lets several entries share one file, as the five
    // amendment searches do. The name has to match the export exactly, including its case:
    // "dashboardPage" begins with a small letter. With a wrong one the import succeeds, the lookup
    // gives undefined, and the page stack reports an unknown page instead of a failed fetch.
    load: async () => (await load() as Module)[name],
  };
}

/**
 * Makes an entry that loadForMetadata accepts too. The segment is required here and stands before
 * the loader, unlike in page(), because it can differ from what the name would give:
 * "EmergencyPage" has "emergencycall" where the rule would make "emergency", and
 * "HallBookingCancelSearchPage" has "hallbookingcancel_search" with an underscore.
 */
function byMetadata(name: string, segment: string, load: () => Promise<unknown>): PageEntry {
  // The arguments change places on the way to page(), which takes the segment last and adds
  // ".component" to it. The flag is set only here; entries made by page() alone lack it, and a
  // missing flag counts as no.
  return { ...page(name, load, segment), byMetadata: true };
}

/** Every page of the app, by department. */
export const PAGES: PageEntry[] = [
  // shell
  page('SplashscreenPage', () => import('../pages/splash/splashscreen.page')),
  page('StartupPage', () => import('../pages/welcome/startup.page')),
  page('CMMessagePage', () => import('../pages/welcome/cm-message.page')),
  page('TabsPage', () => import('../pages/tabs/tabs.page')),
  page('DynamicModuleForm', () => import('../pages/home/dynamic-module-form.page')),
  page('DynamicMenuList', () => import('../pages/home/dynamic-menu-list.page')),
  page('ModuleInfo', () => import('../pages/home/module-info.page')),
  page('SearchPage', () => import('../pages/home/search.page')),
  page('HomePage', () => import('../pages/home/older-home.page')),
  page('SideMenuPage', () => import('../pages/home/side-menu.page')),
  page('MyDashboardPage', () => import('../pages/dashboard/my-dashboard.page')),
  page('dashboardPage', () => import('../pages/dashboard/chart-dashboard.page')),
  page('TestPage', () => import('../pages/dashboard/test.page')),
  page('NotificationPage', () => import('../pages/notification/notification.page')),
  page('AvailableServicesPage', () => import('../pages/available-services/available-services.page')),

  // account
  page('LoginPage', () => import('../pages/login/login.page')),
  page('RegistrationPage', () => import('../pages/account/registration.page')),
  page('ForgetPasswordPage', () => import('../pages/account/forget-password.page')),
  page('ChangePasswordPage', () => import('../pages/account/change-password.page')),
  page('ProfilePage', () => import('../pages/account/profile.page')),
  page('ChangeUlbPage', () => import('../pages/account/change-ulb.page')),

  // applications of the local database
  page('DynamicFormComponent', () => import('../pages/dynamicform/dynamic-form.page')),

  // property tax
  page('PropertyTaxMenuPage', () => import('../pages/property-tax/property-tax-menu.page')),
  byMetadata('RequestRegistrationPage', 'requestregistration',
    () => import('../pages/property-tax/request-registration.page')),
  byMetadata('ComplaintRegistrationPage', 'complaintregistration',
    () => import('../pages/property-tax/complaint-registration.page')),

  // payments
  page('MakePaymentPage', () => import('../pages/payments/make-payment.page')),
  page('PropertyTaxPaymentPage', () => import('../pages/payments/property-tax-payment.page')),
  page('PropertyDueDetailPage', () => import('../pages/payments/property-due-detail.page')),
  page('QuickPayPage', () => import('../pages/payments/quick-pay.page')),
  page('PaymentHistoryPage', () => import('../pages/payments/payment-history.page')),
  page('LinkDelinkPage', () => import('../pages/payments/link-delink.page')),
  page('PaymentMenuPage', () => import('../pages/payments/payment-menu.page')),
  page('ECPaymentDetailPage', () => import('../pages/payments/ec-payment-detail.page')),
  page('BalanceAmountListPage', () => import('../pages/payments/balance-amount-list.page')),
  page('GatewaySelectionPage', () => import('../pages/payments/gateway-selection.page')),
  page('RefundPolicyPage', () => import('../pages/payments/refund-policy.page')),
  page('GatewayChargesPage', () => import('../pages/payments/gateway-charges.page')),
  page('PaymentRedirectPage', () => import('../pages/payments/payment-redirect.page')),

  // information
  byMetadata('TrackStatusPage', 'trackstatus', () => import('../pages/information/track-status.page')),
  page('TrackStatusDetailsPage', () => import('../pages/information/track-status-details.page')),
  page('StatusPage', () => import('../pages/information/status.page')),
  page('TrackStatusSearchPage', () => import('../pages/information/track-status-search.page')),
  page('CitizenRequestListPage', () => import('../pages/information/citizen-request-list.page')),
  page('RequestListPage', () => import('../pages/information/request-list.page')),
  page('RateExperiencePage', () => import('../pages/information/rate-experience.page')),
  page('PagesCertificateMenuPage', () => import('../pages/information/certificate-menu.page')),
  page('CertificateListPage', () => import('../pages/information/certificate-list.page')),
  page('MyDocuments', () => import('../pages/information/my-documents.page')),
  page('NewsEventsPage', () => import('../pages/information/news-events.page')),
  page('NewsEventsDetailsPage', () => import('../pages/information/news-events-details.page')),
  page('FeedbackPage', () => import('../pages/information/feedback.page')),
  page('QueAndAnsPage', () => import('../pages/information/que-and-ans.page')),
  page('AboutUsPage', () => import('../pages/information/about-us.page')),
  page('ContactUsPage', () => import('../pages/information/contact-us.page')),

  // professional tax
  page('ProfessionaltaxMenuPage', () => import('../pages/professional-tax/professionaltax-menu.page')),
  byMetadata('EcRegistrationPage', 'ecregistration', () => import('../pages/professional-tax/ec-registration.page')),
  byMetadata('RcRegistrationPage', 'rcregistration', () => import('../pages/professional-tax/rc-registration.page')),
  ...['bankdetailsupdatesearchPage', 'categoryupdatesearchPage', 'exemptionsearchPage', 'nameaddressupdatesearchPage',
    'registrationcancellationsearchPage']
    .map((name) => page(name, () => import('../pages/professional-tax/amendment-searches.page'))),
  page('bankdetailsupdatePage', () => import('../pages/professional-tax/bank-details-update.page')),
  page('categoryupdateformPage', () => import('../pages/professional-tax/category-update.page')),
  page('exemptionPage', () => import('../pages/professional-tax/exemption.page')),
  page('nameaddressupdatePage', () => import('../pages/professional-tax/name-address-update.page')),
  page('registrationcancellationPage', () => import('../pages/professional-tax/registration-cancellation.page')),

  // complaints
  page('ComplaintMenuPage', () => import('../pages/complaint/complaint-menu.page')),
  byMetadata('ComplaintPage', 'complaint', () => import('../pages/complaint/complaint.page')),
  page('ReopenComplaintPage', () => import('../pages/complaint/reopen-complaint.page')),

  // estate
  page('EstateMenuPage', () => import('../pages/estate/estate-menu.page')),
  byMetadata('RentEstateSearchPage', 'rentestatesearch', () => import('../pages/estate/rent-estate-search.page')),
  page('HoardingEstateSearchPage', () => import('../pages/estate/hoarding-estate-search.page')),
  page('RentEstateDetailPage', () => import('../pages/estate/rent-estate-detail.page')),
  page('RentULBHoardingDetailPage', () => import('../pages/estate/rent-ulb-hoarding-detail.page')),

  // building permission
  page('buildingperMenuPage', () => import('../pages/building/building-menus.page')),
  page('applylicenseMenuPage', () => import('../pages/building/building-menus.page')),
  page('NewLicensePage', () => import('../pages/building/new-license.page')),
  page('applylicensePage', () => import('../pages/building/apply-license.page')),
  page('RenewLicensePage', () => import('../pages/building/licence-searches.page')),
  page('GradechangePage', () => import('../pages/building/licence-searches.page')),
  page('duplicateLicensePage', () => import('../pages/building/licence-searches.page')),
  page('LicenseBpPage', () => import('../pages/building/license-bp.page')),
  page('searchlicensePage', () => import('../pages/building/search-license.page')),
  page('licensedetailsPage', () => import('../pages/building/license-details.page')),
  page('SurrenderLicensesearchPage', () => import('../pages/building/surrender-license-search.page')),
  page('surrenderlicenseformPage', () => import('../pages/building/surrender-license-form.page')),
  byMetadata('ApplyBuildingUsePermissionPage', 'applybuildingusepermission',
    () => import('../pages/building/use-certificate.page')),
  byMetadata('ApplyBuildingProgressPage', 'applybuildingprogress', () => import('../pages/building/progress-entry.page')),
  byMetadata('BuildingDevelopmentPage', 'buildingdevelopment', () => import('../pages/building/development.page')),
  byMetadata('LandDevelopmentPage', 'landdevelopment', () => import('../pages/building/development.page')),
  page('BuildingPlanPage', () => import('../pages/building/building-plan.page')),

  // shops and establishments
  page('LicenceMenuPage', () => import('../pages/shops/licence-menu.page')),
  byMetadata('LicencePage', 'licence', () => import('../pages/shops/licence.page')),
  ...['New', 'Renew', 'Duplicate', 'Modify', 'Cancel'].map((action) => byMetadata(
    `${action}LicencePage`, `${action.toLowerCase()}licence`, () => import('../pages/shops/licence-actions.page'))),

  // water and drainage
  page('WaterMenuPage', () => import('../pages/water/water-menus.page')),
  byMetadata('waterConnectionMenuPage', 'waterconnectionmenu', () => import('../pages/water/water-menus.page')),
  byMetadata('drainageconnectionMenuPage', 'drainageconnectionmenu', () => import('../pages/water/water-menus.page')),
  byMetadata('plumberConnectioMenuPage', 'plumberconnectionmenu', () => import('../pages/water/water-menus.page')),
  page('searchConnectionPage', () => import('../pages/water/search-connection.page')),
  page('WaterConnectionPage', () => import('../pages/water/connection.page')),
  page('DrainageConnectionPage', () => import('../pages/water/connection.page')),
  page('PlumberLicensePage', () => import('../pages/water/plumber-license.page')),

  // halls
  page('hallbookingMenuPage', () => import('../pages/halls/hallbooking-menu.page')),
  page('HallBookingRegPage', () => import('../pages/halls/hall-booking-reg.page')),
  byMetadata('HallBookingChangeSearchPage', 'hallbookingchangesearch',
    () => import('../pages/halls/hall-booking-change-search.page')),
  byMetadata('HallBookingChangePage', 'hallbookingchange', () => import('../pages/halls/hall-booking-change.page')),
  byMetadata('HallBookingCancelSearchPage', 'hallbookingcancel_search',
    () => import('../pages/halls/hall-booking-cancel-search.page')),
  byMetadata('HallBookingCancelPage', 'hallbookingcancel', () => import('../pages/halls/hall-booking-cancel.page')),

  // know your tax
  page('KnowYourTaxMenuPage', () => import('../pages/know-your-tax/know-your-tax-menu.page')),
  page('KnowYourTaxPage', () => import('../pages/know-your-tax/know-your-tax.page')),
  page('KnowYourPropertyTaxPage', () => import('../pages/know-your-tax/know-your-property-tax.page')),
  page('WaterShopMarriageRatePage', () => import('../pages/know-your-tax/water-shop-marriage-rate.page')),

  // marriage
  page('MarriageMenuPage', () => import('../pages/marriage/marriage-menu.page')),
  byMetadata('MarriageDetailsPage', 'marriagedetails', () => import('../pages/marriage/marriage-details.page')),
  byMetadata('MarriageSearchPage', 'marriagesearch', () => import('../pages/marriage/marriage-search.page')),
  page('MarriageDetailSearchPage', () => import('../pages/marriage/marriage-detail-search.page')),

  // fire
  page('FireMenuPage', () => import('../pages/fire/fire-menu.page')),
  page('FireNocPage', () => import('../pages/fire/fire-noc.page')),
  byMetadata('RenewFireNOCPage', 'renewfirenoc', () => import('../pages/fire/renew-fire-noc.page')),
  byMetadata('EmergencyPage', 'emergencycall', () => import('../pages/fire/emergency.page')),

  // shared by departments
  page('AttachmentListPage', () => import('../pages/common/uploaded-documents/attachment-list.page')),
  page('ImagePreviewPage', () => import('../pages/common/uploaded-documents/image-preview.page')),
  page('SelectSearchablePage', () => import('../pages/common/select-searchable/select-searchable.page')),
  page('SearchDropDown', () => import('../pages/common/search-dropdown/search-dropdown.page')),
];

/**
 * Pages without an address. Opened again above the tabs, those on the way there would log the citizen out or never end;
 * the others belong to the menu, form or field that opens them, or to developers.
 */
const WITHOUT_ADDRESS = ['SplashscreenPage', 'LoginPage', 'TabsPage', 'SearchDropDown', 'SelectSearchablePage',
  'DynamicMenuList', 'DynamicFormComponent', 'ModuleInfo', 'AttachmentListPage', 'ImagePreviewPage', 'PaymentRedirectPage',
  'TestPage'];

/** Pages that show what was found on another one: their address leads to where that begins. */
const BEGINNINGS: Record<string, string> = {
  PropertyDueDetailPage: 'PropertyTaxPaymentPage',
  ECPaymentDetailPage: 'MakePaymentPage',
  BalanceAmountListPage: 'MakePaymentPage',
  TrackStatusDetailsPage: 'TrackStatusPage',
  TrackStatusSearchPage: 'TrackStatusPage',
  ReopenComplaintPage: 'TrackStatusPage',
  RateExperiencePage: 'CitizenRequestListPage',
  CertificateListPage: 'PagesCertificateMenuPage',
  NewsEventsDetailsPage: 'NewsEventsPage',
  bankdetailsupdatePage: 'bankdetailsupdatesearchPage',
  categoryupdateformPage: 'categoryupdatesearchPage',
  exemptionPage: 'exemptionsearchPage',
  nameaddressupdatePage: 'nameaddressupdatesearchPage',
  registrationcancellationPage: 'registrationcancellationsearchPage',
  RentEstateDetailPage: 'RentEstateSearchPage',
  RentULBHoardingDetailPage: 'HoardingEstateSearchPage',
  licensedetailsPage: 'searchlicensePage',
  surrenderlicenseformPage: 'SurrenderLicensesearchPage',
  HallBookingChangePage: 'HallBookingChangeSearchPage',
  HallBookingCancelPage: 'HallBookingCancelSearchPage',
  WaterShopMarriageRatePage: 'KnowYourTaxMenuPage',
  MarriageDetailSearchPage: 'MarriageSearchPage',
  searchConnectionPage: 'WaterMenuPage',
};

/**
 * Built once, when this module is first evaluated, so it has to stand after PAGES, and an entry
 * added to the array later would not be found by name. If two entries had the same name, the later
 * one would win here, while a search by segment takes the first match. Names and segments should
 * both stay unique.
 */
const byName = new Map(PAGES.map((one) => [one.name, one]));

/**
 * Loads the class of an entry along with the texts, and gives the class only when both are there.
 * The entry may be missing, so callers can hand over the result of a map lookup unchecked: an
 * unknown name ends as undefined, not as an error. That difference matters to PageStack, which
 * answers "unknown" to undefined but treats a rejection as a page that can't be had.
 */
async function open(entry?: PageEntry): Promise<Type<unknown> | undefined> {
  // Both are started before either is awaited, so the wait is as long as the slower one and not
  // the sum. If one of them rejects, the whole call rejects, and no page opens without its texts.
  // Without an entry the first place holds plain undefined, which Promise.all passes through; the
  // texts are still awaited then.
  const [type] = await Promise.all([entry?.load(), loadTexts()]);
  return type;
}

/**
 * These have to stay functions that don't use "this". PageStack takes load and loadForMetadata off
 * the object and calls them on their own, so a method that reached for its siblings through "this"
 * would fail there. What they share is the table and the map of this module.
 */
export const pageRegistry: PageRegistry = {
  // Takes any name in the table, including those without an address: that list limits only what an
  // address can lead to, not what the app's own code may open.
  load: (name) => open(byName.get(name)),
  // The flag is checked before anything is fetched. "LicencePage" carries it and is loaded;
  // "HomePage" exists but lacks it, and gives the same undefined as a name that nobody knows.
  // Being async, it hands back a promise in both cases, as PageStack expects.
  loadForMetadata: async (name) => (byName.get(name)?.byMetadata ? open(byName.get(name)) : undefined),
  // Works without loading anything and gives a name, which the caller can then open. The segment
  // must be the whole last part with its ending: "emergencycall.component" leads to
  // "EmergencyPage", but "emergencycall" alone or in capitals leads nowhere.
  nameOf: (segment) => {
    // Entries are compared one by one in the order of the table, and the first match counts.
    const name = PAGES.find((one) => one.segment === segment)?.name;
    // The barred list is asked about the page that the address names, not about the one it is led
    // to. "login.component" gives undefined, "home.component" gives "HomePage" itself, and
    // "hallbookingchange.component" gives "HallBookingChangeSearchPage". The redirection takes a
    // single step: a target that was itself a key of BEGINNINGS would not be followed further, so
    // each target there has to be a page that can open without anything found before.
    return name && !WITHOUT_ADDRESS.includes(name) ? BEGINNINGS[name] ?? name : undefined;
  },
};
