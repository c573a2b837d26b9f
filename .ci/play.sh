#!/usr/bin/env bash
# Plays .ci/road.sh in the program that ./play builds, on a virtual screen. Pictures and the log lie in artifacts/play afterwards.
# The game's clock starts at a fixed moment; `.ci/play.sh now` or `.ci/play.sh '2027-01-31 23:57'` choose another.
set -uo pipefail
cd "$(dirname "$0")/.."
start_date=$(TZ=${TZ:-UTC} date --iso-8601=seconds --date "${1:-2027-01-12 10:00}") || exit 2
pictures=artifacts/play
source .ci/window.sh

need_dotnet && publish_game || exit 1
open_screen
start_game desktop/bin/play/Trailvex "$start_date"
wait_for_window
source .ci/first-run.sh
source .ci/road.sh
finish
