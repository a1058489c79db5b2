/** The shared services, kept as a list of contents: import each from its own file. */
export { APPConfig } from './appConfig';
export { CommonStyles } from './commonStyles';
export { Const } from './constants';
export { Emitter } from './events';
export { Loader, ProgressLoader } from './facades';
export { Fonts } from './fonts';
export { Images } from './images';
export { Color } from './palette';
export { Permission } from './permission';
export { Responsive } from './responsive';
export { Screen } from './screen';
export { EventEmitter } from './speechBus';
export { Storage } from './storage';
export { Timer } from './Timer';
export { Utility } from './utility';
