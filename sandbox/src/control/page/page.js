// Forms are sent in the background; what came of it is said at the bottom.
const phone = document.querySelector('.phone');
// On a phone the app has a tab of its own: links and windows called "app" lead there when no frame has that name.
if (matchMedia('(width < 700px)').matches) phone.remove();
let app = document.querySelector('iframe')?.contentWindow;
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
  const path = new URL(form.action).pathname;
  // Only a tap may open a tab, and only at once.
  if (path === '/sandbox/link' && !phone.isConnected) app = open('', 'app');
  try {
    const answer = await fetch(form.action, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(fields),
    });
    const { errors, link } = await answer.json();
    if (errors) return say(errors[0].endUserMessage, true);
    if (link) {
      (app ?? window).location.href = link;
      phone.scrollIntoView({ block: 'nearest' });
    } else if (path !== '/sandbox/event' && path !== '/sandbox/failure') app?.location.reload();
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
const fitPhone = () => {
  phone.style.zoom = Math.min(1, (innerHeight - 72) / 912, (innerWidth - 40) / 418);
};
addEventListener('resize', fitPhone);
fitPhone();

setInterval(() => {
  if (!document.hidden) refresh().catch(() => {});
}, 2000);
