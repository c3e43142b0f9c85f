#!/bin/bash
# Renders what renders.txt lists and is not there yet into the folder RENDERS. An hour of one core; kind to others.
cd "$(dirname "$0")" || exit 1
mkdir -p "$RENDERS"
grep -v '^#' renders.txt | while read -r address arguments; do
    out=$RENDERS/${address//\//+}.png
    # shellcheck disable=SC2086
    [ -f "$out" ] || nice -n 10 blender -b -t 3 --python render.py -- "$RENDERS/part.png" $arguments </dev/null >"$RENDERS/log.txt" 2>&1 && [ -f "$RENDERS/part.png" ] && mv "$RENDERS/part.png" "$out"
done
