/*
 * Checks that the voice events speak when they should and that content has a line for every name
 * they may need. The first test mutes one of two voices, plays a whole run and collects the calls
 * that were really spoken. The second needs no run: it compares the switches of skills and Raiders
 * with those of the Speak actions in the sound events.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>The voice lines that the run graphs trigger.</summary>
public sealed class RunVoiceTests : IDisposable
{
    private static readonly string[] calls = ["Call_Distance", "Call_Distance_Miles", "Call_Pace", "Call_Skill_Ready", "Call_Team_Skill", "Raider_Arrives"];

    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Player_Voice_Off", "Call_Team_Skill")]
    [InlineData("Team_Voice_Off", "Call_Distance Call_Pace Call_Skill_Ready Raider_Arrives")]
    public void Each_voice_has_its_own_lines_and_its_own_switch(string switchedOff, string expected)
    {
        WWiseHelper.PostEventWithoutCallback(Sound(switchedOff));
        game.Paces = new() { BaselinePaceKmh = 14, FastPaceKmh = 16, SlowPaceKmh = 12 };
        // The speed lies above the fast pace of 16 set just before.
        game.Host.Phone.Speed = 18;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<FTUEConfiguration>("lobbies/FirstRunAgain"));
        game.PlayUntil(() => game.Run.IsRunning);
        var frames = calls.ToDictionary(call => call, _ => 0);
        // The set sorts the names and holds each once, so the result does not depend on the order
        // or number of calls.
        SortedSet<string> said = [];

        game.PlayUntil(() =>
        {
            // An event whose line is muted ends within a second, so a longer one was spoken.
            foreach (var call in calls)
            {
                // The count covers polls in a row and falls back to 0 once the sound stops, so
                // several short muted events cannot add up to a spoken one. Five in a row are
                // needed.
                frames[call] = SoundEngine.IsPlaying(Sound(call)) ? frames[call] + 1 : 0;
                if (frames[call] > 4)
                    said.Add(call);
            }

            return !game.Run.IsRunning;
        }, 1200);

        Assert.Equal(expected, string.Join(' ', said));
        // At 18 km/h a kilometre takes 60 / 18 = 3.33 minutes, of which PaceMinutes holds the
        // whole 3.
        Assert.Equal((1, 3), (ValueOf("Distance"), ValueOf("PaceMinutes")));
    }

    [Fact]
    public void Every_skill_and_every_Raider_has_its_line()
    {
        var content = GameDataController.Instance;
        var skills = content.GetAllOfType<Skill>();

        // Only skills that a player can equip need this line; the wind-up line below is required
        // for all skills.
        AssertLines("Call_Skill_Ready", skills.Where(skill => skill.EquipableByPlayer).Select(skill => skill.NameSwitch));
        AssertLines("Raider_Winds_Up", skills.Select(skill => skill.ForecastedNameSwitch));
        AssertLines("Raider_Arrives", content.GetAllOfType<EnemyNpc>().Select(raider => raider.NameSwitch));
        AssertLines("Raider_Beaten", content.GetAllOfType<EnemyNpc>().Select(raider => raider.NameSwitch));

        // Skills and Raiders without a switch are null here and are passed over by OfType. What
        // remains after Except are switches that no Speak action of the event covers, and a
        // failure lists them.
        static void AssertLines(string sound, IEnumerable<SoundSwitch?> names) =>
            Assert.Empty(names.OfType<SoundSwitch>().Except(Sound(sound).Actions.OfType<Speak>().SelectMany(line => line.Switches)));
    }

    private static SoundEvent Sound(string name) => Assets.Get<SoundEvent>($"sound/events/{name}");

    private static float ValueOf(string name) => SoundEngine.GetRtpc(Assets.Get<SoundRtpc>($"sound/numbers/{name}"), WWiseHelper.WWiseObject!);
}
