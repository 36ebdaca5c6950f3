import type { UserDomain } from '#core/common/identity/user-domain';

/** Whom a session belongs to. The partner bank's people get a session at the same time. */
export interface StartLoginResult {
  readonly user: {
    readonly id: number;
    readonly domain: UserDomain;
    readonly language: string;
    readonly country: string;
    readonly userType?: string;
    /** "N" for somebody of the bank who still has to register, "A" for the others. */
    readonly ravolaUserStatus?: string;
    readonly accessToken?: string;
    /** What the bank knows of a company that still has to register. */
    readonly ravolaProfile?: { readonly phone?: string; readonly ciename?: string };
  };
}

/** Whose code a link carries. */
export interface LinkCheck {
  readonly domain?: UserDomain;
  readonly customer?: { readonly profilecomplete?: boolean; readonly commercialname?: string };
  readonly candidate?: { readonly firstname: string; readonly lastname: string };
}

export interface City {
  readonly name: string;
  readonly zipcode: string;
  /** In radians, like all coordinates. */
  readonly latitude: number;
  readonly longitude: number;
}
