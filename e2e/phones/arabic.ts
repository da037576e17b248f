/** Makes the phone of a test an Arabic one; stands above the app, which looks once. */
process.env.PHONE_LANG = 'ar';
