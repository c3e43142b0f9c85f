#!/bin/bash
# Makes all of content/art again, or only what the named scripts make: icons, interface, cards, effects, renders, scenes.
set -e
cd "$(dirname "$0")/src"
export ART_PACKAGES=${ART_PACKAGES:-${TMPDIR:-/tmp}/art-packages}
export RENDERS=${RENDERS:-${TMPDIR:-/tmp}/art-renders}

for tool in rsvg-convert blender npm python3; do
    command -v $tool >/dev/null || { echo "make.sh: $tool is missing; art/README.md lists what to install" >&2; exit 1; }
done
for package in @lobehub/fluent-emoji-3d @phosphor-icons/core; do
    folder=$ART_PACKAGES/${package#*/}
    [ -d "$folder/package" ] || { mkdir -p "$folder"; (cd "$folder" && npm pack --silent $package && tar xzf ./*.tgz); }
done

# The drawings that hold text need the game's own display font, and only this run is to see it.
fonts=$(mktemp)
trap 'rm -f "$fonts"' EXIT
printf '<fontconfig><dir>%s</dir><cachedir>%s/fonts</cachedir></fontconfig>\n' "$(realpath ../../content/fonts)" "$ART_PACKAGES" >"$fonts"
export FONTCONFIG_FILE=$fonts

steps=${*:-icons interface cards effects renders scenes}
case " $steps " in *" renders "*) ./render.sh ;; esac
for step in $steps; do
    echo "$step"
    ${PYTHON:-/usr/bin/python3} "$step.py"
done
