# Sourced by .ci/play.sh and the benchmarks in tools/: runs the real program on a virtual screen. They set $pictures, the folder for pictures and the log.

source tools/setup.sh
source .ci/player.sh
need_packages "${window_packages[@]}" xvfb xauth xdotool openbox imagemagick

export TZ=${TZ:-UTC}
data=$(mktemp -d)
passed=0 failed=0 started=$SECONDS
rm -rf "$pictures" && mkdir -p "$pictures"
mkfifo "$data/commands"
exec {commands}<>"$data/commands"

check() {
    local name=$1; shift
    if "$@"; then passed=$((passed + 1)); echo "ok: $name"; else failed=$((failed + 1)); echo "FAILED: $name"; fi
}

# Waits up to SECONDS until a command succeeds.
within() {
    local end=$((SECONDS + $1)); shift
    until "$@" >/dev/null 2>&1; do [ $SECONDS -lt $end ] || return 1; sleep 0.2; done
}

picture() { shot=$(printf '%s/%02d-%s.png' "$pictures" $((passed + failed)) "${1//[^A-Za-z0-9]/}"); import -window "$window" -quality 10 "$shot"; }

# Counts the colours left of the sensor bar, which is never blank.
is_painted() { picture "$1" && [ "$(convert "$shot" -crop 85%x100%+0+0 -format %k info:)" -gt 200 ]; }

is_answering() { look && [ -n "$screen" ]; }
find_window() { window=$(xdotool search --onlyvisible --name '^Trailvex$' | head -n 1) && [ -n "$window" ]; }
has_ended() { ! kill -0 "$game" 2>/dev/null; }
has_no_errors() { ! grep -hE -m 20 -A 3 ' (ERROR|FATAL) |Unhandled exception|Exception:' "$data"/Logs/*.log "$data/output.txt"; }

finish() {
    xdotool windowactivate "$window" key alt+F4
    check "the game ends when its window is closed" within 30 has_ended
    check "a log was written" grep -qs . "$data"/Logs/*.log
    check "nothing was logged as an error" has_no_errors
    cp "$data"/Logs/*.log "$pictures"
    echo "$passed passed, $failed failed"
    exit $((failed > 0))
}

clean_up() {
    kill -9 "${game:-}" 2>/dev/null
    kill "${manager:-}" "${display:-}" 2>/dev/null
    wait 2>/dev/null
    rm -rf "$data"
}
trap clean_up EXIT

open_screen() {
    # Without -noreset the server drops clients that connect just after its last client has left.
    Xvfb -displayfd 3 -noreset -screen 0 1280x1280x24 3>"$data/display" >/dev/null 2>&1 &
    display=$!
    within 60 test -s "$data/display"
    DISPLAY=:$(cat "$data/display"); export DISPLAY
    openbox >/dev/null 2>&1 &
    manager=$!
    within 60 xdotool get_desktop
}

# start_game PROGRAM DATE [OPTION…]
start_game() {
    "$1" --data "$data" --scripted "${@:2}" <"$data/commands" >"$data/output.txt" 2>&1 &
    game=$! window=root
}

# Find the window only after the game has answered: without OpenGL it closes its first window and opens another.
wait_for_window() { { within 60 is_answering && within 60 find_window; } || give_up "a window opens"; }
