import type * as Phone from './updates';

// A browser gets the newest code with every reload, so there is never an update to fetch.
export const runningUpdateLabel: typeof Phone.runningUpdateLabel = () => null;

export const chooseDeployment: typeof Phone.chooseDeployment = () => {};

export const downloadUpdate: typeof Phone.downloadUpdate = async () => false;

export const restartApp: typeof Phone.restartApp = async () => location.reload();
