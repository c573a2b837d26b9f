# Sourced by .ci/play.sh after .ci/first-run.sh: on through the whole game. .ci/player.sh explains the steps.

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
