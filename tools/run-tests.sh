#!/usr/bin/env bash
# Runs all test programs of a folder side by side and ends with the count of their tests.
set -uo pipefail
folder=$1 filter=${2:+*$2*}
logs=$(mktemp -d)
trap 'rm -rf "$logs"' EXIT
export logs filter
export SDL_VIDEODRIVER=offscreen SDL_AUDIODRIVER=dummy
export PATH=/usr/lib/llvm-19/bin:$PATH # llvm-symbolizer, which gives the sanitizers' reports their names

run() {
  local name
  name=$(basename "$1")
  timeout 1200 "$1" --gtest_brief=1 ${filter:+"--gtest_filter=$filter"} >"$logs/$name" 2>&1
  local status=$?
  if [ $status -ne 0 ]; then
    echo "---- $name ended with $status"
    tail -n 200 "$logs/$name"
    grep -q '^\[  FAILED  \].*listed below' "$logs/$name" || echo "[  CRASHED ] $name" >>"$logs/$name"
  fi
}
export -f run
find "$folder" -maxdepth 1 -type f -perm -u+x -print0 | xargs -0 -P "$(nproc)" -I{} bash -c 'run {}'

count() { cat "$logs"/* | sed -nE "s/$1/\1/p" | awk '{ sum += $1 } END { print sum + 0 }'; }
passed=$(count '^\[  PASSED  \] ([0-9]+) tests?\..*')
crashed=$(cat "$logs"/* | grep -c '^\[  CRASHED \]')
failed=$(($(count '^\[  FAILED  \] ([0-9]+) tests?, listed below.*') + crashed))
echo "$passed passed, $failed failed"
[ "$failed" -eq 0 ] && [ "$passed" -gt 0 ]
