/*
 * Checks that sound banks load with steady progress, and that the background routine loads the
 * banks of the party's area and of team mates' gear. xUnit builds the class anew for each test, so
 * the constructor registers the change listeners before every test and Dispose ends the game after
 * it. The tests send party messages through RunGame, step frames, and then read bank states and
 * the progress kept in the data store.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class SoundBankTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly WwiseAddressableLifecycleController banks = WwiseAddressableLifecycleController.Instance;

    public SoundBankTests() => banks.RegisterAllChangeListeners();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_list_reports_each_bank_and_is_complete_only_with_the_last()
    {
        // The Run bank is listed twice on purpose: with four entries each one is worth 0.25, so a
        // duplicate must still count as a step or the progress would not reach 1.
        List<Bank> list = [new("sound/banks/Run"), new("sound/banks/Rewards"), new("sound/banks/areas/MillLane"), new("sound/banks/Run")];
        List<float> reports = [];
        var progress = new DecimalProgress();
        progress.OnProgressChanged += changed => reports.Add(changed.Current.Value);

        game.Host.Run(WwiseAddressableLifecycleController.InternalLoadListOfSoundBanksAsync(list, progress));

        Assert.All(list, bank => Assert.True(bank.GetLoadState().IsLoaded()));
        // Equality with the sorted copy means that progress may repeat a value but not fall. The
        // superset check then allows extra values between the four quarters.
        Assert.Equal(reports.Order(), reports);
        Assert.Superset(new HashSet<float> { 0.25f, 0.5f, 0.75f, 1 }, reports.ToHashSet());
    }

    [Fact]
    public void A_change_before_the_routine_starts_is_not_lost()
    {
        var area = Assets.Get<MissionArea>("areas/MillLane");
        var mate = new PartyPlayerDetail { TitleId = "ben", Leader = true, GearId = Assets.Get<Gear>("gear/TideBell").Id };
        // The party arrives while the listeners are registered but the routine is not running.
        // Four frames later nothing is loaded, so the later loads must come from a change that was
        // remembered.
        RunGame.Receive(new PartyDetail { PartyCode = "ABCDEF", MissionAreaId = area.Id, Players = [mate, new() { TitleId = RunGame.PlayerId }] });
        game.Host.Step(frames: 4);
        Assert.False(IsLoaded("areas/MillLane"));

        banks.StartTheAsyncSoundbankManagementRoutine();

        game.Host.StepUntil(() => IsLoaded("gear/TideBell"));
        Assert.True(IsLoaded("areas/MillLane"));
        Assert.True(DataStore.Get<ProgressValue>(DataPaths.GetMissionAreaAddressablesLoadingProgressPath(area)).IsCompleted);
    }

    [Fact]
    public void The_routine_wakes_for_a_team_mates_gear_until_it_is_disposed()
    {
        game.EnterLobby();
        banks.StartTheAsyncSoundbankManagementRoutine();
        game.Host.Step(frames: 4);

        Join("ben", "TideBell");
        game.Host.StepUntil(() => IsLoaded("gear/TideBell"));
        game.Host.Step(frames: 4);
        // The second player joins after disposal, so the Sunlamp bank must stay unloaded even
        // though eight frames pass.
        game.Host.Run(banks.Dispose());
        Join("cleo", "Sunlamp");
        game.Host.Step(frames: 8);

        Assert.Equal(BankLoadState.Unloaded, new Bank("sound/banks/gear/Sunlamp").GetLoadState());
        Assert.Single(game.Log, line => line.Contains("is terminating."));
    }

    [Fact]
    public void An_area_without_banks_is_complete()
    {
        // With no bank to wait for, no load can report progress, so the loader has to mark the
        // area complete itself.
        var area = new MissionArea();

        game.Host.Run(WwiseAddressableLifecycleController.InternalLoadSoundbanksForMissionAreaAsync(area));

        Assert.True(DataStore.Get<ProgressValue>(DataPaths.GetMissionAreaAddressablesLoadingProgressPath(area)).IsCompleted);
    }

    private static bool IsLoaded(string bank) => new Bank($"sound/banks/{bank}").GetLoadState().IsLoaded();

    private static void Join(string id, string gear)
    {
        var player = RunGame.Player(id);
        player.GearId = Assets.Get<Gear>($"gear/{gear}").Id;
        RunGame.Receive(new PlayerJoinDetail { Player = player });
    }
}
