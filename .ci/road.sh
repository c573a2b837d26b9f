# Sourced by .ci/play.sh: a new player's way from the first screen over the first run to the kit.

# meet STACK PANEL SECONDS : the panel must come up by then.
meet() {
    check "$2 comes up" within "$3" shows "$1" "$2"
    sleep 1
    picture "$2"
}

click 270 913 # New User
meet Critical TapThrough 20
for page in 1 2 3 4; do click 270 1055; sleep 0.5; done
meet Main ManualPaceConfiguration 5
click 270 828 # Set pace
meet Critical PermissionsRequestLocation 5
click 270 752 # Follow my run
meet Critical PreRunTutorial 5
click 270 670 # Allow
sleep 0.5
click 270 740 # I'm ready
meet Tutorial Tutorial 10
click 270 500
sleep 0.5
click 270 500
meet Main Battle 20
click 582 420 # 9 km/h
sleep 10
picture BattleBasics
sleep 20
picture running
meet Main RunFinished 180
click 582 715 # Stop
click 270 1081 # Continue
meet Main RunSummary 10
for step in 1 2; do click 270 500; sleep 0.5; done
click 270 1016 # Next
meet Critical PermissionsRequest 10
click 270 600 # Send me news
sleep 0.5
click 270 670 # Allow
sleep 0.5
click 380 880 # Close
meet Critical CrossPromoPrompt 10
click 270 786 # Not now
meet Main MapBasicTutorial 5
for page in 1 2; do click 270 1055; sleep 0.5; done
meet Main Home 5
for step in 1 2 3; do click 270 500; sleep 0.5; done
picture HomeTour
click 340 990 # Find run
meet Main Missions 5
click 270 500
sleep 0.5
click 56 56 # Back
meet Main Home 5
click 270 500
sleep 0.5
click 480 1099 # Store
meet Main Store 5
click 60 1099 # Kit
meet Main Inventory 5
