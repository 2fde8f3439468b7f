/** The fields of a member's profile. The configuration has them as JSON text. */
export const profileForm = {
  name: {
    type: 'string',
    format: 'string',
    variant: 'single-line',
    title: 'Name and surname',
    displayPriority: 0,
  },
  image: {
    type: 'image',
    format: 'image',
    variant: 'circle',
    title: 'Profile image',
    displayPriority: 1,
  },
  nick: {
    type: 'string',
    format: 'string',
    variant: 'single-line',
    title: 'Nick',
    displayPriority: 2,
    editable: false,
  },
  location: {
    type: 'string',
    format: 'string',
    variant: 'single-line',
    title: 'Location',
    displayPriority: 3,
  },
  description: {
    type: 'string',
    format: 'string',
    variant: 'multi-line',
    title: 'Bio',
    displayPriority: 4,
  },
  url: { type: 'string', format: 'enum', variant: 'url', title: 'Website', displayPriority: 5 },
};
