#!/bin/sh
# prepare-header.sh FILE COMMAND...: compiles the prepared headers into the file, and writes beside it what they were made
# of. ccache knows them by that, so what one checkout has built serves the others.
sum=$1.sum
shift
"$@" && "$@" -E -P -dD -o - | sha1sum >"$sum"
