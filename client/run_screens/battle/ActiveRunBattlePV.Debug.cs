/*
 * Lets a tester drive the battle screen by hand, without running and without updates from the run.
 * The two speed methods feed TrySimulateMockSpeed, which makes sure the mock location source is
 * active before it hands a target speed to the mock input controller. The other methods push the
 * dashboards straight into given states or change their values. OnEnable calls AddConsoleActions,
 * which offers these dashboard methods and the tab toggle in the console, while the debug panel of
 * the layout carries the speed buttons.
 */
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// Debug buttons and console actions for the battle screen.
public partial class ActiveRunBattlePV
{
    private const float UsualFastSpeed = 10;
    private const float UsualSlowSpeed = 6;
    private const float Change = 10;

    // In minutes per kilometre.
    internal FloatReference? FastPaceVariable;
    internal FloatReference? SlowPaceVariable;

    /// <summary>
    /// The fallback goes through the plain constructor, where the larger number is the faster one
    /// (10 against 6). The variable holds minutes per kilometre, where the smaller is faster, so it
    /// is converted first: 5 becomes 12 km/h before the extra PaceValue(1) is added. The fallback
    /// applies only until Layout has set the variable.
    /// </summary>
    public void SimulateFastSpeed() => TrySimulateMockSpeed(
        nameof(SimulateFastSpeed),
        FastPaceVariable == null ? new PaceValue(UsualFastSpeed) : PaceValue.FromMinutesPerKilometer(FastPaceVariable.Value) + new PaceValue(1));

    public void SimulateBaselineSpeed() => TrySimulateMockSpeed(
        nameof(SimulateBaselineSpeed),
        SlowPaceVariable == null ? new PaceValue(UsualSlowSpeed) : PaceValue.FromMinutesPerKilometer(SlowPaceVariable.Value));

    /// <summary>Switches to the mock location source, if necessary, and sets its target speed.</summary>
    public void TrySimulateMockSpeed(string operation, PaceValue speed)
    {
        var location = LocationController.Instance;
        if (!IsMocked())
        {
            log.Info($"{operation} Switching to mock location source for simulated speed.");
            location.LoadMockLocationSource(true);
            // IsMocked reads the location source anew, so this second call tells whether the load
            // took effect. If it didn't, no target speed is set.
            if (!IsMocked())
            {
                log.Warn($"{operation} Failed to switch to mock location source for simulated speed.");
                return;
            }

            log.Info($"{operation} Successfully switched location sources to mock location source.");
        }

        MockInputController.Instance.SetTargetSpeed(speed);
        log.Info($"{operation} Set target speed of mock input controller to {speed.KilometersPerHour}kmh");

        bool IsMocked() => location.LocationSource is { LocationSourceType: LocationSourceType.Mock };
    }

    public async FrameTask TestInitializeDashboards()
    {
        ObjectiveDashboard.SetHealth(100, 100);
        PartyDashboard.SetHealth(100, 100);
        await ObjectiveDashboard.SwitchStates(ObjectiveDashboard.BetweenObjectives);
        await PartyDashboard.SwitchStates(PartyDashboard.Alive);
        await PlayerDashboard.SwitchStates(PlayerDashboard.Run);
    }

    public async FrameTask TestSwitchToBetweenEncountersState()
    {
        await ObjectiveDashboard.SwitchStates(ObjectiveDashboard.BetweenObjectives);
        await PlayerDashboard.SwitchStates(PlayerDashboard.Run);
    }

    public async FrameTask TestSwitchToSetPaceState()
    {
        await ObjectiveDashboard.SwitchStates(ObjectiveDashboard.Timed);
        await PlayerDashboard.SwitchStates(PlayerDashboard.SetPace);
    }

    public async FrameTask TestSwitchToBattleState()
    {
        await ObjectiveDashboard.SwitchStates(ObjectiveDashboard.InBattle);
        await PlayerDashboard.SwitchStates(PlayerDashboard.UseSkill);
    }

    public void TestToggleObjectiveAnimation() => ObjectiveDashboard.EnemyShouldAnimate = !ObjectiveDashboard.EnemyShouldAnimate;
    public void TestDamageEnemy() => ObjectiveDashboard.EnemyHealth -= Change;
    public void TestDamageParty() => PartyDashboard.Health -= Change;
    public void HealParty() => PartyDashboard.Health += Change;
    public void ToggleDefending() => PartyDashboard.Defending = !PartyDashboard.Defending;

    /// <summary>
    /// The actions are registered with this view as their owner, which is what OnDisable passes to
    /// RemoveActions. The first call takes the methods that return a FrameTask, the second those
    /// that return nothing.
    /// </summary>
    private void AddConsoleActions()
    {
        Device.Console.AddActions(
            this, "Battle", TestInitializeDashboards, TestSwitchToBetweenEncountersState, TestSwitchToSetPaceState, TestSwitchToBattleState);
        Device.Console.AddActions(
            this, "Battle", TestToggleObjectiveAnimation, TestDamageEnemy, TestDamageParty, HealParty, ToggleDefending, ToggleCollectionTab);
    }
}
