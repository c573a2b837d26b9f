/*
 * Checks the order of gear and the choice of missions against written-out lists. Gear goes through
 * the sorter alone and through the inventory screen, which has its own sorting modes; missions go
 * through the length and difficulty filters, which share one table of cases. The stage supplies
 * the player's inventory that both gear tests draw on.
 */
using Trailvex.Client.PlayerScreens;
using static Trailvex.Client.PlayerScreens.MissionFilterView;

namespace Trailvex.Client.Tests;

public sealed class FilterTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(GearSorter.SortMode.None, false, "Cairn Shell, Emberdial, Fern Flask, Gale Cleats, Lark Kite, Tide Bell")]
    [InlineData(GearSorter.SortMode.None, true, "Gale Cleats, Fern Flask, Emberdial, Cairn Shell, Tide Bell, Lark Kite")]
    [InlineData(GearSorter.SortMode.Level, false, "Emberdial, Gale Cleats, Cairn Shell, Fern Flask, Tide Bell, Lark Kite")]
    [InlineData(GearSorter.SortMode.Level, true, "Tide Bell, Lark Kite, Fern Flask, Cairn Shell, Gale Cleats, Emberdial")]
    [InlineData(GearSorter.SortMode.Upgrade, false, "Cairn Shell, Gale Cleats, Fern Flask, Emberdial, Tide Bell, Lark Kite")]
    [InlineData(GearSorter.SortMode.Energy, false, "Emberdial, Cairn Shell, Gale Cleats, Fern Flask, Tide Bell, Lark Kite")]
    public void Gear_is_put_in_order(GearSorter.SortMode mode, bool descending, string expected)
    {
        // The last two have no item instance and come in reverse alphabetical order. Without a
        // mode, names decide and Lark Kite moves ahead; by level they tie and keep this order,
        // even when descending puts them first.
        ItemGear[] gear =
        [
            .. InventoryPVC.CreateGearAndLevel(showLockedGear: false),
            new(null, Assets.Get<Gear>("gear/TideBell")),
            new(null, Assets.Get<Gear>("gear/LarkKite")),
        ];
        var sorted = new GearSorter { sortMode = mode }.Sort(gear, descending).Cast<ItemGear>();
        Assert.Equal(expected, string.Join(", ", sorted.Select(entry => entry.Gear.DisplayName)));
    }

    [Theory]
    [InlineData(0, "Emberdial, Gale Cleats, Cairn Shell, Fern Flask, Lark Kite, Sunlamp")]
    [InlineData(1, "Gale Cleats, Emberdial, Cairn Shell, Fern Flask, Lark Kite, Sunlamp")]
    public void Owned_and_craftable_gear_is_sorted_by_level_or_by_role(int mode, string expected)
    {
        stage.World.Push("Inventory");
        var screen = SceneObject.FindAny<InventoryPV>()!;
        // Mode 0 sorts by level and 1 by role; with this inventory only the first two change
        // places.
        screen.sortingModeIndex = mode;
        Assert.Equal(expected, string.Join(", ", screen.EnumerateSortedItemGears(out _).Select(entry => entry.Gear.DisplayName)));
    }

    [Theory]
    [InlineData(LengthRange.Short, "1, 2")]
    [InlineData(LengthRange.Medium, "3, 4")]
    [InlineData(LengthRange.Long, "5")]
    [InlineData(LengthRange.None, "")]
    public void Missions_are_chosen_by_their_length_and_difficulty(LengthRange range, string expected)
    {
        // Values 1 to 5 cover the ranges 1-2, 3-4 and 5. Entry 0 has no stats and must be left
        // out, and None chooses nothing rather than everything.
        var missions = Enumerable.Range(0, 6).Select(value => new MissionAreaScheduleEntry
        {
            MissionArea = new() { MissionStats = value == 0 ? [] : [new() { Title = "Length", Value = value }, new() { Title = "Intensity", Value = value }] },
        }).ToList();

        Assert.Equal(expected, Lengths(new LengthFilter { lengthRange = range }));
        // The cast works only while both enums number their members alike, so a change to one has
        // to be made in the other.
        Assert.Equal(expected, Lengths(new DifficultyFilter { intensity = (DifficultyFilter.IntensityScale)range }));

        // Indexing the stats would throw for entry 0, so a filter that lets it through fails the
        // test here.
        string Lengths(IFilter filter) =>
            string.Join(", ", filter.ApplyFilter(missions).Cast<MissionAreaScheduleEntry>().Select(entry => entry.MissionArea!.MissionStats[0].Value));
    }
}
