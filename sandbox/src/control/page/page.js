// Forms are sent in the background; what came of it is said at the bottom.
const app = document.querySelector('iframe');
const status = document.querySelector('#status');
let hide;

function say(text, isError = false) {
  status.textContent = text;
  status.className = isError ? 'error' : 'shown';
  clearTimeout(hide);
  hide = setTimeout(() => {
    status.className = '';
  }, 5000);
}

async function refresh() {
  const page = new DOMParser().parseFromString(await (await fetch('/sandbox')).text(), 'text/html');
  for (const part of document.querySelectorAll('[data-live]')) {
    const now = page.getElementById(part.id)?.innerHTML ?? '';
    if (part.innerHTML !== now) part.innerHTML = now;
  }
}

addEventListener('submit', async (event) => {
  event.preventDefault();
  const { target: form, submitter } = event;
  const fields = Object.fromEntries(new FormData(form, submitter));
  try {
    const answer = await fetch(form.action, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(fields),
    });
    const { errors, link } = await answer.json();
    if (errors) return say(errors[0].endUserMessage, true);
    const path = new URL(form.action).pathname;
    if (link) {
      app.src = link;
      app.scrollIntoView({ block: 'nearest' });
    } else if (path !== '/sandbox/event' && path !== '/sandbox/failure') app.contentWindow.location.reload();
    say(link ? `Signing in as ${submitter.value}` : 'Done');
    await refresh();
  } catch {
    say('The sandbox does not answer.', true);
  }
});

// Only the fields that the chosen kind of failure has.
const kind = document.querySelector('[name=kind]');
const showFields = () => {
  for (const field of document.querySelectorAll('[data-kinds]'))
    field.hidden = field.dataset.kinds !== '' && field.dataset.kinds !== kind.value;
};
kind.addEventListener('change', showFields);
showFields();

// The phone is as large as the window allows, and its page always as large as on a phone.
const phone = document.querySelector('.phone');
const fitPhone = () => {
  phone.style.zoom = Math.min(1, (innerHeight - 72) / 912, (innerWidth - 40) / 418);
};
addEventListener('resize', fitPhone);
fitPhone();

setInterval(() => {
  if (!document.hidden) refresh().catch(() => {});
}, 2000);
