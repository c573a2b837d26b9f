/*
 * Draws the player's three skill slots and moves each between ready, active and cooling down.
 * Initialize must run first: it resets the slots and builds the dashboard states. UpdateGear then
 * puts the gear's skills into their slots. ShowSkillStart, ShowCooldownSkillSlot and EndCooldown
 * carry one slot through a use of its skill, while the Tick of the run, use and cooldown states
 * calls ShowActiveSkill to redraw the borders from Pace. Both share SkillDisplay.CoolingDown,
 * which decides which border a slot may show. SkillDetail must hold the current message before a
 * start or cooldown is shown, because the tween lengths come from it.
 */
using Trailvex.Client.UI;
using PrimarySkillCondition = OskelShared.Package.Simulation.Skill.SkillSlot.PrimarySkillCondition;

namespace Trailvex.Client.RunScreens;

/// <summary>The player's part of the battle screen: three skills, each beside the pace band that activates it, and the speedometer needle.</summary>
public partial class PlayerDashboard : Dashboard
{
    // Indices into SkillDisplaySlots.
    private const int slow = 0;
    private const int baseline = 1;
    private const int fast = 2;

    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerDashboard));

    public Gear? gear;
    /// <summary>
    /// Colours the fill of an idle slot, and also the icon, name and pace sign while the skill is
    /// active. At other times icon and name use IconTint, and the sign uses the slot's PaceColor.
    /// </summary>
    public Color PassiveTint;
    public Color IconTint;

    /// <summary>The fill's colour during a cooldown.</summary>
    public Color CoolingTint;
    public Sprite CooldownStatusActiveIcon = null!;
    public Sprite CooldownStatusPassiveIcon = null!;
    public Sprite DefaultSkillIcon = null!;

    /// <summary>Three: slow, baseline, fast.</summary>
    public SkillDisplay[] SkillDisplaySlots = [];

    /// <summary>The skill that is active or cooling down; null when there is none.</summary>
    public Skill? Skill;

    /// <summary>The last skill-start or cooldown-start message of the local player.</summary>
    public SkillEffectAppliedDetail? SkillDetail;

    /// <summary>
    /// Setting this redraws nothing by itself; the borders follow at the next ShowActiveSkill call.
    /// </summary>
    public RunPace Pace;
    public Color SkillColor;

    public Gear? Gear => gear;

    public DashboardState SetPace { get; private set; } = null!;
    public DashboardState UseSkill { get; private set; } = null!;
    public DashboardState Run { get; private set; } = null!;
    public DashboardState SkillCooldown { get; private set; } = null!;
    public DashboardState Exposition { get; private set; } = null!;

    /// <summary>True while a skill is active or cooling down. Objective changes leave the state alone then.</summary>
    public bool IsBusyWithSkill => CurrentState != null && (CurrentState == UseSkill || CurrentState == SkillCooldown);

    public override void Initialize()
    {
        HideSpeedometer = true;
        AudioSpeedometerPacePhase.RuntimeValue = 0;
        foreach (var slot in SkillDisplaySlots)
            slot.Initialize(PassiveTint, IconTint, DefaultSkillIcon);
        // Ties each slot to a pace by its position until gear arrives; UpdateSkillDisplay then
        // overwrites this with the skill's own condition. SkillDisplay.Initialize leaves the
        // condition alone, so it has to be set here.
        SkillDisplaySlots[slow].SkillCondition = PrimarySkillCondition.PaceSlow;
        SkillDisplaySlots[baseline].SkillCondition = PrimarySkillCondition.PaceBaseline;
        SkillDisplaySlots[fast].SkillCondition = PrimarySkillCondition.PaceFast;
        // IsBusyWithSkill compares CurrentState with these instances, so transitions must use
        // these properties and not newly made states.
        SetPace = new PlayerSetBaseline(this);
        UseSkill = new PlayerUseSkill(this);
        Run = new PlayerRun(this);
        SkillCooldown = new PlayerSkillCooldown(this);
        Exposition = new PlayerExposition(this);
    }

    public void UpdateGear(Gear? gear)
    {
        this.gear = gear;
        UpdateSkillDisplay();
    }

    /// <summary>Shows the gear's skills in their slots. A slot for which the gear has no skill keeps its content.</summary>
    public void UpdateSkillDisplay()
    {
        // Null gear counts as a gear without skills: the loop does nothing and the slots keep what
        // they showed.
        foreach (var skill in gear?.Skills ?? [])
        {
            var slot = SlotOf(skill);
            slot.Icon.Sprite = skill.Icon;
            SkillDisplay.Show(slot.Icon, true);
            slot.SkillNameText.Text = skill.DisplayName;
            (slot.Defined, slot.SkillCondition) = (true, skill.Slot.SkillCondition);
        }
    }

    /// <summary>
    /// A condition that is not about pace gives false, so its slot is never highlighted and
    /// FindActiveSkillSlot passes over it.
    /// </summary>
    public bool CheckPrimaryCondition(PrimarySkillCondition skillCondition) => skillCondition switch
    {
        PrimarySkillCondition.PaceSlow => Pace == RunPace.Slow,
        PrimarySkillCondition.PaceBaseline => Pace == RunPace.Normal,
        PrimarySkillCondition.PaceFast => Pace == RunPace.Fast,
        _ => false,
    };

    /// <summary>The index of the slot that the current pace activates, or -1.</summary>
    public int FindActiveSkillSlot() => Array.FindIndex(SkillDisplaySlots, slot => CheckPrimaryCondition(slot.SkillCondition));

    /// <summary>Highlights the slot of the current pace; false removes the highlight.</summary>
    public void ShowActiveSkill(bool show)
    {
        // With Pace at Fast and the fast skill cooling down, only the fast slot gets a border, the
        // cooldown one. Back at Normal, that border goes, the fast slot's status icon turns
        // passive, and the baseline slot gets the active border if it is not cooling down itself.
        foreach (var slot in SkillDisplaySlots)
        {
            if (!show)
            {
                // Only the active border is taken away; a cooldown border and a status icon stay
                // as they are.
                SkillDisplay.Show(slot.ActiveBorder, false);
                continue;
            }

            var awake = CheckPrimaryCondition(slot.SkillCondition);
            SkillDisplay.Show(slot.ActiveBorder, awake && !slot.CoolingDown);
            SkillDisplay.Show(slot.CooldownBorder, awake && slot.CoolingDown);
            if (slot.CoolingDown)
                ShowStatus(slot, awake);
        }
    }

    /// <summary>
    /// Slots without a skill are skipped, so their fill stays hidden even when true is passed.
    /// </summary>
    public void ShowSkillsAvailable(bool available)
    {
        foreach (var slot in SkillDisplaySlots)
            if (slot.Defined)
                SkillDisplay.Show(slot.Fill, available);
    }

    public void ShowSkillStart(Skill skill)
    {
        var slot = SlotOf(skill);
        slot.Icon.Color = slot.SkillNameText.Color = slot.PaceSign.Color = PassiveTint;
        // Shown at once, whatever the pace. The next ShowActiveSkill call decides again from Pace,
        // so the border goes if the player has left the band, while the background stays until the
        // cooldown.
        SkillDisplay.Show(slot.ActiveBorder, true);
        SkillDisplay.Show(slot.Fill, true);
        slot.Fill.Color = skill.IconColor;
        if (slot.ActiveBackground is { } background)
            background.Color = skill.Color;
        SkillDisplay.Show(slot.ActiveBackground, true);
        slot.CoolingDown = false;
        SkillDisplay.Show(slot.StatusIcon, false);
        // The old tween must be killed before the fill is set, or it would go on writing its own
        // values over the new ones.
        slot.StopAnimation();
        slot.Fill.FillAmount = 1;
        // The tween runs one second longer than the skill: 20 seconds give a 21-second drain, so
        // about 1/21 of the fill is left when the time is up. Without a message, or with a time at
        // or above the unlimited limit, the fill stays full.
        if (SkillDetail is { MaxActiveTime: var time } && time < TimeSpan.FromSeconds(Skill.UnlimitedSkillTime))
            slot.Animate(0, time + TimeSpan.FromSeconds(1));
    }

    public void ShowCooldownSkillSlot(Skill skill)
    {
        var slot = SlotOf(skill);
        slot.Icon.Color = slot.SkillNameText.Color = IconTint;
        (slot.Fill.Color, slot.PaceSign.Color) = (CoolingTint, slot.PaceColor);
        SkillDisplay.Show(slot.ActiveBorder, false);
        SkillDisplay.Show(slot.ActiveBackground, false);
        // From here on ShowActiveSkill picks the cooldown border instead of the active one, and
        // ShownStateOf reports a cooldown.
        slot.CoolingDown = true;
        var awake = CheckPrimaryCondition(slot.SkillCondition);
        if (awake)
            SkillDisplay.Show(slot.CooldownBorder, true);
        ShowStatus(slot, awake);
        slot.StopAnimation();
        // A cooldown of 10 seconds fills over 11, so the bar is at about 10/11 when it is over.
        // The tween changes only the fill; the slot becomes ready when EndCooldown is called. With
        // no message or a zero time that happens right here, which undoes the cooldown look set
        // above.
        if (SkillDetail is { CooldownTime: var time } && time != TimeSpan.Zero)
        {
            slot.Fill.FillAmount = 0;
            slot.Animate(1, time + TimeSpan.FromSeconds(1));
        }
        else
        {
            EndCooldown(skill);
        }
    }

    /// <summary>
    /// The cooldown is tested first because Skill still refers to the skill while it cools down,
    /// and would otherwise be reported as active.
    /// </summary>
    public SkillContext.State ShownStateOf(Skill skill) =>
        SlotOf(skill).CoolingDown ? SkillContext.State.Cooldown : skill == Skill ? SkillContext.State.Active : SkillContext.State.Stopped;

    public void EndCooldown(Skill skill)
    {
        var slot = SlotOf(skill);
        slot.StopAnimation();
        (slot.Fill.FillAmount, slot.Fill.Color) = (1, PassiveTint);
        SkillDisplay.Show(slot.Fill, false);
        SkillDisplay.Show(slot.ActiveBackground, false);
        SkillDisplay.Show(slot.CooldownBorder, false);
        slot.CoolingDown = false;
        SkillDisplay.Show(slot.StatusIcon, false);
        // Marks the slot as ready without waiting for the next tick. At another pace the active
        // border is left as it was.
        if (CheckPrimaryCondition(slot.SkillCondition))
            SkillDisplay.Show(slot.ActiveBorder, true);
    }

    /// <summary>
    /// The skill's display slot is used directly as the array index, so its numeric value must lie
    /// within SkillDisplaySlots; otherwise the access throws.
    /// </summary>
    private SkillDisplay SlotOf(Skill skill) => SkillDisplaySlots[(int)skill.Slot.DisplaySlot];

    private void ShowStatus(SkillDisplay slot, bool awake)
    {
        slot.StatusIcon.Sprite = awake ? CooldownStatusActiveIcon : CooldownStatusPassiveIcon;
        SkillDisplay.Show(slot.StatusIcon, true);
    }
}
