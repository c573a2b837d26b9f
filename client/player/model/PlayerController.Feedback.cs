namespace Trailvex.Client.Player;

// The links to the feedback forms.
public partial class PlayerController
{
    private const int ExperiencedMissions = 5;
    private const int ExperiencedDays = 5;

    /// <summary>For players who are new to the game.</summary>
    [NotAuthored] public string newbieFeedbackUrl = "https://feedback.trailvex.example/first-runs";

    [NotAuthored] public string nonNewFeedbackUrl = "https://feedback.trailvex.example/runs";

    /// <summary>For runs that are counted in steps.</summary>
    [NotAuthored] public string indoorFeedbackUrl = "https://feedback.trailvex.example/indoor-runs";

    public static bool IsAccountExperienced(double missions, int NumMissionsToQualify) => (int)missions >= NumMissionsToQualify;

    public static bool IsAccountOldEnough(DateTime? created, int NumDaysToQualify) => created?.AddDays(NumDaysToQualify) <= Time.UtcNow.UtcDateTime;

    /// <summary>Opens the form that fits the player's experience.</summary>
    public async FrameTask OpenFeedbackUrl()
    {
        var profile = await LookupLocalPlayerProfile(includeBasicStatistics: true);
        var missions = profile?.PlayerStatistics?.MissionsCompleted?.All ?? 0;
        var knowsTheGame = IsAccountExperienced(missions, ExperiencedMissions) && IsAccountOldEnough(PlayerProfile?.Created, ExperiencedDays);
        Device.App.OpenUrl(knowsTheGame ? nonNewFeedbackUrl : newbieFeedbackUrl);
    }

    public FrameTask OpenFeedbackIndoorUrl()
    {
        Device.App.OpenUrl(indoorFeedbackUrl);
        return FrameTask.CompletedTask;
    }
}
