import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

import { Screen } from './screen';

/** The parameters of a route are its screen's own business; most routes have none. */
export type RouteParams = { [name in keyof typeof Screen]: object | undefined };

export const navigationRef = createNavigationContainerRef<RouteParams>();

/**
 * Replaces the history of the innermost navigator that knows all these routes. Before the first screen is
 * there, nothing happens.
 */
export function ResetStack(routes: { name: keyof RouteParams }[], index = 0) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset({ index, routes }));
}

/** Leaves everything for the maintenance screen. */
export const navigate = () => ResetStack([{ name: Screen.MaintenanceScreen }]);
