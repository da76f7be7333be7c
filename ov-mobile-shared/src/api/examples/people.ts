/** The members that the local back end knows from the start, by their ids. */
export const demoMembers = ['alex', 'sam', 'nora', 'bo'] as const;
