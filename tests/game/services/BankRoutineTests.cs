/*
 * Checks which sound banks a start loads and in what order, by reading them from the debug lines
 * of the bank controller's logger. The level must be raised and the log tail opened before the
 * game is entered, or the first lines would be missed.
 */
using System.Text.RegularExpressions;
using log4net.Core;
using log4net.Repository.Hierarchy;
using Trailvex.Client.Host;
using Trailvex.Client.Services;

namespace Trailvex.Game.Tests;

/// <summary>The sound banks that a start loads, and their order.</summary>
public sealed class BankRoutineTests : IDisposable
{
    private readonly PlayedGame game = new();

    /// <summary>Several banks load within one frame: only the debug lines tell their order.</summary>
    private readonly Logger logger = (Logger)log4net.LogManager.GetLogger(nameof(WwiseAddressableLifecycleController)).Logger;

    public void Dispose()
    {
        // Null makes the logger take its level from its parent again.
        logger.Level = null;
        game.Dispose();
    }

    [Fact]
    public void A_start_loads_the_fixed_banks_then_those_of_the_level_the_gear_and_the_open_areas()
    {
        logger.Level = Level.Debug;
        using var log = new EngineLogTail();

        game.Enter();
        game.Play(10);

        // A line that doesn't match gives an empty group, which is dropped.
        var started = log.Texts.Select(text => Regex.Match(text, "^Started loading sound bank '(.*)'").Groups[1].Value).Where(name => name != "");
        var firstTime = GameDataController.Instance.GetAllOfType<FTUEMissionArea>().Select(area => area.Name);
        Assert.Equal(["Interface", "Menu", "Run", "Rewards", "Level1", "GaleCleats", .. firstTime, "LocksideErrand", "MillLane"], started);
    }
}
