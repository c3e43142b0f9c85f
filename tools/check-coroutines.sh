#!/usr/bin/env bash
# Looks for tasks that keep a reference to an argument or a captured variable beyond its life. A file is read
# again only when it or a header that it includes has changed since it passed.
set -euo pipefail
cd "$(dirname "$0")/.."
checks='-*,cppcoreguidelines-avoid-reference-coroutine-parameters'
checks+=',cppcoreguidelines-avoid-capturing-lambda-coroutines'
build=build/test
passed=$build/coroutines-passed
includes=$build/includes
mkdir -p "$passed"
export checks build passed includes

# A line for each file: its path, and the sums of all our headers that the last build found in it.
ninja -C "$build" -t deps | awk '
  /^[^ ]/ { file = "" }
  $1 ~ /^\.\.\/\.\.\/src\/.*\.cpp$/ { file = substr($1, 7) }
  file && $1 ~ /^(include|interfaces)\// { print file, $1 }' >"$includes.all"
cut -d' ' -f2 "$includes.all" | sort -u | (cd "$build" && xargs sha1sum) |
  awk 'NR == FNR { sum[$2] = substr($1, 1, 12); next }
    { sums[$1] = sums[$1] sum[$2] }
    END { for (file in sums) print file, sums[file] }' - "$includes.all" >"$includes"

check() {
  local stamp
  stamp=$passed/$({ cat "$1"; grep "^$1 " "$includes"; } | sha1sum | cut -c1-24)
  [ -e "$stamp" ] && return
  clang-tidy-19 --quiet -p "$build" --checks="$checks" --header-filter='.*' --warnings-as-errors='*' "$1" \
    2>/dev/null && touch "$stamp"
}
export -f check
grep -rlE '\bco_(await|return|yield)\b' src --include='*.cpp' | xargs -P "$(nproc)" -I{} bash -c 'check {}'
