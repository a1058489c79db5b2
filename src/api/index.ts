export { ask } from './ask';
export { EndPoints } from './endPoints';
export { mockTestEndPoint, type MockTestKind } from './mockTestEndPoints';
export { type APICallResult, APICall } from './request';
