# Sourced by .ci/play.sh and tools/benchmark.sh: a new player's way to the home screen. .ci/player.sh explains the steps.

# Tutorial hints, the phone's permission questions, and the game's prompts, whose moments depend on date and progress.
interruptions=("Tap to go on" "Next (…" "End Tutorial…" "Allow" "Just Right" "Not now" "Not yet")

# The buttons of reward pages, level-ups and event milestones.
reward_pages=("Next" "Go on")

# A run goes by the game's clock, which is sped up meanwhile. The service's timeouts shrink with it, so a matched run gets a low rate.
run_to_the_end() {
    local speed=$1 rate=$2
    run_at "$speed"
    clock_rate "$rate"
    step_timeout=$((600 / rate)) visit RunFinished
    clock_rate 1
    run_at 0
    visit RunSummary Continue
}

# The first run
until_it offers "New User"
expect_painted Boot
visit TapThrough "New User"
visit ManualPaceConfiguration "Go on" "Let's run"
visit PermissionsRequestLocation "Set pace"
visit PreRunTutorial "Follow my run"
visit Lobby "I'm ready"
visit Battle
run_to_the_end 9 6
visit PermissionsRequest Next
visit MapBasicTutorial "Send me news" Close
visit Home
