/**
 * Bengali event texts. The calendar permission question is answered by its own settings and cancel
 * labels, kept beside it.
 */
export const events = {
  addToCalendarButton: 'ক্যালেন্ডারে যোগ করুন',
  calendarPermissionsTitle: 'ক্যালেন্ডারের অনুমতি দিন',
  calendarPermissionsMessage:
    'অ্যাপটি আপনার ক্যালেন্ডার ব্যবহার করতে পারে না। এখনই সেটিংসে অনুমতি দিতে চান?',
  calendarPermissionsSettings: 'সেটিংস খুলুন',
  calendarPermissionsCancel: 'বাতিল করুন',
  wheelchairFriendly: 'হুইলচেয়ারে যাওয়া যায়',
};
