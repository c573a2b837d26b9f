#!/usr/bin/env bash
# Measures the frames of the program that ./play builds, drawn without OpenGL, along a new player's way through the whole game (.ci/road.sh).
# A row counts from the row before it, so it includes the click, the screen's first showing and its animation. PROGRAM=FILE measures another build.
set -uo pipefail
cd "$(dirname "$0")/.."
pictures=artifacts/frames
source .ci/window.sh

# Replaces the road's screenshot, which would take processor time from the game.
expect_painted() {
    sleep 0.5
    rm -f "$data/frames"
    tell_game frames "$data/frames"
    within 10 test -e "$data/frames" || give_up "the game reports its frames"
    sort -n "$data/frames" | awk -v screen="$1" '{ ms[NR] = $1; over += $1 > 16 } END { printf "%-28s %6d %10d %10.1f\n", screen, NR, over, ms[NR] }'
}

[ -n "${PROGRAM:-}" ] || { need_dotnet && publish_game; } || exit 1
open_screen
start_game "${PROGRAM:-desktop/bin/play/Trailvex}" 2027-01-12T10:00Z --cpu
wait_for_window
printf '%-28s %6s %10s %10s\n' "up to" frames "over 16 ms" "longest ms"
source .ci/first-run.sh
source .ci/road.sh
finish
