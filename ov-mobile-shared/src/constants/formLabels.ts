/**
 * Holds the texts that forms show beside their inputs and on wrong entries, and the choices
 * offered for states, cities and zip codes. Everything is a plain constant: no checking happens
 * here, so a form has to pair a label with its error text itself. General inputs come first, then
 * those of the profile form, then the lists to choose from.
 */
export const Nick_Name_Input_Label = 'Nick Name';
export const Nick_Name_Input_Error = 'Invalid Nick Name';
export const Full_Name_Input_Label = 'Full Name';
export const Full_Name_Input_Error = 'Invalid Full Name';
export const Provider_Name_Input_Label = 'Provider Name';
export const Provider_Name_Input_Error = 'Invalid Provider Name';
export const Zip_Code_Input_Label = 'Zip Code';
export const Zip_Code_Input_Error = 'Invalid Zip Code';
export const Email_Input_Label = 'Your Email';
export const Email_Input_Error = 'Invalid Email';
export const Provider_Code_Input_Label = 'Provider Code';
export const Provider_Code_Input_Error = 'This provider code is incorrect';
/**
 * The phone number, the date of birth and the two feedback texts have a label here but no error
 * text of their own.
 */
export const Phone_Input_Label = 'Cell Phone';
export const DOB_Label = 'Select Date of Birth';
export const Public_TextArea_Label = 'Enter your public feedback.';
export const Private_TextArea_Label = 'Enter your private feedback.';

// The profile form
export const Personal_Info_Label = 'Personal information';
export const Contact_Info_Label = 'Contact information';
export const Emergency_Info_Label = 'Emergency contact';
export const First_Name_Input_Label = 'First Name';
export const First_Name_Input_Error = 'Invalid First Name';
export const Last_Name_Input_Label = 'Last Name';
export const Last_Name_Input_Error = 'Invalid Last Name';
export const Address_One_Input_Label = 'Address 1';
export const Address_One_Input_Error = 'Invalid Address';
export const Address_Two_Input_Label = 'Address 2';
/**
 * The same words as for the first address line, so the message alone doesn't tell which of the two
 * is meant.
 */
export const Address_Two_Input_Error = 'Invalid Address';
export const City_Input_Label = 'City';
export const City_Input_Error = 'Invalid City';
export const State_Input_Label = 'State';
export const State_Input_Error = 'Invalid State';
/**
 * Separate from Zip_Code_Input_Label, and written with a small "c"; a change to one leaves the
 * other as it is.
 */
export const ZipCode_Input_Label = 'Zip code';
export const ZipCode_Input_Error = 'Invalid Zip code';
export const Emergency_Name_Input_Label = 'Name';
export const Emergency_Name_Input_Error = 'Invalid Name';
export const Emergency_Phone_Input_Label = 'Phone Number';
export const Emergency_Phone_Input_Error = 'Invalid Phone Number';

/**
 * The keys are in snake case, unlike the other names here, and the values are the words to show.
 */
export const UPDATE_PROFILE_DROPDOWN_TYPES = { zip_code: 'Zip code', city: 'City', state: 'State' } as const;

/** States, the District of Columbia and territories, as the back end stores them. */
export const DEFAULT_STATES_OPTIONS = [
  'Alabama',
  'Alaska',
  'American Samoa',
  'Arizona',
  'Arkansas',
  'California',
  'Colorado',
  'Connecticut',
  'Delaware',
  'District Of Columbia',
  'Florida',
  'Georgia',
  'Guam',
  'Hawaii',
  'Idaho',
  'Illinois',
  'Indiana',
  'Iowa',
  'Kansas',
  'Kentucky',
  'Louisiana',
  'Maine',
  'Marshall Islands',
  'Maryland',
  'Massachusetts',
  'Michigan',
  'Minnesota',
  'Mississippi',
  'Missouri',
  'Montana',
  'Nebraska',
  'Nevada',
  'New Hampshire',
  'New Jersey',
  'New Mexico',
  'New York',
  'North Carolina',
  'North Dakota',
  'Ohio',
  'Oklahoma',
  'Oregon',
  'Palau',
  'Pennsylvania',
  'Puerto Rico',
  'Rhode Island',
  'South Carolina',
  'South Dakota',
  'Tennessee',
  'Texas',
  'Utah',
  'Vermont',
  'Virgin Islands',
  'Virginia',
  'Washington',
  'West Virginia',
  'Wisconsin',
  'Wyoming',
];
/**
 * Nothing here ties a city to a state or a zip code: the three lists are independent.
 */
export const DEFAULT_CITIES_OPTIONS = ['Sacramento', 'Los Angeles', 'Beverly Hills', 'Pensacola', 'Miami', 'Orlando'];
/**
 * Kept as texts, since a zip code may begin with a zero, which a number would lose.
 */
export const DEFAULT_ZIPCODES_OPTIONS = ['96850', '96851', '96852', '96853', '96854'];
