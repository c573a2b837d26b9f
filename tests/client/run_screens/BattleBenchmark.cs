/*
 * Times 900 frames of a fight, each covering an occasional hit, one game step and one draw. The
 * stage is set up before the clock starts, and sorting the times afterwards lets the median and
 * the 95 % value be read by index. The benchmark fails when that 95 % value reaches 16 ms.
 */
using System.Diagnostics;
using MessageType = OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage.MessageType;

namespace Trailvex.Client.Tests;

/// <summary>Run with <c>-explicit only -class *BattleBenchmark -showLiveOutput</c>.</summary>
public sealed class BattleBenchmark(ITestOutputHelper output)
{
    private const int Frames = 900;

    /// <summary>Measures whole frames of a fight, with needle, skills, hits, health and texts, drawn without OpenGL.</summary>
    [Fact(Explicit = true)]
    public void Frames_of_a_fight()
    {
        using var battle = new BattleStage();
        var host = battle.Game.Host;
        battle.Tell<EnemyObjectiveDetail>("Bramblehog");
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        battle.TellSkill(RunGame.PlayerId, "GaleKick", MessageType.OnSkillStart);
        var times = new List<double>();
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            if (frame % 30 == 0)
                Hit(frame / 30);
            // Swings the speed between 5 and 13, once in about 314 frames, so the needle keeps
            // moving.
            host.Phone.Speed = 9 + 4 * MathF.Sin(frame * 0.02f);
            host.Step(1 / 60f);
            host.Draw();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        times.Sort();
        output.WriteLine($"{Frames} frames: median {times[Frames / 2]:F1} ms, 95 % {times[Frames * 95 / 100]:F1} ms, longest {times[^1]:F1} ms");
        Assert.True(times[Frames * 95 / 100] < 16);
    }

    /// <summary>
    /// The last hit is number 29: 74 seconds, team health 110, enemy health 55. Both healths would
    /// reach 0 at number 40, which is frame 1200, so more frames need smaller steps.
    /// </summary>
    private static void Hit(int number) => RunGame.Receive(new BattleRunStatusDetail
    {
        RunLength = TimeSpan.FromMinutes(20),
        TimeElapsed = TimeSpan.FromSeconds(60 + number / 2),
        TeamHealth = 400 - 10 * number,
        TeamMaxHealth = 400,
        EnemyHealth = 200 - 5 * number,
        EnemyStartingHealth = 200,
        EnemyObjectiveId = Assets.Get<BaseObjective>("objectives/Bramblehog").Id,
    });
}
