using System.Globalization;
using System.Runtime.CompilerServices;
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// One property for each user data key, named after it. Setters don't wait for the backend.
public partial class PlayerCustomDataController
{
    private const string TimestampFormat = "yyyyMMddHHmmssFFFFFFF";

    /// <summary>The match to come back to, or whose rewards are still to be shown. Emptying it takes the player out of a match that is still running.</summary>
    public string LastMatchID { get => GetCurrentUserData(nameof(LastMatchID)) ?? ""; set => Set(value); }

    /// <summary>In UTC; <see cref="DateTime.MinValue"/> when there is no such match.</summary>
    public DateTime LastMatchEstimatedEndTimestamp { get => GetTime() ?? DateTime.MinValue; set => SetTime(value); }

    /// <summary>In UTC, and of today: older samples no longer count.</summary>
    public DateTime LastRegisteredStepCountTimestamp
    {
        get
        {
            var now = Time.UtcNow.UtcDateTime;
            return GetTime() is { } time && time >= now.Date && time <= now ? time : now.Date;
        }
        set => SetTime(value);
    }

    /// <summary>The player's choice; null before the first, or when it no longer exists.</summary>
    public MissionArea? SelectedMissionArea
    {
        get => GetCurrentUserData(nameof(SelectedMissionArea), GameDataController.Instance.Get<MissionArea>, null);
        set => Set(value?.Id);
    }

    public bool HasSeenSkillFAQ { get => GetFlag(); set => SetFlag(value); }
    public bool HasSeenHomeFAQ { get => GetFlag(); set => SetFlag(value); }
    public bool HasSeenGearFAQ { get => GetFlag(); set => SetFlag(value); }
    public bool HasSeenRegistrationPrompt { get => GetFlag(); set => SetFlag(value); }
    public bool HasSeenStepsTabFirstTime { get => GetFlag(); set => SetFlag(value); }

    /// <summary>Set by the anti-cheat check when a run is implausibly fast or slow.</summary>
    public bool SuspiciousActivityDetected { get => GetFlag(); set => SetFlag(value); }

    public bool MapBasicTutorialSeen { get => GetFlag(); set => SetFlag(value); }
    public bool MapPulsesTutorialSeen { get => GetFlag(); set => SetFlag(value); }

    /// <summary>When true, runs are measured by steps instead of GPS.</summary>
    public bool EnableIndoorMode { get => GetFlag(); set => SetFlag(value); }

    private void Set(string? value, [CallerMemberName] string key = "") => UpdateUserData(key, value).Forget();

    private bool GetFlag([CallerMemberName] string key = "") => GetCurrentUserData(key, bool.Parse, false);
    private void SetFlag(bool value, [CallerMemberName] string key = "") => Set($"{value}", key);

    private DateTime? GetTime([CallerMemberName] string key = "") => DateTime.TryParseExact(
        GetCurrentUserData(key), TimestampFormat, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            ? time
            : null;

    private void SetTime(DateTime value, [CallerMemberName] string key = "") =>
        Set((value.Kind == DateTimeKind.Local ? value.ToUniversalTime() : value).ToString(TimestampFormat, CultureInfo.InvariantCulture), key);
}
