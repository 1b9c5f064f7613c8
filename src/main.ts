/*
 * Starts the app from its root component and its settings.
 */
import { bootstrapApplication } from '@angular/platform-browser';
import { appConfig } from './app/app.config';
import { MyApp } from './app/my-app.component';
import { LogUtil } from './common/util/log-util';

// Without the catch, a failed start would be an unhandled rejection.
bootstrapApplication(MyApp, appConfig).catch((error: unknown) => LogUtil.error('the app did not start', error));
