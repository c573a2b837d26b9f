#!/usr/bin/env bash
# Measures the program that ./play builds: the time from its start until home is on the screen, and its memory and processor use at home.
# Arguments go to the program. STARTS=5 sets the number of starts, IDLE=30 the seconds of the processor sample, PROGRAM=FILE measures another build.
# The first call plays a new player's first run, and keeps that account in artifacts/benchmark/account.
set -uo pipefail
cd "$(dirname "$0")/.."
pictures=artifacts/benchmark/pictures
source .ci/window.sh

account=artifacts/benchmark/account
program=${PROGRAM:-desktop/bin/play/Trailvex}
settle_seconds=3 idle_seconds=${IDLE:-30}
step_timeout=10 interruptions=("Not now")

stop_game() { kill "$game" && wait "$game"; }
milliseconds() { echo $((${EPOCHREALTIME/[.,]/} / 1000)); }
megabytes() { awk -v field="$1:" '$1 == field { printf "%.0f", $2 / 1024 }' "/proc/$game/status"; }
# The process's total, in clock ticks: a sum over its threads would lose those that end during the sample.
processor_nanoseconds() { awk -v ticks="$(getconf CLK_TCK)" '{ printf "%.0f", ($14 + $15) * 1e9 / ticks }' "/proc/$game/stat"; }

# The wait for home starts no processes, not even sleep: they would slow down the start.
mkfifo "$data/silence"
has_logged() { local logs=("$data"/Logs/*.log) text; [ -e "${logs[0]}" ] && { read -rd '' text <"${logs[0]}"; [[ $text == *"$1"* ]]; }; }

# Prompts and hints follow each other with pauses.
close_prompts() { for _ in 1 2 3; do sleep 1 && until_it offers FindRun; done; }

create_account() {
    local step_timeout=60
    start_game "$program" 2027-01-12T10:00Z
    wait_for_window
    source .ci/first-run.sh
    visit Missions FindRun # ends the map's tutorial
    visit Home Back
    close_prompts
    stop_game
    mkdir -p "$account" && tar -C "$data" --exclude={commands,silence,display,Logs,cache} -c . | tar -C "$account" -x
}

# Sets $took: the time until the boot scene is gone and a later frame has answered. Asking earlier would cause frames.
start_to_home() {
    rm -rf "$data"/{Logs,service} && cp -r "$account"/. "$data"
    local begin; begin=$(milliseconds)
    start_game "$program" 2027-01-12T11:00Z "$@"
    local end=$((SECONDS + 15))
    until has_logged 'Finished - SceneSwitch' && is_answering; do
        ! has_ended && [ $SECONDS -lt $end ] || give_up "home comes up"
        read -rt 0.01 <>"$data/silence"
    done
    took=$(($(milliseconds) - begin))
}

[ -n "${PROGRAM:-}" ] || { need_dotnet && publish_game; } || exit 1
open_screen
[ -d "$account" ] || create_account

# The first start is slower: it records the profile from which the later ones compile ahead.
times=()
for ((start = 0; start < ${STARTS:-5}; start++)); do
    [ $start -eq 0 ] || stop_game
    start_to_home "$@"
    times+=("$took")
done
mapfile -t times < <(printf '%s\n' "${times[@]}" | sort -n)
echo "start to home: ${times[${#times[@]} / 2]} ms (median of ${times[*]})"

wait_for_window
close_prompts
sleep $settle_seconds
before=$(processor_nanoseconds)
sleep "$idle_seconds"
awk -v used=$(($(processor_nanoseconds) - before)) -v seconds="$idle_seconds" 'BEGIN { printf "processor at home: %.2f %% of a core\n", used / seconds / 1e7 }'
echo "memory at home: $(megabytes VmRSS) MB resident, of which $(megabytes RssFile) MB are mapped files; $(megabytes VmHWM) MB at the peak"

picture Home
stop_game
cp "$data"/Logs/*.log "$pictures"
has_no_errors
