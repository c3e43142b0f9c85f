#!/bin/bash
# Makes all of content/art again, or only what the named scripts make: icons, interface, cards, effects, renders,
# events, scenes.
set -e
cd "$(dirname "$0")/src"
export ART_PACKAGES=${ART_PACKAGES:-${TMPDIR:-/tmp}/art-packages}
export RENDERS=${RENDERS:-${TMPDIR:-/tmp}/art-renders}

steps=${*:-icons interface cards effects renders events scenes kingdoms album rewards titles people modes}
tools="rsvg-convert npm python3"
case " $steps " in
  *" renders "* | *" modes "*) tools+=" blender" ;;
esac
for tool in $tools; do
  if ! command -v "$tool" >/dev/null; then
    echo "make.sh: $tool is missing; art/README.md lists what to install" >&2
    exit 1
  fi
done
for package in @lobehub/fluent-emoji-3d @iconify-json/fluent-emoji @phosphor-icons/core; do
  folder=$ART_PACKAGES/${package#*/}
  if [ ! -d "$folder/package" ]; then
    mkdir -p "$folder"
    (cd "$folder" && npm pack --silent "$package" && tar xzf ./*.tgz)
  fi
done

# The drawings that hold text need the game's own display font, and only this run is to see it.
fonts=$(mktemp)
trap 'rm -f "$fonts"' EXIT
printf '<fontconfig><dir>%s</dir><cachedir>%s/fonts</cachedir></fontconfig>\n' \
  "$(realpath ../../content/fonts)" "$ART_PACKAGES" >"$fonts"
export FONTCONFIG_FILE=$fonts

for step in $steps; do
  echo "$step"
  [ "$step" != renders ] || ./render.sh
  ${PYTHON:-/usr/bin/python3} "$step.py"
done
