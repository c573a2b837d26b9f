using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>What the run graphs have the voices say.</summary>
public sealed class RunVoiceTests : IDisposable
{
    private static readonly string[] calls = ["Call_Distance", "Call_Distance_Miles", "Call_Pace", "Call_Skill_Ready", "Call_Team_Skill"];

    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Player_Voice_Off", "Call_Team_Skill")]
    [InlineData("Team_Voice_Off", "Call_Distance Call_Pace Call_Skill_Ready")]
    public void Each_voice_has_its_own_lines_and_its_own_switch(string switchedOff, string expected)
    {
        WWiseHelper.PostEventWithoutCallback(Sound(switchedOff));
        game.Paces = new() { BaselinePaceKmh = 14, FastPaceKmh = 16, SlowPaceKmh = 12 };
        game.Host.Phone.Speed = 18;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<FTUEConfiguration>("lobbies/FirstRunAgain"));
        game.PlayUntil(() => game.Run.IsRunning);
        var frames = calls.ToDictionary(call => call, _ => 0);
        SortedSet<string> said = [];

        game.PlayUntil(() =>
        {
            // A line that is left out ends with the next frame.
            foreach (var call in calls)
            {
                frames[call] = SoundEngine.IsPlaying(Sound(call)) ? frames[call] + 1 : 0;
                if (frames[call] > 3)
                    said.Add(call);
            }

            return !game.Run.IsRunning;
        }, 1200);

        Assert.Equal(expected, string.Join(' ', said));
        Assert.Equal((1, 3), (ValueOf("Distance"), ValueOf("PaceMinutes")));
    }

    private static SoundEvent Sound(string name) => Assets.Get<SoundEvent>($"sound/events/{name}");

    private static float ValueOf(string name) => SoundEngine.GetRtpc(Assets.Get<SoundRtpc>($"sound/numbers/{name}"), WWiseHelper.WWiseObject!);
}
