/*
 * Switches between tab contents that lie in the same place, and shows the progress towards the
 * next checkpoint. A change comes either from the player, through OnTabChosen, or from
 * ShouldShowCollectionTabInPlaceOfSkill; both paths end in SetTab, which cross-fades the contents,
 * and both store the tab's name. SetTab relies on currentTab naming the visible tab, and on the
 * layout having filled the tabs array before the first switch.
 */
using System.Globalization;
using Trailvex.Client.Datastore;

namespace Trailvex.Client.RunScreens;

// The skill, team and checkpoint tabs. The checkpoint tab replaces the skill tab during a collection objective.
public partial class ActiveRunBattlePV
{
    internal const string SkillTabName = "skillview";
    internal const string TeamTabName = "teamview";
    internal const string CollectionTabName = "checkpointview";
    private const int SkillTab = 0;
    private const int TeamTab = 1;
    private const int CollectionTab = 2;
    private const float FadeSeconds = 0.1f;

    /// <summary>In kilometres.</summary>
    internal const float DistanceBetweenCoins = 0.05f;

    /// <summary>The tabs' contents, by tab index.</summary>
    internal CanvasGroup[] tabs = [];

    internal SceneObject TabSection = null!;
    internal Toggle CollectionToggle = null!;
    internal Toggle SkillToggle = null!;
    internal Toggle TeamToggle = null!;

    internal Slider DistanceRemainingSlider = null!;
    internal Label DistanceRemainingLabel = null!;
    internal Label NextCheckpointLabel = null!;
    internal Image DistanceGoalIcon = null!;

    private int currentTab;

    public bool ShouldShowCollectionTabInPlaceOfSkill
    {
        get;
        set
        {
            // The tabs move only on a real change, but the distance is reset on every assignment.
            // Setting true twice in a row thus returns the label to 0M/50M without taking the
            // player off the team tab.
            if (field != value)
            {
                field = value;
                OnShouldShowCollectionTab(value);
            }

            ResetDistanceRemaining(DistanceBetweenCoins);
        }
    }

    /// <summary>False on the team tab, whose rows already show the teammates' skills.</summary>
    internal bool ShowsTeammateIcons => currentTab != TeamTab;

    /// <param name="tabIndex">0 skills, 1 team, 2 checkpoint.</param>
    public void SetTab(int tabIndex)
    {
        if (tabIndex == currentTab)
            return;
        // The old tab has to fade out before currentTab changes. The icons come last because
        // ShowsTeammateIcons reads the new value.
        Fade(tabs[currentTab], false);
        currentTab = tabIndex;
        Fade(tabs[currentTab], true);
        PartyDashboard.teammate1SkillIcon.Toggle(ShowsTeammateIcons);
        PartyDashboard.teammate2SkillIcon.Toggle(ShowsTeammateIcons);
    }

    public void OnShouldShowCollectionTab(bool value)
    {
        var output = value ? CollectionTabName : SkillTabName;
        log.Info($"{nameof(OnShouldShowCollectionTab)}: value = {value}, output = {output}");
        SkillToggle.SceneObject.SetActive(!value);
        // Setting the toggles without notification keeps them from reporting a choice of the
        // player. The team toggle is cleared as well, because this switch also takes the player
        // off the team tab.
        SkillToggle.SetIsOnWithoutNotify(!value);
        CollectionToggle.SceneObject.SetActive(value);
        CollectionToggle.SetIsOnWithoutNotify(value);
        TeamToggle.SetIsOnWithoutNotify(false);
        SetTab(value ? CollectionTab : SkillTab);
        DataStore.Set(DataPaths.ActiveTabDatastorePath, output);
    }

    public void ToggleCollectionTab() => ShouldShowCollectionTabInPlaceOfSkill = !ShouldShowCollectionTabInPlaceOfSkill;

    /// <param name="distanceBetweenCoins">In kilometres.</param>
    public void ResetDistanceRemaining(float distanceBetweenCoins)
    {
        DistanceRemainingLabel.Text = $"0M/{Meters(distanceBetweenCoins, "0")}M";
        DistanceRemainingSlider.Value = 0;
    }

    /// <param name="distanceBetweenCoins">In kilometres.</param>
    public void TrySetDistanceRemaining(ObjectiveCheckpointProgressDetail detail, float distanceBetweenCoins)
    {
        // The progress amount is in kilometres too: 0.0123 with a distance of 0.05 reads
        // 12.3M/50M.
        var text = $"{Meters(detail.ProgressAmount, "0.0")}M/{Meters(distanceBetweenCoins, "0")}M";
        // Comparing the text as well catches a changed amount or distance whose progress value is
        // the same.
        if (!NeedsUpdate(detail.Progress) && DistanceRemainingLabel.Text == text)
            return;
        DistanceRemainingSlider.Value = detail.Progress;
        DistanceRemainingLabel.Text = text;
    }

    public bool NeedsUpdate(float newValue) => newValue != DistanceRemainingSlider.Value;

    public void SetDistanceGoalIcon(Sprite? icon) => DistanceGoalIcon.Sprite = icon;

    /// <summary>Switches the tab and stores its name, from which the mission info screen picks its page.</summary>
    private void OnTabChosen(int tabIndex)
    {
        SetTab(tabIndex);
        DataStore.Set(DataPaths.ActiveTabDatastorePath, tabIndex switch { TeamTab => TeamTabName, CollectionTab => CollectionTabName, _ => SkillTabName });
    }

    private static void Fade(CanvasGroup tab, bool shown)
    {
        // Touches are switched at once rather than after the fade, so the outgoing tab can't catch
        // those meant for the tab in the same place.
        tab.BlocksRaycasts = shown;
        tab.TweenAlpha(shown ? 1 : 0, FadeSeconds);
    }

    /// <summary>
    /// The invariant culture keeps the decimal point the same whatever the device's language.
    /// </summary>
    private static string Meters(float kilometers, string format) => (kilometers * 1000).ToString(format, CultureInfo.InvariantCulture);
}
