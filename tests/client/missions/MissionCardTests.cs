using Trailvex.Client.Missions;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class MissionCardTests : IDisposable
{
    private readonly KitStage kit = new();
    private readonly WorldStage stage;

    public MissionCardTests() => stage = kit.World;

    public void Dispose() => kit.Dispose();

    [Fact]
    public void Cards_show_length_difficulty_gear_and_locks()
    {
        Schedule(TimeSpan.FromHours(1), "HighgateClimb", "NightPines", "OldWeirLoop", "DoorstepDash");
        stage.Push("Missions");
        Assert.Contains("Old Weir Loop\n15-30 Mins", stage.Host.Texts());
        Assert.Contains("Lv.12", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/missions");
        Assert.Empty(stage.Errors);
    }

    [Theory]
    [InlineData(2, 1, "#45D6AE")]
    [InlineData(3, 2, "#FFC42E")]
    [InlineData(4, 2, "#FFC42E")]
    [InlineData(5, 3, "#F2603A")]
    public void The_intensity_sets_icons_and_colour(int intensity, int icons, string color)
    {
        var card = stage.Host.Show<MissionAreaListItem>();
        card.Context = new() { MissionArea = new() { MissionStats = [new() { Title = "Intensity", Value = intensity }] } };
        Assert.Equal((icons, Color.Parse(color)), (card.difficultyIcons.Count(icon => icon.ActiveSelf), card.headerBgImage.Color));
    }

    [Fact]
    public void The_loading_overlay_of_a_slow_refresh_goes_with_the_screen()
    {
        Schedule(TimeSpan.FromSeconds(5), "DoorstepDash");
        stage.Push("Missions");
        stage.Backend.Hold = new TaskCompletionSource().Task;
        MissionAreasController.Instance.UpdateMissionAreasFromExpiration();
        stage.Settle();
        Assert.NotNull(SceneObject.FindAny<LoadingPV>());

        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        stage.Settle();
        Assert.Null(SceneObject.FindAny<LoadingPV>());
    }

    private void Schedule(TimeSpan validFor, params string[] areas) => stage.Backend.Answer("ListCurrentMissionAreas", new MissionAreaSchedule
    {
        CurrentMissionAreas =
        [
            .. areas.Select(area => new MissionAreaScheduleEntry
            {
                MissionArea = Assets.Get<MissionArea>($"areas/{area}"),
                NextRefreshTimeUtc = Time.UtcNow + validFor,
            }),
        ],
    });
}
