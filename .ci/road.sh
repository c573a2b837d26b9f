# Sourced by .ci/play.sh after .ci/first-run.sh: on through the whole game. .ci/player.sh explains the steps.

coins_at_home() { awk -F '\t' '$2 == "LEVEL" { meters = NR } meters && NR == meters + 2 { print $2; exit }' <<<"$screen"; }
coins_of_run() { awk -F '\t' 'is_count { print $2; exit } $2 == "Coins" { is_count = 1 }' <<<"$screen"; }
metres_of_run() { awk '$2 == "DISTANCE:" { print $3 * 1000; exit }' <<<"$screen"; }

# Whether the summary's average pace is its time over its distance, to the rounding of all three.
is_pace_right() {
    awk -F "[\t :']+" '
        $2 == "TIME" { time = $3 * 60 + $4 } $2 == "AVG" { pace = $4 * 60 + $5 } $2 == "DISTANCE" { km = $3 }
        END { print "time " time " s, distance " km " km, average pace " pace " s/km"; off = pace * km - time
              exit !(km && off * off <= (pace * 0.006 + km + 1) ^ 2) }' <<<"$screen"
}

# Enters a match of the short mission, whichever it is at this hour.
start_match() {
    visit Missions FindRun "${reward_pages[@]}"
    visit Lobby "Doorstep Dash" "Lockside Errand"
    visit Battle START
}

# A matched run at changing speeds, with a stop. Its coins are compared before a level-up can add some.
coins=$(coins_at_home)
start_match
clock_rate 2
for part in "19 15" "7 10" "0 8" "12 10"; do
    run_at ${part% *}
    sleep ${part#* }
done
run_to_the_end 19 2
until_it says Coins
check "the summary's figures agree" is_pace_right
metres=$(metres_of_run) coins=$((coins + $(coins_of_run)))
visit Home "${reward_pages[@]}"
until_it says "$coins"

# On to the map's first barricade at half a mile.
for _ in 1 2; do
    [ "$metres" -lt 820 ] || break
    start_match
    run_to_the_end 19 2
    until_it says "DISTANCE: [0-9.]* KM"
    metres=$((metres + $(metres_of_run)))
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
