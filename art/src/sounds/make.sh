#!/bin/sh
# Makes every sound in content/sounds again, or only those that are named: ./make.sh cards/deal music/table
#
# It needs these Debian packages:
#   apt-get install --no-install-recommends abcmidi fluidsynth musescore-general-soundfont-small \
#       python3-numpy libsox-fmt-base sonic-pi-samples sox
#
# effects.py lists the sound effects, music/ holds the tunes, studio.py how both are made equally loud.
set -e
exec "${PYTHON:-/usr/bin/python3}" -B "$(dirname "$0")/make.py" "$@"
