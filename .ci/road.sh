# Sourced by .ci/play.sh: a new player's way through the whole game. .ci/player.sh explains the steps.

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

# Matched runs of the short mission, whichever it is at this hour, up to the map's first barricade at half a mile. Usually one is enough.
metres=0
for _ in 1 2 3; do
    visit Missions FindRun "${reward_pages[@]}"
    visit Lobby "Doorstep Dash" "Lockside Errand"
    visit Battle START
    run_to_the_end 19 2
    until_it says "DISTANCE: [0-9.]* KM"
    metres=$(awk -v before=$metres '$2 == "DISTANCE:" { print before + $3 * 1000; exit }' <<<"$screen")
    [ "$metres" -lt 820 ] || break
done

# The map's encounter. Its ad bonus is left alone: the game logs an error for it.
visit AttackBarricade "${reward_pages[@]}"
visit ObstacleRewards Attack
visit PlatformStory Claim "${reward_pages[@]}"
visit Home Continue

# Quests
visit Quests QuestsTab
visit QuestLine "First Light…"
visit Quests Back
visit DailyTasks "DailyListItem(Clone)"
visit Quests Back
visit Home Run

# The event
visit Events EventBanner
until_it says "Your Score.*" Leaderboard
expect_painted Leaderboard
visit Home Back

# The daily popup
visit DailyPopup DailyRewardButton
visit CurrencyReward Claim
visit DailyPopup "${reward_pages[@]}"
until_it offers "All quests" TasksTab
expect_painted TasksTab
visit StepsGoal StepsTab
visit DailyPopup "Lock it in"
visit Home Close

# The store
visit Store StoreTab
visit PurchaseConfirmation Grid/Pulse
visit PurchaseSuccessful Buy
visit Store Done

# Friends, kit, profile and settings
visit Friends FriendsTab
visit FriendRequests Requests
visit Friends Back
visit Inventory Kit
visit GearDetails Details
visit Inventory Back
visit Home Run
visit Profile person
visit Settings Settings
visit Home Back
