#!/usr/bin/env bash
# Takes the README's pictures by playing the game. Needs ImageMagick.
set -euo pipefail
cd "$(dirname "$0")/.."
shots=$(mktemp -d)
trap 'rm -rf "$shots"' EXIT

# picture NAME: plays the commands of the standard input as a new player; @ stands for the picture's file.
picture() {
  { printf '%s\n' "tutorial off" "clock 2027-01-14 12:00:00" restart "run 9"
    sed "s|@|$shots/$1.png|"; } | ./drive --size 540x960 --data "$shots/$1" | (! grep "^error")
}

picture 1-win <<'END'
seed 3
tap DeckView
run 5
seed 3
tap DeckView
run 5
seed 3
tap DeckView
run 1.6
shot @
END
picture 2-island <<'END'
jacks
island 4 5
tap DeckView
run 6
shot @
END
picture 3-hunt <<'END'
kings
tap DeckView
run 6
shot @
END
picture 4-battle <<'END'
table OfferCalendar.MainVersion /dev/null
setting debug_enabled 1
restart
run 9
tester Map/Movetoakingdom/4JungleTemple
run 12
setting debug_enabled 0
restart
run 9
tap RateUsPanel/Window/CloseButton
run 2
event start Battler Battle_Mountain
run 3
mode AutoBattle
run 7
shot @
END
montage "$shots"/[1-4]-*.png -resize 300x -tile 4x1 -geometry +6+0 -background none -quality 82 docs/game.webp
