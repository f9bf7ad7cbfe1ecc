type Purpose = 'AppFunctionality' | 'Analytics';

/** As Apple names them: what leaves the phone, and is kept with the member's account. */
const KEPT_BY_THE_SERVICES = [
  'Name',
  'EmailAddress',
  'UserID',
  'DeviceID',
  'Health',
  'Fitness',
  'PhotosorVideos',
  'EmailsOrTextMessages',
  'OtherUserContent',
  'PurchaseHistory',
  // The birthday and the gender.
  'OtherDataTypes',
];

const data = (type: string, purpose: Purpose = 'AppFunctionality') => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/** For iOS's privacy manifest. What libraries collect by themselves stands in their own. */
export const collectedData = (app: { opensDoors: boolean; paysByPhone: boolean; reports: boolean }) => [
  ...KEPT_BY_THE_SERVICES.map((type) => data(type)),
  ...(app.opensDoors ? [data('PreciseLocation')] : []),
  ...(app.paysByPhone ? [data('PhoneNumber')] : []),
  ...(app.reports ? [data('CrashData'), data('ProductInteraction', 'Analytics')] : []),
];
