#!/bin/bash
# Renders what renders.txt lists and is not there yet into the folder RENDERS; kind to whatever else runs.
cd "$(dirname "$0")" || exit 1
mkdir -p "$RENDERS"
grep -v '^#' renders.txt | while read -r address arguments; do
  out=$RENDERS/${address//\//+}.png
  [ -f "$out" ] && continue
  rm -f "$RENDERS/part.png"
  # shellcheck disable=SC2086 # the arguments are words of their own
  nice -n 10 blender -b -t 3 --python render.py -- "$RENDERS/part.png" $arguments </dev/null >"$RENDERS/log.txt" 2>&1
  if [ ! -f "$RENDERS/part.png" ]; then
    echo "render.sh: $address failed; see $RENDERS/log.txt" >&2
    exit 1
  fi
  mv "$RENDERS/part.png" "$out"
done
