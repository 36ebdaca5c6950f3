export type { ApiProfileStatus as CustomerProfileStatus } from '#api/core/models/profiles';
