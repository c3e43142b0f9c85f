#!/bin/bash
# Renders what renders.txt lists and is not there yet into the folder RENDERS; kind to whatever else runs.
# Arguments name the addresses to render, e.g. kingdom_2/ kingdom_3/island; without them it is everything.
cd "$(dirname "$0")" || exit 1
wanted=$(IFS='|' && echo "${*:-.}")
mkdir -p "$RENDERS"

one() {
  read -r address arguments <<<"$1"
  out=$RENDERS/${address//\//+}.png
  [ -f "$out" ] && return
  part=$RENDERS/part-${address//\//+}
  # shellcheck disable=SC2086 # the arguments are words of their own
  nice -n 19 blender -b -t 1 --python render.py -- "$part.png" $arguments </dev/null >"$part.txt" 2>&1
  if [ ! -f "$part.png" ]; then
    echo "render.sh: $address failed; see $part.txt" >&2
    exit 255
  fi
  rm "$part.txt"
  mv "$part.png" "$out"
}
export -f one

# `_0-5` at an address's end stands for six levels, each the last argument of its own render.
grep -v '^#' renders.txt | while read -r address arguments; do
  if [[ $address == *_0-5 ]]; then
    for level in 5 4 3 2 1 0; do echo "${address%0-5}$level $arguments $level"; done
  else
    echo "$address $arguments"
  fi
done | grep -E "^($wanted)" | tr '\n' '\0' | xargs -0 -n 1 -P 4 bash -c 'one "$0"'
