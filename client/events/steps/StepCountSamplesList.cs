using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The file of one player's step samples that the backend has not registered yet, oldest first. It holds no null element.</summary>
public sealed class StepCountSamplesList : PersistentFileBackedList<StepCountSampleSerializable>
{
    private const uint ElementLength = sizeof(int) + sizeof(long);

    /// <summary>A record with an earlier time is damaged.</summary>
    public static readonly long MinAllowedTimestamp = DateTimeOffset.UnixEpoch.ToUnixTimeSeconds();

    public StepCountSamplesList(string filePath) : base(filePath) => RemoveAll(sample => sample == null); // a damaged length can read as null

    /// <summary>The sum of all increases. A drop is a restart of the phone's counter and adds nothing. Removes invalid samples first.</summary>
    public int CollectedStepsCount
    {
        get
        {
            RemoveSamplesWithInvalidTimestamps();
            var steps = 0;
            for (var i = 1; i < Count; i++)
                steps += Math.Max(0, IncreaseAt(i));
            return steps;
        }
    }

    protected override long SerializationVersion => 0x1A2B3C4D5E6F7F8A;

    /// <summary>Removes samples from before today, from before the last registered one, and from the future.</summary>
    public void RemoveSamplesWithInvalidTimestamps()
    {
        var lastRegistered = PlayerCustomDataController.Instance.LastRegisteredStepCountTimestamp;
        var (earliest, now) = (new DateTimeOffset(lastRegistered, TimeSpan.Zero).ToUnixTimeSeconds(), Time.UtcNow.ToUnixTimeSeconds());
        RemoveAll(sample => sample!.timestamp < earliest || sample.timestamp > now);
    }

    /// <summary>The oldest samples, up to the first drop of the count.</summary>
    public List<StepCountSampleSerializable> GetFirstBatch(int maxSize) =>
        [.. this.Cast<StepCountSampleSerializable>().Take(maxSize).TakeWhile((_, i) => i == 0 || IncreaseAt(i) >= 0)];

    protected override uint GetElementLength(StepCountSampleSerializable element) => ElementLength;

    protected override bool TryReadElement(Stream stream, out StepCountSampleSerializable? element)
    {
        element = stream.ReadNextInt() is { } count and >= 0 && stream.ReadNextLong() is { } time && time >= MinAllowedTimestamp
            ? new() { stepCount = count, timestamp = time }
            : null;
        return element != null;
    }

    protected override void WriteElement(Stream stream, StepCountSampleSerializable element)
    {
        stream.WriteInt(element.stepCount);
        stream.WriteLong(element.timestamp);
    }

    private int IncreaseAt(int index) => this[index]!.stepCount - this[index - 1]!.stepCount;
}
