/** The user's level: it chooses the home variant and the defaults of the job search. */
export enum UserLevelEnum {
  Junior = 'junior',
  Middle = 'middle',
  Senior = 'senior',
  Graduate = 'graduate',
}
