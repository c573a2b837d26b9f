/*
 * Covers extension methods and helpers for colours, numbers, gear, quests, collections and
 * sorting. The tests don't build on each other; the one about pictures first hands its image
 * controller and service to the GameMaster, and the one about quests puts its definitions in a
 * TestContent that lasts as long as the test.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class ExtensionTests : IDisposable
{
    private readonly TestHost game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Three digits are doubled, so F80 becomes FF8800, and 88 is 136; with eight digits the last
    /// two are alpha. Five digits fit no form and give a colour of all zeros instead of an
    /// exception.
    /// </summary>
    [Theory]
    [InlineData("#F80", 1f, 136 / 255f, 0f, 1f)]
    [InlineData("1B6AF9", 27 / 255f, 106 / 255f, 249 / 255f, 1f)]
    [InlineData("FF000080", 1f, 0f, 0f, 128 / 255f)]
    [InlineData("#12345", 0f, 0f, 0f, 0f)]
    public void Colours_are_read_from_hex_digits(string text, float red, float green, float blue, float alpha) =>
        Assert.Equal(new Color(red, green, blue, alpha), ColorExt.FromHex(text));

    [Fact]
    public void Other_digits_are_refused() => Assert.Throws<FormatException>(() => ColorExt.FromHex("GGG"));

    /// <summary>
    /// Digits beyond the third are cut, not rounded: 12,345 reads 12.3K and 999,999 reads 999K. T
    /// is the largest unit here, so the number in front of it grows past three digits.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(1_234, "1,230")]
    [InlineData(9_999, "9,990")]
    [InlineData(10_000, "10K")]
    [InlineData(12_345, "12.3K")]
    [InlineData(999_999, "999K")]
    [InlineData(1_234_567, "1.23M")]
    [InlineData(5_000_000_000, "5B")]
    [InlineData(999_999_999_999_999_999, "999000T")]
    public void Large_amounts_keep_three_digits(ulong amount, string text) => Assert.Equal(text, amount.TryFormatAsVeryLargeNumber());

    [Fact]
    public void A_value_is_remapped_to_another_range() => Assert.Equal(150, 0.75f.Remap(0.5f, 1, 100, 200));

    /// <summary>
    /// Without an instance the gear counts as level 1. The previous level stops at 1 and the next
    /// one at 5, the last row.
    /// </summary>
    [Theory]
    [InlineData(null, 1, 2, 1, false)]
    [InlineData(1, 1, 2, 1, false)]
    [InlineData(3, 3, 4, 2, false)]
    [InlineData(5, 5, 5, 4, true)]
    public void The_neighbours_of_a_gear_s_level_stay_within_its_table(int? level, int current, int next, int previous, bool isMax)
    {
        var gear = new Gear { Id = "lance", GearLevels = [.. Enumerable.Range(1, 5).Select(row => new GearLevel { Level = row })] };
        var instance = level == null
            ? null
            : new InventoryItemInstance(gear, "mine", new Dictionary<string, string> { [InventoryItemInstance.GearLevelKey] = $"{level}" }, 1);

        Assert.Equal((current, next, previous, isMax),
            (gear.GetGearLevel(instance).Level, gear.GetNextGearLevel(instance).Level, gear.GetPreviousGearLevel(instance).Level, gear.IsMaxLevel(instance)));
    }

    [Theory]
    [InlineData("False")]
    [InlineData("True")]
    public void A_gear_lends_its_picture_to_an_instance_without_artwork(string isNft)
    {
        game.Run(GameMaster.Instance.Take([new ImageCacheController(), new ImageCacheService()]));
        var gear = Assets.Get<Gear>("gear/GaleCleats");
        var instance = new InventoryItemInstance(gear, "mine", new Dictionary<string, string> { [InventoryItemInstance.IsNftItemKey] = isNft }, 1);

        var picture = game.Run(gear.GetInstanceSprite(instance));

        Assert.Same(gear.ImageReference!.Cached, picture);
        // Two nulls would also pass the comparison above, so the picture is checked on its own.
        Assert.NotNull(picture);
    }

    [Fact]
    public void A_quest_line_tells_its_story_as_far_as_it_was_claimed()
    {
        QuestLineStoryElement start = new(), first = new(), second = new();
        var task = new QuestTask { Id = "run twice", CompletionProgress = 2 };
        var quest = new Quest { Id = "lamps", TaskEntries = [new() { Task = task }] };
        using var content = new TestContent(task, quest, new QuestLine
        {
            Id = "lights",
            InitialStoryElements = [start],
            QuestSequence = [new() { StoryElements = [first] }, new() { StoryElements = [second] }],
        });
        var current = new QuestTaskDetail { ContentId = task.Id, Progress = 1 };
        // The first quest is claimed and the second is under way, so only the opening and the
        // first story are displayed.
        var line = new QuestLineDetail { ContentId = "lights", Quests = [new() { RewardClaimed = true }, new() { Tasks = [current] }] };

        Assert.Equal([start, first], line.GetAllDisplayableStoryElements());
        Assert.Same(quest.TaskEntries[0], quest.GetTaskEntryFromDetail(current));

        Assert.False(line.HasAnyRewards());
        current.Progress = 2;
        Assert.True(line.HasAnyRewards());
        // With its only task complete, the quest has a reward of its own, which remains after the
        // task's is claimed.
        current.RewardClaimed = true;
        Assert.True(line.HasAnyRewards());
        line.Quests[1].RewardClaimed = true;
        Assert.False(line.HasAnyRewards());
    }

    [Fact]
    public void A_flag_reverses_the_sort_order()
    {
        (string Name, int Level)[] gear = [("lance", 1), ("bell", 2), ("arc", 2)];

        // True sorts descending: level 2 comes before 1, and the tie between arc and bell is
        // settled by name, ascending.
        Assert.Equal(["arc", "bell", "lance"], gear.OrderBy(item => item.Level, true).ThenBy(item => item.Name, false).Select(item => item.Name));
        Assert.Equal(["lance", "bell", "arc"], gear.OrderBy(item => item.Level, false).ThenBy(item => item.Name, true).Select(item => item.Name));
        Assert.True(((int[]?)null).IsNullOrEmpty());
    }
}
