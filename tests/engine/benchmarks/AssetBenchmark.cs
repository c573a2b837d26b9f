/*
 * Measures how long an asset store takes to open a folder of 5,000 linked JSON files and to load
 * them all as Lamp objects. The files are written once; then three runs each build a new store,
 * and their results go into one table that is printed at the end. Loading goes forward only when
 * the test thread runs the next turn, so the longest single turn shows how long loading could hold
 * up a frame.
 */
using System.Diagnostics;
using System.Text;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class *Benchmark -showLiveOutput</c>.</summary>
public sealed class AssetBenchmark(ITestOutputHelper output)
{
    /// <summary>
    /// Must stay a multiple of 40, because Next, Spare and the first friend take their folder from
    /// the sum before it wraps. For i = 4999, (i + 7) % 40 is 6, and the wrapped Lamp6 does lie in
    /// folder6 only because 5000 % 40 is 0.
    /// </summary>
    private const int Count = 5000;

    [Fact(Explicit = true)]
    public void Loading_5000_files()
    {
        using var content = new ContentFolder();
        long bytes = 0;
        for (var i = 0; i < Count; i++)
        {
            var text = Text(i);
            // Adds characters, which equal UTF-8 bytes here because the text is plain ASCII.
            bytes += text.Length;
            content.Add($"folder{i % 40}/Lamp{i}.json", text);
        }

        var table =
            new StringBuilder($"{Count} files, {bytes / 1024} KB\n|                      | catalogue | all assets | one frame at most | garbage collector |\n");
        foreach (var run in new[] { "first in the process", "second", "third" })
        {
            using var turns = new Turns();
            var store = new AssetStore(content.Path);
            var pauses = GC.GetTotalPauseDuration();
            var start = Stopwatch.GetTimestamp();
            turns.Run(store.InitializeAsync().Load.Task);
            var catalogue = Stopwatch.GetElapsedTime(start);

            var all = store.LoadAllAsync<Lamp>("all").Load.Task;
            var longest = TimeSpan.Zero;
            // Turns are run one by one instead of with turns.Run, so that the slowest can be
            // picked out.
            while (!all.IsCompleted)
            {
                var turn = Stopwatch.GetTimestamp();
                turns.Next();
                longest = Stopwatch.GetElapsedTime(turn) is var time && time > longest ? time : longest;
            }
            // Still counts from before InitializeAsync, so this column includes the catalogue
            // time.
            var total = Stopwatch.GetElapsedTime(start);
            Assert.True(all.IsCompletedSuccessfully);
            table.AppendLine(
                $"| {run,-20} | {catalogue.TotalMilliseconds,6:F0} ms | {total.TotalMilliseconds,7:F0} ms | {longest.TotalMilliseconds,14:F1} ms | "
                + $"{(GC.GetTotalPauseDuration() - pauses).TotalMilliseconds,14:F0} ms |");
        }
        output.WriteLine(table.ToString());
    }

    /// <summary>
    /// With two dollar signs, single braces are plain JSON and only double braces insert a value.
    /// </summary>
    private static string Text(int i) => $$"""
        {
          "$type": "Lamp",
          "$labels": ["all"],
          "Label": "Lamp number {{i}}, which stands beside the old road and is lit by whoever comes past it first",
          "Oil": {
            "$id": "oil",
            "$type": "SumAmount",
            "Parts": [
              { "$type": "FixedAmount", "Value": {{i}} }, null,
              { "$type": "SumAmount",
                "Parts": [{ "$type": "TypedAmount<int>", "Value": 3 }, { "$type": "FixedAmount" }, { "$type": "FixedAmount", "Value": 2 }] },
              { "$type": "SumAmount", "Parts": [{ "$type": "TypedAmount<float>", "Value": 0.5 }, { "$type": "FixedAmount" }] }
            ]
          },
          "Wick": { "$ref": "oil" },
          "Next": "folder{{(i + 1) % 40}}/Lamp{{(i + 1) % Count}}",
          "Friends": ["folder{{(i + 7) % 40}}/Lamp{{(i + 7) % Count}}", null, "folder{{i * 3 % Count % 40}}/Lamp{{i * 3 % Count}}"],
          "Hours": [1, 4, 9, 16, 25, 36],
          "Prices": { "oil": 2.5, "wick": 1, "glass": 12.25 },
          "Terrain": "Road, Forest",
          "Burning": "01:30:00",
          "Color": "#FF8000FF",
          "Place": [12, 40.5],
          "Spare": "folder{{(i + 9) % 40}}/Lamp{{(i + 9) % Count}}",
          "secret": "kept"
        }
        """;
}
