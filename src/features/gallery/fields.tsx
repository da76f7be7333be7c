import { CommonTextArea } from 'ov-mobile-shared/src/components/fields/CommonTextArea';
import { DateField } from 'ov-mobile-shared/src/components/fields/DateField';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import type { FieldProps } from 'ov-mobile-shared/src/components/fields/field';
import { SearchField } from 'ov-mobile-shared/src/components/fields/SearchField';
import { StackedInputField } from 'ov-mobile-shared/src/components/fields/StackedInputField';
import { ToggleSwitch } from 'ov-mobile-shared/src/components/fields/ToggleSwitch';
import { useState } from 'react';
import { Sample } from './parts';

const email = {
  labelText: 'Your Email',
  labelErrorText: 'Invalid Email',
  inputIconType: 'SimpleLineIcons',
  inputIconName: 'envelope',
  keyboardType: 'email-address',
} satisfies FieldProps;

export function FieldsPage() {
  const [text, setText] = useState('');
  const [on, setOn] = useState(true);
  const [state, setState] = useState('');
  const [notes, setNotes] = useState('');
  const [query, setQuery] = useState('');
  const [date, setDate] = useState('');
  return (
    <>
      <Sample name="FloatingInputField">
        <FloatingInputField {...email} value={text} changeText={setText} clearText={() => setText('')} autoFocus />
      </Sample>
      <Sample name="with a text, shadow, errors">
        <FloatingInputField {...email} value="alex@example.com" addShadow />
        <FloatingInputField {...email} value="alex@" hasError />
        <FloatingInputField {...email} value="" hasError />
      </Sample>
      <Sample name="StackedInputField">
        <StackedInputField labelText="First Name" value="Alex" inputIconName="user" />
        <StackedInputField labelText="First Name" value="" inputIconName="user" />
        <StackedInputField labelText="First Name" labelErrorText="Invalid First Name" value="" hasError />
        <StackedInputField
          labelText="About me"
          value="I like long walks and short meetings, and I am here to sleep better."
          multiline
        />
      </Sample>
      <Sample name="DropDownInputField">
        <DropDownInputField
          label="Select your state"
          options={['Alabama', 'Alaska', 'American Samoa']}
          value={state}
          onChange={setState}
          dropDownIconColor="mainBlue"
        />
        <DropDownInputField type="State" options={['Alabama', 'Alaska']} />
      </Sample>
      <Sample name="DateField">
        <DateField labelText="Date of Birth" placeholder="Select Date of Birth" value={date} onChange={setDate} />
      </Sample>
      <Sample name="CommonTextArea">
        <CommonTextArea value={notes} onChangeText={setNotes} multiline placeholderText="What would help you?" />
      </Sample>
      <Sample name="SearchField">
        <SearchField value={query} onChangeText={setQuery} />
        <SearchField value="sleep" onChangeText={() => {}} />
      </Sample>
      <Sample name="ToggleSwitch">
        <ToggleSwitch label="Notifications" switchOn={on} onPress={() => setOn(!on)} />
        <ToggleSwitch label="Text messages" />
      </Sample>
    </>
  );
}
