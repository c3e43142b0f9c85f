# What ./play, ./test and ./drive share: the packages that the project stands on, and the build. Both leave the
# standard output to the program.

boost=libboost-dev
if grep -qs bookworm /etc/os-release; then boost=libboost1.81-dev; fi # Debian 12's other one is too old

packages=(
  clang-19 clang-tidy-19 libclang-rt-19-dev llvm-19 mold ccache cmake ninja-build pkg-config
  "$boost" nlohmann-json3-dev libfmt-dev libgtest-dev libgmock-dev libbenchmark-dev
  libsdl2-dev libsdl2-image-dev libvorbis-dev libepoxy-dev libfreetype-dev
  libbox2d-dev libcurl4-openssl-dev libcpp-httplib-dev libssl-dev libsqlite3-dev
  libegl1 libgles2 libgl1-mesa-dri python3
)

prepare() {
  if [ -n "$(find build ! -type l ! -writable -print -quit 2>/dev/null)" ]; then
    echo "A start with sudo has left files that you can't change." \
      "Run: sudo chown -R $(id -un) '$PWD/build'" >&2
    exit 1
  fi
  local stamp=build/packages-installed
  [ "$stamp" -nt tools/prepare.sh ] && return
  mkdir -p build
  command -v apt-get >/dev/null || ask_for_packages "${packages[@]}"
  local missing=() package
  for package in "${packages[@]}"; do
    dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] || install_packages "${missing[@]}" >&2 || ask_for_packages "${missing[@]}"
  touch "$stamp"
}

ask_for_packages() {
  echo "These packages of Debian are needed. Install the like of them, then run:" \
    "touch '$PWD/build/packages-installed'" >&2
  printf '  %s\n' "$@" >&2
  exit 1
}

install_packages() {
  local as_root=()
  if [ "$(id -u)" -ne 0 ]; then
    echo "These packages are missing: $*"
    read -r -p "Install them with sudo? [y/N] " answer
    [[ $answer == [yY]* ]] || exit 1
    as_root=(sudo)
  fi
  "${as_root[@]}" apt-get update -q
  # A new machine may be updating itself just then.
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive \
    apt-get -o DPkg::Lock::Timeout=600 install -q -y --no-install-recommends "$@"
}

# build PRESET TARGET: says nothing when all is built. Who starts it twice waits for the first.
build() (
  mkdir -p "build/$1"
  exec 9<"build/$1"
  flock -n 9 || { echo "Another start builds already. This one waits for it." >&2 && flock 9; }
  # What was being written when the power went. The other ones belong to who uses Ninja by hand just now.
  find "build/$1" -type f -size 0 ! -name '*.tmp*' -delete
  # A clock that was put back leaves files of the future. CMake would run for them again and again, and what
  # was built then would seem newer than every change.
  find . \( -path ./build -o -path ./.git \) -prune -o -type f -newermt now -exec touch {} + 2>/dev/null ||
    true
  find "build/$1" -type f -newermt '1 minute' -delete
  [ -f "build/$1/build.ninja" ] || { echo "Preparing the build ..." >&2 && cmake --preset "$1" >/dev/null; }
  NINJA_STATUS='%f/%t %e ' ninja -C "build/$1" "$2" | tell_progress >&2
)

# Ninja's steps become one line that moves on; whatever else it says stays.
tell_progress() {
  local line clear=
  if [ -t 1 ]; then clear=$'\r\e[K'; fi
  while IFS= read -r line; do
    if [[ $line =~ ^([0-9]+)/([0-9]+)\ ([0-9]+) ]]; then
      local built=${BASH_REMATCH[1]} all=${BASH_REMATCH[2]} seconds=${BASH_REMATCH[3]}
      [ -n "$clear" ] && [ "$built" -gt 0 ] || continue
      local minutes=$(((all - built) * seconds / built / 60 + 1))
      printf '%sBuilding: %d of %d, %d min to go ' "$clear" "$built" "$all" "$minutes"
    elif [[ $line != "ninja: Entering directory"* && $line != "ninja: no work to do." && $line != "-- "* ]]
    then
      echo "$clear$line"
    fi
  done
  printf '%s' "$clear"
}
