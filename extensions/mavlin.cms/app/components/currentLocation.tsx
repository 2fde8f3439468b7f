import { Component, type ComponentType } from 'react';
import { I18n, isIos, type AppState } from '@mavlin/core';
import { alert, getCurrentPosition, type DevicePosition } from '@mavlin/device';
import { connect } from 'react-redux';
import { checkPermissions, openSettings, PERMISSION_TYPES, request, requestPermissions, RESULTS } from 'mavlin.permissions';
import { ext } from '../ext';
import {
  getLocationPermissionStatus, PermissionStatus, updateLocationPermission, updateSecondPromptStatus, type PermissionRecord,
} from '../state';

export interface CurrentLocationProps {
  /** Where the device is, or null as long as that is not known. */
  currentLocation?: DevicePosition | null;
  /** Asks for the permission where that is called for, and then for the position. */
  checkPermissionStatus?: () => Promise<void>;
}

interface WrapperProps {
  permissionStatus: PermissionRecord;
  updateLocationPermission: typeof updateLocationPermission;
  updateSecondPromptStatus: typeof updateSecondPromptStatus;
}

const LOCATION = isIos ? PERMISSION_TYPES.IOS_LOCATION_WHEN_IN_USE : PERMISSION_TYPES.ANDROID_ACCESS_FINE_LOCATION;
const text = (key: string) => I18n.t(ext(key));

/** Gives a screen the device's position, and looks after the permission for it. */
export function currentLocation<P extends CurrentLocationProps>(Screen: ComponentType<P>) {
  class CurrentLocation extends Component<Omit<P, keyof CurrentLocationProps> & WrapperProps, { position: DevicePosition | null }> {
    override state = { position: null };

    readonly checkPermissionStatus = async (): Promise<void> => {
      const mayAsk = isIos || !this.props.permissionStatus.permission;
      const found = await checkPermissions(LOCATION);
      const asked = found === RESULTS.DENIED && mayAsk;
      const status = asked ? (await requestPermissions(LOCATION))?.[LOCATION] : found;
      if (status === RESULTS.GRANTED) await this.readPosition();
      else if (asked || status === RESULTS.DENIED || status === RESULTS.BLOCKED) this.refuse();
    };

    private async readPosition(): Promise<void> {
      this.updatePermissionIfChanged(true);
      // No signal is no refusal: the permission stays as it is.
      this.setState({ position: await getCurrentPosition().catch(() => null) });
    }

    private refuse(): void {
      this.setState({ position: null });
      this.updatePermissionIfChanged(false);
    }

    /** The first refusal is only noted, the second in a row leads to one question, a grant ends the series. */
    private updatePermissionIfChanged(granted: boolean): void {
      const { permission, secondPrompt } = this.props.permissionStatus;
      const now = granted ? PermissionStatus.APPROVED : PermissionStatus.DENIED;
      if (permission !== now) {
        this.props.updateLocationPermission(now);
        this.props.updateSecondPromptStatus(false);
      } else if (!granted && !secondPrompt) {
        this.props.updateSecondPromptStatus(true);
        this.promptForLocationPermission();
      }
    }

    private promptForLocationPermission(): void {
      const change = isIos
        ? { text: text('iosLocationPermissionSettings'), onPress: () => void openSettings() }
        : { text: text('androidLocationPermissionEnable'), onPress: () => void this.requestPermissionAndroid() };
      alert(text('locationPermissionsPrompt'), text(isIos ? 'iosLocationPermissionDisabled' : 'androidLocationPermissionDisabled'), [
        change, { text: text('cancelLocationPermissions'), style: 'cancel' },
      ]);
    }

    private async requestPermissionAndroid(): Promise<void> {
      await request(LOCATION, {
        title: text('androidLocationPermissionTitle'),
        message: text('androidLocationPermissionMessage'),
        buttonPositive: text('androidLocationPermissionEnable'),
      });
      await this.checkPermissionStatus();
    }

    override render() {
      const { permissionStatus: _p, updateLocationPermission: _l, updateSecondPromptStatus: _s, ...own } = this.props;
      const given = { ...own, currentLocation: this.state.position, checkPermissionStatus: this.checkPermissionStatus };
      return <Screen {...(given as unknown as P)} />;
    }
  }

  return connect((state: AppState) => ({ permissionStatus: getLocationPermissionStatus(state) }), { updateLocationPermission, updateSecondPromptStatus })(
    CurrentLocation as unknown as ComponentType<WrapperProps>,
  ) as unknown as ComponentType<Omit<P, keyof CurrentLocationProps>>;
}
