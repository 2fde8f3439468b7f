/** A profile with one field of each kind. */
export const everyField = {
  name: { type: 'string', format: 'string', variant: 'single-line', title: 'Name', displayPriority: 0, required: { value: true, errorMessage: 'What may we call you?' } },
  image: { type: 'image', format: 'image', variant: 'circle', title: 'Profile image', displayPriority: 1 },
  home: { type: 'location', format: 'location', title: 'Home town', displayPriority: 2, required: { value: true } },
  pictures: { type: 'image', format: 'image-array', variant: 'rectangle', title: 'Pictures', displayPriority: 3 },
  description: { type: 'string', format: 'string', variant: 'multi-line', title: 'Bio', displayPriority: 4, placeholder: 'What keeps you awake?' },
  website: { type: 'string', format: 'string', variant: 'url', title: 'Website', displayPriority: 5 },
  mail: { type: 'string', format: 'string', variant: 'email', title: 'Mail', displayPriority: 6 },
  phone: { type: 'string', format: 'string', variant: 'phone', title: 'Phone', displayPriority: 7 },
  instagram: { type: 'string', format: 'string', variant: 'instagram', title: 'Instagram', displayPriority: 8 },
};
