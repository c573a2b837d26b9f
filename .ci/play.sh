# Sourced by .ci/run: starts the game as a player would and drives it with real mouse and key events.
# Pictures lie in artifacts/play afterwards.

need_packages "${window_packages[@]}" xvfb xauth xdotool openbox imagemagick

pictures=artifacts/play
data=$(mktemp -d)
rm -rf "$pictures" && mkdir -p "$pictures"

check() {
    local name=$1; shift
    if "$@"; then passed=$((passed + 1)); echo "ok: $name"; else failed=$((failed + 1)); echo "FAILED: $name"; fi
}

# Waits up to SECONDS until a command succeeds.
within() {
    local end=$((SECONDS + $1)); shift
    until "$@" >/dev/null 2>&1; do [ $SECONDS -lt $end ] || return 1; sleep 0.2; done
}

# The panel on top of a stack, as the log has it: shows Main Home
shows() { grep -ho "$1Stack shows .*" "$data"/Logs/*.log | tail -n 1 | grep -q "^$1Stack shows $2\b"; }

picture() { import -window root "$pictures/$1.png"; }
is_painted() { [ "$(identify -format %k "$pictures/$1.png")" -gt 200 ]; }
find_window() { window=$(xdotool search --onlyvisible --name '^Trailvex$' | head -n 1) && [ -n "$window" ]; }

# Points count on the phone's screen of 540 × 1170, from its top left corner. The bar with the runner's speed begins at 540.
click() {
    find_window # without OpenGL the program opens another one
    eval "$(xdotool getwindowgeometry --shell "$window")"
    xdotool mousemove --window "$window" $(($1 * WIDTH / 624)) $(($2 * HEIGHT / 1170)) sleep 0.1 click 1
}

has_no_errors() {
    ! grep -rhE ' (ERROR|FATAL) |Unhandled exception|Exception:' "$data/Logs" "$data/output.txt" 2>/dev/null | head -n 20 | grep .
}
has_ended() { ! kill -0 "$game" 2>/dev/null; }

Xvfb -displayfd 3 -screen 0 1280x1280x24 3>"$data/display" >/dev/null 2>&1 &
screen=$!
within 10 test -s "$data/display"
DISPLAY=:$(cat "$data/display"); export DISPLAY
openbox >/dev/null 2>&1 &
manager=$!

# The first run takes four minutes. Here it takes one, and its end.
program=$pictures/program
cp -al desktop/bin/Release/net10.0 "$program"
sed -i 's/"RunLength": 4/"RunLength": 1/' "$program/content/local-runs/FirstRun.json"
"$program/Trailvex" --data "$data" >"$data/output.txt" 2>&1 &
game=$!

check "a window opens" within 20 find_window
sleep 2
picture start
check "the start screen is painted" is_painted start

source .ci/road.sh

xdotool windowactivate --sync "$window" key alt+F4
check "the game ends when its window is closed" within 10 has_ended
has_ended || kill -9 "$game"
check "nothing was logged as an error" has_no_errors

kill "$manager" "$screen" 2>/dev/null
wait "$manager" "$screen" 2>/dev/null
rm -rf "$data" "$program"
