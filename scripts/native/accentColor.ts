import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidStyles } from 'expo/config-plugins';
import type { EditionId } from '../../src/config/editions';

/** Android's own date dialogs, alerts and text handles go by it. The look is read only where a project is generated. */
export const withAccentColor = (app: ExpoConfig, id: EditionId): ExpoConfig =>
  withAndroidStyles(app, (project) => {
    require('../support/assetPaths');
    const { looks }: typeof import('../../src/config/looks') = require('../../src/config/looks');
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: looks[id]().palette.primary,
    });
    return project;
  });
