export interface ApiSchoolDayWork {
  readonly schoolDayWorkReason: number;
}

export interface ApiStudentHours {
  readonly maxStudentHours: number;
}

export interface ApiExtension {
  /** Minutes from midnight; above 1440 lies on the next day. */
  readonly newEndHourInMinutes: number;
}
