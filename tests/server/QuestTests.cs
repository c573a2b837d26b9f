/*
 * Drives a player's quest lines and checks how progress, claiming, unlocking and reloading behave.
 * Each test changes the player inside Live, which runs a function on the player's live state, and
 * then reads the result back with GetQuestLines, often through LineOf, which hands out the first
 * line. The expected numbers depend on the quests in the content, so a change to a target, reward
 * or title there shows up here.
 */
namespace Trailvex.Server.Tests;

public sealed class QuestTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    [Fact]
    public async Task Only_the_current_quest_moves_and_stops_at_its_target()
    {
        var ada = await Service.NewPlayer();
        await ada.Call<GetQuestLinesResponse>("GetQuestLines");

        for (var i = 0; i < 3; i++)
            await ada.Live(player => player.OnMissionCompleted());
        for (var i = 0; i < 6; i++)
            await ada.Live(player => player.OnEnemyDefeated());

        var line = await LineOf(ada);
        // Three missions leave the first task at 1 because progress stops at the target, and the
        // second task has not moved. The second quest stays at 0 since it was not the current one
        // while the events came in.
        Assert.Equal([1, 0], line.Quests[0].Tasks.Select(task => task.Progress));
        Assert.Equal([0], line.Quests[1].Tasks.Select(task => task.Progress));
    }

    [Fact]
    public async Task A_reward_is_claimed_once_and_opens_the_next_quest()
    {
        var (ada, eve) = (await Service.NewPlayer(), await Service.NewPlayer());
        var line = await LineOf(ada);
        var quest = line.Quests[0];
        await eve.Call<GetQuestLinesResponse>("GetQuestLines");
        // Nothing has been done yet, so even a task with the right ids can't be claimed.
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await ada.CodeOf("ClaimQuestRewards", Claim(quest.Tasks[0])));

        await ada.Live(player => player.OnMissionCompleted());
        await ada.Live(player => player.AddRunDistance(DistanceValue.FromKilometers(2.1)));
        // Both tasks are done by now, but a claim without a task is for the quest itself, and that
        // is refused until the rewards of its tasks have been claimed.
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await ada.CodeOf("ClaimQuestRewards", Claim()));

        // Two equal claims run at the same time and just one may pay out. Either can win, so the
        // codes are sorted before they are compared.
        var codes = await Task.WhenAll(Enumerable.Range(0, 2).Select(_ => ada.CodeOf("ClaimQuestRewards", Claim(quest.Tasks[0]))));
        Assert.Equal([PlayFabErrorCode.Success, PlayFabErrorCode.InvalidRequest], codes.Order());
        // Eve has quest lines of her own, yet Ada's ids lead to nothing there: context ids belong
        // to one player.
        Assert.Equal(PlayFabErrorCode.ContentNotFound, await eve.CodeOf("ClaimQuestRewards", Claim(quest.Tasks[1])));
        await ada.Call<ClaimQuestRewardsResponse>("ClaimQuestRewards", Claim(quest.Tasks[1]));

        Assert.Equal(
            "Success",
            await ada.Call<string>("MarkQuestLineAsRead", new MarkQuestLineAsReadRequest { QuestLineContextId = line.ContextId, MarkAsRead = true }));
        Assert.False((await LineOf(ada)).HasUnreadContent);
        var rewards = await ada.Call<ClaimQuestRewardsResponse>("ClaimQuestRewards", Claim());
        Assert.Equal(150, rewards.CurrencyRewards!.Sum(reward => reward.Quantity));
        line = await LineOf(ada);
        // The line was marked as read just before the claim, so it is the newly opened quest that
        // makes it unread again.
        Assert.True(line.HasUnreadContent);
        // Same compares references: CurrentQuest has to be the object in the list, not an equal
        // copy of it.
        Assert.Same(line.Quests[1], line.CurrentQuest);

        // Reads line and quest when it is called, so they have to be set first. Without a task,
        // TaskContextId is null and the claim is for the whole quest.
        ClaimQuestRewardsRequest Claim(QuestTaskDetail? task = null) =>
            new() { QuestLineContextId = line.ContextId, QuestContextId = quest.ContextId, TaskContextId = task?.ContextId };
    }

    [Fact]
    public async Task Quests_that_are_new_in_a_line_keep_their_ids()
    {
        var ada = await Service.NewPlayer();
        await LineOf(ada);
        await ada.Live(player =>
        {
            // Makes the stored line look as if it had been saved before its content gained the
            // second quest.
            player.Quests.Lines[0].Detail.Quests.RemoveAt(1);
            player.Quests.Lines[0].HasUnreadContent = false;
            return player.OnMissionStarted();
        });

        await LoadAnew();
        // This load meets a line that lacks a quest of its content. The id given out here has to
        // be saved, or the second load would make up another and a client's claim with the first
        // would find nothing.
        var added = (await LineOf(ada)).Quests.Last().ContextId;
        await LoadAnew();

        Assert.Equal(added, (await LineOf(ada)).Quests.Last().ContextId);

        // A refusal drops the cached player state, so the next call loads it from the database.
        Task LoadAnew() => Assert.ThrowsAsync<Refusal>(() => ada.Live(_ => throw new Refusal(PlayFabErrorCode.InvalidParams, "")));
    }

    [Fact]
    public async Task A_line_opens_and_counts_as_soon_as_its_condition_holds()
    {
        var ada = await Service.NewPlayer();
        Assert.Single((await ada.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines);

        await ada.Live(player =>
        {
            // The address and the party flag are set in the same function that completes the
            // mission, so the second line has to open and count that very mission. Its progress of
            // 1 below shows that it did.
            player.Account.SetContact("ada@example.org");
            EventParameters.PlayerIsInParty = new BooleanValue(true);
            return player.OnMissionCompleted();
        });

        var lines = (await ada.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines;
        Assert.Equal(["First Light", "Letters Downriver"], lines.Select(line => line.Content!.Title));
        Assert.Equal(1, lines[1].Quests[0].Tasks[0].Progress);
    }

    [Theory]
    [InlineData("Own 3 pieces of gear at level 5", 3)]
    [InlineData("Reach a new level", 1)] // there is none above 30
    public async Task A_task_whose_goal_is_met_before_it_begins_is_done_with_the_next_experience(string task, int done)
    {
        var ada = await Service.NewPlayer();
        await ada.Live(async player =>
        {
            // Sets the level directly, so the goal is already met before the task is open to count
            // anything.
            player.Account.Level = 30;
            foreach (var gear in player.World.Content.All<Gear>().Where(gear => gear.Name is "Sunlamp" or "TideBell" or "FernFlask"))
                (await player.Inventory.GrantItem(gear, null, 1))[0].Data[InventoryItemInstance.GearLevelKey] = "5";
            // Skips ahead by marking current quests as claimed until one with the wanted task is
            // open. The loop ends only when a task has exactly this description, so the test data
            // must match the content to the letter.
            while (player.Quests.Lines.SelectMany(line => line.Detail.CurrentQuest?.Tasks ?? []).All(open => open.Content!.Description != task))
            {
                // OfType leaves out the null of a line that has no current quest.
                foreach (var quest in player.Quests.Lines.Select(line => line.Detail.CurrentQuest).OfType<QuestDetail>())
                    quest.RewardClaimed = true;
                player.Quests.Unlock();
            }
            // No further gear or level follows, so gaining experience is what has to make the open
            // task notice that its goal is met.
            await player.RewardPlayerExp(10, "");
        });

        var lines = (await ada.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines;
        Assert.Equal(done, lines.SelectMany(line => line.CurrentQuest?.Tasks ?? []).Single(open => open.Content!.Description == task).Progress);
    }

    private static async Task<QuestLineDetail> LineOf(TestPlayer player) => (await player.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines[0];
}
