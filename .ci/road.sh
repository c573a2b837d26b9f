# Sourced by .ci/play.sh after .ci/first-run.sh: on through the whole game. .ci/player.sh explains the steps.

# Runs at changing speeds and stops once.
run_unevenly() {
    local part
    clock_rate 2
    for part in "19 15" "7 10" "0 8" "12 10"; do
        run_at ${part% *}
        sleep ${part#* }
    done
    run_to_the_end 19 2
}

coins_at_home() { awk -F '\t' '$2 == "LEVEL" { meters = NR } meters && NR == meters + 2 { print $2; exit }' <<<"$screen"; }
coins_of_run() { awk -F '\t' 'is_count { print $2; exit } $2 == "Coins" { is_count = 1 }' <<<"$screen"; }

# Whether the summary's average pace is its time over its distance, to the rounding of all three.
is_pace_right() {
    awk -F "[\t :']+" '
        $2 == "TIME" { time = $3 * 60 + $4 } $2 == "AVG" { pace = $4 * 60 + $5 } $2 == "DISTANCE" { km = $3 }
        END { print "time " time " s, distance " km " km, average pace " pace " s/km"; off = pace * km - time
              exit !(km && off * off <= (pace * 0.006 + km + 1) ^ 2) }' <<<"$screen"
}

# Matched runs of the short mission, whichever it is at this hour, up to the map's first barricade at half a mile. Usually one is enough.
metres=0
for _ in 1 2 3; do
    coins=$(coins_at_home)
    visit Missions FindRun "${reward_pages[@]}"
    visit Lobby "Doorstep Dash" "Lockside Errand"
    visit Battle START
    run_unevenly
    until_it says "DISTANCE: [0-9.]* KM"
    check "the summary's figures agree" is_pace_right
    until_it says Coins
    coins=$((coins + $(coins_of_run)))
    metres=$(awk -v before=$metres '$2 == "DISTANCE:" { print before + $3 * 1000; exit }' <<<"$screen")
    visit Home "${reward_pages[@]}"
    until_it says "$coins" # with what the summary said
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
