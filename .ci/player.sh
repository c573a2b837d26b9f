# Sourced by .ci/window.sh: the steps that .ci/road.sh is written in. They find controls by name and use the real mouse and keyboard.
#
# The program describes its screen on request (desktop/scripting/ScriptInput.cs), in rows of tab-separated fields:
#   panel STACK NAME | control "X Y" PATH TEXT… | text TEXT | speed KM/H
# A CONTROL below is a text on the control, the start of one ("Next…"), or the end of its path.

# Seconds that one step may take. Generous: only a failure waits that long.
step_timeout=60

# Controls that dismiss popups which may open at any time. Set by .ci/road.sh.
interruptions=()

tell_game() { echo "$*" >&"$commands"; }

# Reads the screen into $screen. Empty when the game doesn't answer.
look() {
    local report=$data/report end=$((SECONDS + 3))
    screen=
    rm -f "$report"
    tell_game report "$report"
    until [ -e "$report" ]; do [ $SECONDS -lt $end ] || return 0; sleep 0.01; done
    screen=$(<"$report")
}

# Prints "X Y" of the first of these controls that can be clicked.
place_of() {
    local control
    for control in "$@"; do
        awk -F '\t' -v name="$control" '$1 == "control" {
            found = substr("/" $3, length($3) - length(name) + 1) == "/" name
            for (i = 4; i <= NF; i++) if ($i == name || name ~ /…$/ && index($i "…", substr(name, 1, length(name) - length("…"))) == 1) found = 1
            if (found) { print $2; exit }
        } END { exit !found }' <<<"$screen" && return
    done
    return 1
}

# The panel in front. Toasts and tutorial hints lie over a panel and don't replace it.
front_panel() { awk -F '\t' '$1 == "panel" && $2 != "Toast" && $2 != "Tutorial" { name = $3 } END { print name }' <<<"$screen"; }

shows() { [ "$(front_panel)" = "$1" ]; }
offers() { place_of "$1" >/dev/null; }
says() { grep -qx "text"$'\t'"$1" <<<"$screen"; }

# Clicks the first of these controls that is there, unless it is still moving. Then gives the screen a moment to change.
click_any() {
    local place before end
    place=$(place_of "$@") || return 1
    xdotool mousemove --window "$window" $place sleep 0.15
    look
    [ "$(place_of "$@")" = "$place" ] || return 1
    xdotool click 1
    before=$screen end=$((SECONDS + 3))
    while [ "$screen" = "$before" ] && [ $SECONDS -lt $end ]; do sleep 0.2; look; done
}

# Fails the run, and prints the screen and the end of the log.
give_up() {
    check "$1" false
    picture failure
    echo "${screen:-The game does not answer.}"
    tail -n 30 "$data"/Logs/*.log "$data/output.txt"
    finish
}

# until_it shows PANEL | offers CONTROL | says PATTERN, then [CONTROL…] : clicks these controls, whichever is there, until that is true.
until_it() {
    local test=$1 what=$2 end=$((SECONDS + step_timeout)); shift 2
    look
    until "$test" "$what"; do
        { [ $SECONDS -lt $end ] && ! has_ended; } || give_up "the screen $test '$what'${1:+ after a click on '$1'}"
        click_any "$@" "${interruptions[@]}" || sleep 0.2
        look
    done
}

# visit PANEL [CONTROL…] : clicks until that panel is in front, then checks that its screenshot is not blank.
visit() {
    until_it shows "$@"
    expect_painted "$1"
}

expect_painted() { check "$1 comes up painted (at $((SECONDS - started)) s)" within 20 is_painted "$1"; }

# run_at KM/H : with the arrow keys.
run_at() {
    local speed end=$((SECONDS + step_timeout))
    while look; speed=$(awk -F '\t' '$1 == "speed" { print $2 }' <<<"$screen"); [ "$speed" != "$1" ]; do
        [ $SECONDS -lt $end ] || give_up "the speed changes to $1 km/h"
        [ -z "$speed" ] || xdotool key "$(awk "BEGIN { print $speed < $1 ? \"Up\" : \"Down\" }")"
    done
}

clock_rate() { tell_game clock "$1"; }
