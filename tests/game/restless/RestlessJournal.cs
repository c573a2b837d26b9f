/*
 * Collects what one seeded play does and what goes wrong in it. The constructor subscribes to the
 * log event and Dispose unsubscribes, so a journal hears messages only in between and must be
 * disposed. Steps and log messages go into one trace in the order they arrive. Errors and
 * exceptions are first held against Provoked, and those it does not account for become problems.
 * Save writes the trace, then the problems.
 */
namespace Trailvex.Game.Tests;

/// <summary>Records the steps of a <see cref="RestlessPlayer"/> and the problems that they led to, unprovoked errors in the log among them.</summary>
internal sealed class RestlessJournal : IDisposable
{
    private const int StepsShown = 15;

    private readonly int seed;
    private readonly List<string> steps = [];
    /// <summary>
    /// Holds the log messages as well as the steps; steps stays free of them, as its count numbers
    /// the steps.
    /// </summary>
    private readonly List<string> trace = [];
    private readonly SortedSet<string> panels = [];
    private readonly Dictionary<string, string> problems = [];
    private int provokedErrors;

    public RestlessJournal(int seed, ProvokedErrors provoked)
    {
        (this.seed, Provoked) = (seed, provoked);
        EngineLog.MessageLogged += OnLogged;
    }

    public int Steps => steps.Count;
    public int ReturnsHome { get; set; }
    public int Comparisons { get; set; }
    public ProvokedErrors Provoked { get; }

    /// <summary>Each distinct problem once, with the seed and the steps before its first occurrence.</summary>
    public IEnumerable<string> Problems => problems.Values;

    public string Summary =>
        $"Seed {seed}: {Steps} steps, {ReturnsHome} returns home, {Comparisons} comparisons with the service, "
        + $"{provokedErrors} provoked errors, {problems.Count} problems. Panels: {string.Join(' ', panels)}";

    public void Step(string panel, string action)
    {
        panels.Add(panel);
        Provoked.NoteStep(panel);
        steps.Add($"{Steps + 1,6} {Time.UtcNow:MM-dd HH:mm:ss.ff} [{panel}] {action}");
        trace.Add(steps[^1]);
    }

    /// <summary>
    /// The problem text alone is the key, so the same message with another stack trace is dropped.
    /// </summary>
    public void Report(string problem, string details = "") =>
        problems.TryAdd(problem, $"Seed {seed}, step {Steps}: {problem}\n{details}\nThe last steps:\n{string.Join('\n', steps.TakeLast(StepsShown))}\n");

    public void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllLines(Path.Combine(folder, $"seed-{seed}.txt"), [.. trace, .. Problems]);
    }

    public void Dispose() => EngineLog.MessageLogged -= OnLogged;

    private void OnLogged(string text, string stackTrace, LogKind kind)
    {
        trace.Add($"           {kind}: {text}");
        if (kind is not (LogKind.Error or LogKind.Exception))
            return;
        var entry = $"{text}\n{stackTrace}";
        // Asked before Covers, so a needless start is reported even if the entry would also count
        // as provoked.
        if (Provoked.FindNeedlessStart(entry) is { } call)
            Report($"The game can only start again after {call}, though it could go on.", stackTrace);
        else if (Provoked.Covers(entry))
            provokedErrors++;
        else
            Report(text, stackTrace);
    }
}
