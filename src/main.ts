import { bootstrapApplication } from '@angular/platform-browser';
import { appConfig } from './app/app.config';
import { MyApp } from './app/my-app.component';
import { LogUtil } from './common/util/log-util';

// A page that has opened this window could put its own in the place of the app. The header against that costs an old
// phone a tenth of a second at every start.
window.opener = null;

bootstrapApplication(MyApp, appConfig).catch((error: unknown) => LogUtil.error('the app did not start', error));
