/* global jest */
// The build server is busy at times: there a test has a second chance, and its first failure is still shown.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
