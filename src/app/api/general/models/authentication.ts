/**
 * Describes the signed-in user; `roles` may be one string or a list.
 */
export interface ApiLoggedInUser {
  readonly id: number;
  readonly country: string;
  readonly roles: string | readonly string[];
  readonly email: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly language: string;
}
