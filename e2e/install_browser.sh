#!/bin/sh
# Brings the browser for the tests to a machine that has none.
[ -x "${CHROMIUM:-/usr/bin/chromium}" ] || { apt-get update && apt-get install --yes --no-install-recommends chromium; }
