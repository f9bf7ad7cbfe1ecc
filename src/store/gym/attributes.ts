/** The member attribute in which the gym chain keeps the answers of the onboarding. */
export const SURVEY_RESULT = 'survey_result';
