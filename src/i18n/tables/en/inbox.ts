/**
 * Holds the English texts that ask for permission to notify about messages from a coach.
 */
export const chat = {
  permission_alert_title: 'Turn on notifications',
  permission_alert_question: 'Do you want to be notified when your coach sends you a message?',
  settings: 'Settings',
};
