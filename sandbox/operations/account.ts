/*
 * Handles a citizen's account against the shared state, which holds the citizens and the one-time
 * codes. A code is first added under a user name and later handed to useCode under the same name:
 * FORGOT_PASSWORD comes before VERIFY_OTP_CODE, and GENERATE_OTP_REGISTRATION before
 * SAVE_CITIZEN_REGISTRATION. Passwords are compared and stored just as they arrive, so requests
 * must carry them already digested.
 */
import { done, refuse } from '../answers';
import { Operations } from '../operation';
import { Citizen, digest } from '../state';

/**
 * A login that sends this digest as its password asks to be let in by one-time code.
 */
const NO_PASSWORD = digest('');

/**
 * Leaves out absent or empty parts, so a citizen without a middle name gets no double space.
 */
function fullName({ profile }: Citizen): string {
  return [profile['fname'], profile['mname'], profile['lname']].filter(Boolean).join(' ');
}

/** Login, registration, passwords and the profile. These go without a token, but for the profile and the change. */
export const account: Operations = {
  checkForApplicationUpdate: () => ({ isUpdateAvl: 'N' }),

  DO_LOGIN_FROM_MOBILE: (request, { state }) => {
    const citizen = state.citizens.get(request['userName']);
    const byCode = request['password'] === NO_PASSWORD;
    // An unknown user name stops at the first &&, before useCode is called, and gets the same
    // message as a wrong password or code.
    const known = citizen && (byCode
      ? state.useCode(citizen.userName, request['otpCode'])
      : citizen.password === request['password']);
    if (!known) {
      return { successFlag: '0', errorMsg: byCode ? 'Invalid OTP' : 'Invalid user name or password' };
    }
    return {
      successFlag: '1',
      userId: citizen.userId,
      userName: citizen.userName,
      fullName: fullName(citizen),
      emailId: citizen.profile['emailId'],
      mobileNo: citizen.profile['mobileNo'],
      ulbCode: citizen.profile['ulbCode'],
      jwttoken: state.newToken(citizen),
      ...(byCode ? {} : { password: citizen.password }),
      notification: citizen.profile['notification'],
      firstLogin: citizen.firstLogin,
      systemGenPswFlag: citizen.systemGenPswFlag,
    };
  },

  FORGOT_PASSWORD_FROM_MOBILE: (request, { state }) => {
    const citizen = state.citizen(request['userName']);
    state.codes.add(citizen.userName);
    return { successFlag: '1', userId: citizen.userId, userName: citizen.userName };
  },

  VERIFY_OTP_CODE_FROM_MOBILE: (request, { state }) => {
    const citizen = state.citizen(request['userName']);
    if (!state.useCode(citizen.userName, request['otpCode'])) {
      refuse('Invalid OTP');
    }
    // The new password would go out by SMS; here it is always the same.
    citizen.password = digest('Tovira@2026');
    // Login passes this flag on; it stays 'Y' until the citizen changes the password.
    citizen.systemGenPswFlag = 'Y';
    return { successFlag: '1', userId: citizen.userId, userName: citizen.userName };
  },

  CHANGE_PASSWORD_FROM_MOBILE: (request, { citizen }) => {
    if (citizen.password !== request['oldPassword']) {
      refuse('The old password is not correct');
    }
    citizen.password = request['newPassword'];
    citizen.systemGenPswFlag = 'N';
    return { successFlag: '1' };
  },

  // The flag tells whether the name is free: '1' for free, '0' for taken.
  doCheckUserNameAvailabilityMobileApp: (request, { state }) =>
    done({ successFlag: state.citizens.has(request['userName']) ? '0' : '1' }),

  GENERATE_OTP_REGISTRATION_MOBILE: (request, { state }) => {
    state.codes.add(request['mobileNo'] || request['emailId']);
    return done({ successFlag: '1' });
  },

  SAVE_CITIZEN_REGISTRATION: (request, { state }) => {
    // Must pick the key just as GENERATE_OTP_REGISTRATION_MOBILE does, mobile number before
    // e-mail, or the code would be looked up under another name.
    const userName = request['mobileNo'] || request['emailId'];
    if (state.citizens.has(userName)) {
      refuse('This user name is already registered');
    }
    if (!state.useCode(userName, request['otpCode'])) {
      refuse('Invalid OTP');
    }
    state.addCitizen(userName, {}, { password: request['password'], firstLogin: 'Y' });
    return done({ successFlag: '1' });
  },

  // Changes ulbCode '200' in a copy, so the stored profile keeps it and login still returns it.
  FETCH_CITIZEN_PROFILE_FROM_MOBILE: (_request, { citizen }) =>
    done({ userDetailBean: { ...citizen.profile, ulbCode: citizen.profile['ulbCode'] === '200' ? '' : citizen.profile['ulbCode'] } }),

  SAVE_CITIZEN_DETAILS: (request, { citizen }) => {
    if (!request['fname'] || !request['ulbCode']) {
      refuse('Name and municipality are needed');
    }
    // Copies only fields that the profile already has: unknown ones are ignored, those not sent
    // keep their value, and userName can't be changed here.
    Object.keys(citizen.profile).filter((key) => key in request && key !== 'userName')
      .forEach((key) => (citizen.profile[key] = request[key]));
    // The first login counts as over only once the profile is saved. fullName runs after the
    // copying and so returns the new name.
    citizen.firstLogin = 'N';
    return done({ successFlag: '1', fullName: fullName(citizen) });
  },
};

/** Operations that a citizen calls before having a token. */
export const WITHOUT_TOKEN = [
  'checkForApplicationUpdate', 'logErrorMsgMobile', 'DO_LOGIN_FROM_MOBILE', 'FORGOT_PASSWORD_FROM_MOBILE',
  'VERIFY_OTP_CODE_FROM_MOBILE', 'doCheckUserNameAvailabilityMobileApp', 'GENERATE_OTP_REGISTRATION_MOBILE',
  'SAVE_CITIZEN_REGISTRATION',
];
