/*
 * Appends each event as one JSON line with the player's id, and does nothing without a configured
 * file.
 */
namespace Trailvex.Server;

/// <summary>Appends clients' telemetry events to a file, if one is configured.</summary>
internal sealed class Telemetry(string? file)
{
    private const long LargestFile = 64 * 1024 * 1024;

    private readonly Lock gate = new();

    public void Add(string titlePlayerId, IReadOnlyCollection<object> events)
    {
        if (file is null)
            return;
        // Size check, creation test and append form one step, so concurrent calls can't interleave
        // between them.
        lock (gate)
        {
            if (new FileInfo(file) is { Exists: true, Length: > LargestFile })
                return;
            // Read before the append creates the file.
            var isNew = !File.Exists(file);
            File.AppendAllLines(file, events.Select(entry => BaseJsonObject.ToJson(new { Player = titlePlayerId, Event = entry })));
            if (isNew)
                OwnerOnly.Restrict(new FileInfo(file));
        }
    }
}
