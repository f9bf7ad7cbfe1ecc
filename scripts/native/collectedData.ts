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
];

const data = (type: string, purpose: Purpose = 'AppFunctionality') => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/** For iOS's privacy manifest. What libraries collect by themselves stands in their own. */
export const collectedData = ({ opensDoors, reports }: { opensDoors: boolean; reports: boolean }) => [
  ...KEPT_BY_THE_SERVICES.map((type) => data(type)),
  ...(opensDoors ? [data('PreciseLocation')] : []),
  ...(reports ? [data('CrashData'), data('ProductInteraction', 'Analytics')] : []),
];
