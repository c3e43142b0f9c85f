#!/usr/bin/env bash
# Looks for tasks that keep a reference to an argument or a captured variable beyond its life. A file that has not
# changed since it passed, with all headers, is not read again.
set -euo pipefail
cd "$(dirname "$0")/.."
checks='-*,cppcoreguidelines-avoid-reference-coroutine-parameters,cppcoreguidelines-avoid-capturing-lambda-coroutines'
build=build/test
passed=$build/coroutines-passed
mkdir -p "$passed"
headers=$(find src tests -name '*.hpp' -print0 | sort -z | xargs -0 cat | sha1sum | cut -c1-16)
export checks build passed headers

check() {
  local stamp
  stamp=$passed/$(cat "$1" | sha1sum | cut -c1-16)-$headers
  [ -e "$stamp" ] && return
  clang-tidy-19 --quiet -p "$build" --checks="$checks" --header-filter='.*' --warnings-as-errors='*' "$1" 2>/dev/null && touch "$stamp"
}
export -f check
grep -rlE '\bco_(await|return|yield)\b' src --include='*.cpp' | xargs -P "$(nproc)" -I{} bash -c 'check {}'
