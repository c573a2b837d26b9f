/*
 * Keeps a player's unsent events in a file, so that the next start can send them.
 * InitializeClientSampleFileCache reads the file and merges it into the queue, losing focus writes
 * the running batches and the queue, and a successful push strikes its events out through
 * RemoveFromCacheFile. eventsInFile lists what the file holds, using the same objects as the
 * queue, which is how pushed events are found in it. Initializing, saving on focus loss and
 * removing all begin with SetAsideEventsOfFormerPlayer, because the file that is written depends
 * on the queue's owner.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text;
using Newtonsoft.Json;
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Services;

// The per-player file that keeps unsent events for the next start.
public partial class ClientAnalyticsController
{
    /// <summary>The events that the file holds. They leave it once they are pushed, so that none is sent twice.</summary>
    private List<EventContents> eventsInFile = [];

    /// <summary>Null until the current player's file has been read.</summary>
    private CachedAnalyticsEventSamples? cachedAnalyticsSamples;

    public bool HasFocus { get; private set; }

    /// <summary>
    /// Reading uses the id that the data store holds now, while writing uses queueOwnerId. A null
    /// id is accepted and gives analytics_.kvg.
    /// </summary>
    public static string FilepathForUser => GetFilepathWithUserId(TitlePlayerId);

    private static string? TitlePlayerId => DataStore.Get<string>(AuthenticationManagementController.DataStoreTitlePlayerIdPath);

    /// <summary>Throws for an id that could lead out of the data folder: the id comes from the backend.</summary>
    public static string GetFilepathWithUserId(string? userId) => userId == null || userId.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_')
        ? Path.Combine(Device.App.DataPath, $"analytics_{userId}.kvg")
        : throw new IOException("The player's id can't be part of a file name.");

    /// <summary>
    /// A null cache, a null list and an empty list all count as empty. The attribute lets a caller
    /// use the cache without a null check once this returns false.
    /// </summary>
    public static bool IsClientSamplesNullOrEmpty([NotNullWhen(false)] CachedAnalyticsEventSamples? cache) => cache?.samples is not { Count: > 0 };

    public void InitializeClientSampleFileCache()
    {
        log.Debug(nameof(InitializeClientSampleFileCache));
        SetAsideEventsOfFormerPlayer();
        GameMaster.onApplicationFocus += ApplicationFocusChanged;
        // Gaining focus only sets the flag, so nothing is saved before the file has been read.
        ApplicationFocusChanged(true);
        // Until this assignment TrySaveUnsentEvents does nothing, so losing focus earlier can't
        // overwrite a file whose events haven't been read yet.
        cachedAnalyticsSamples = LoadClientSamplesFromFile();
        ApplyLoadedClientSamplesToEventQueue();
    }

    public void ApplicationFocusChanged(bool hasFocus)
    {
        log.Debug($"{nameof(ApplicationFocusChanged)}: HasFocus: {(hasFocus ? 'Y' : 'N')}");
        HasFocus = hasFocus;
        if (hasFocus)
            return;

        log.Debug("OnApplicationBackgrounded: saving events to cache");
        SetAsideEventsOfFormerPlayer();
        TrySaveUnsentEvents();
    }

    private void TrySaveUnsentEvents([CallerMemberName] string caller = "")
    {
        try
        {
            // Batches on their way are saved too, as their outcome is still open: if the app ends
            // now they would otherwise be lost, and if the push succeeds RemoveFromCacheFile takes
            // them out. They go first because they left the queue first.
            if (cachedAnalyticsSamples != null)
                SaveEventsToCache([.. eventsBeingPushed, .. eventQueue], cachedAnalyticsSamples);
        }
        catch (Exception e)
        {
            log.Error($"{caller}: Exception caught: ", e);
        }
    }

    private void SaveEventsToCache(List<EventContents> events, CachedAnalyticsEventSamples cachedSamples)
    {
        // An empty list leaves the file untouched. Deleting a file that has run empty is the work
        // of RemoveFromCacheFile.
        if (events.Count == 0)
        {
            log.Debug("Current analytics queue is empty. Skipping this sample.");
            return;
        }

        log.Debug(nameof(SaveEventsToCache));
        try
        {
            OverwriteClientSamplesFromEventQueue(events, cachedSamples);
        }
        catch (Exception e)
        {
            log.Warn($"{nameof(SaveEventsToCache)}: Exception caught: ", e);
        }

        WriteClientSamplesToFile(events, cachedSamples);
        log.Debug("Finished saving Client analytics");
    }

    /// <summary>Replaces the file in one step, so that a crash never leaves half of one. Without events it is deleted.</summary>
    private void WriteClientSamplesToFile(List<EventContents> events, CachedAnalyticsEventSamples cachedSamples)
    {
        // The path follows the owner of the queue, not the id in the data store, so events are
        // filed under the player they belong to even after the session has changed.
        var path = GetFilepathWithUserId(queueOwnerId);
        // The list itself is kept, not a copy, and RemoveFromCacheFile later removes entries from
        // it. A caller must not go on using it for anything else.
        eventsInFile = events;
        if (events.Count == 0)
        {
            log.Info("No Client analytics samples to write to file.");
            File.Delete(path);
            return;
        }

        var next = path + ".new";
        // LoadClientSamplesFromFile undoes these steps in reverse order: Base64, UTF-8, JSON.
        // Change both together, or existing files will be read as damaged.
        File.WriteAllText(next, Convert.ToBase64String(Encoding.UTF8.GetBytes(BaseJsonObject.ToJson(cachedSamples))));
        File.Move(next, path, overwrite: true);
        log.Info($"Successfully wrote {cachedSamples.samples.Count} in-memory Client analytics events to local file.");
    }

    private void RemoveFromCacheFile(List<EventContents> pushed)
    {
        SetAsideEventsOfFormerPlayer();
        // When the file holds none of the pushed events, the disk isn't touched. Otherwise, with
        // A, B and C in the file and A and B pushed, the file is rewritten with C alone; once C is
        // pushed too, the list is empty and the file is deleted.
        if (eventsInFile.RemoveAll(pushed.Contains) == 0)
            return;

        try
        {
            // A separate cache object is used because cachedAnalyticsSamples follows the waiting
            // queue, not the file.
            var remaining = new CachedAnalyticsEventSamples();
            OverwriteClientSamplesFromEventQueue(eventsInFile, remaining);
            WriteClientSamplesToFile(eventsInFile, remaining);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Warn("Failed to remove pushed events from the Client analytics data file.", e);
        }
    }

    /// <summary>An empty cache when the file is missing or damaged.</summary>
    private static CachedAnalyticsEventSamples LoadClientSamplesFromFile()
    {
        try
        {
            // The path is asked for inside the try because it throws for an id that is unfit for a
            // file name. That case also ends with an empty cache.
            if (!File.Exists(FilepathForUser))
            {
                log.Info("No Client analytics data file found.");
                return new();
            }

            log.Info(nameof(LoadClientSamplesFromFile));
            var json = Encoding.UTF8.GetString(Convert.FromBase64String(File.ReadAllText(FilepathForUser)));
            // Valid JSON without a list is treated like a damaged file: the exception is caught
            // just below.
            if (BaseJsonObject.FromJson<CachedAnalyticsEventSamples>(json) is not { samples: not null } cache)
                throw new JsonException("The file holds no list of samples.");

            RemoveSamplesWithInvalidTimestamps(cache);
            return cache;
        }
        catch (Exception e)
        {
            log.Warn("Client analytics samples scratch file contents could not be loaded due to error parsing file contents.", e);
            return new();
        }
    }

    /// <summary>
    /// With the clock at 1000, timestamps -1 and 1001 go, while 0 and 1000 stay. A null sample
    /// passes, since comparing null gives false, and is dropped later when no event can be made
    /// from it. The bounds also keep out values that FromUnixTimeSeconds would throw on.
    /// </summary>
    private static void RemoveSamplesWithInvalidTimestamps(CachedAnalyticsEventSamples cache) =>
        cache.samples.RemoveAll(sample => sample?.Timestamp < 0 || sample?.Timestamp > Time.UtcNow.ToUnixTimeSeconds());

    private void ApplyLoadedClientSamplesToEventQueue()
    {
        if (IsClientSamplesNullOrEmpty(cachedAnalyticsSamples))
        {
            log.Info("No Client analytics samples to load from file.");
            return;
        }

        log.Info($"{nameof(ApplyLoadedClientSamplesToEventQueue)}: Creating events for num samples: {cachedAnalyticsSamples.samples.Count}");
        OverwriteEventQueueFromClientSamples(cachedAnalyticsSamples);
    }

    /// <summary>Puts the file's events before the queued ones. After a restart some of them are still in memory: those are not repeated.</summary>
    private void OverwriteEventQueueFromClientSamples(CachedAnalyticsEventSamples cachedSamples)
    {
        // With A and B in the file, A being pushed and B and C queued, eventsInFile becomes A, B
        // and the queue becomes B, C. A is left out of the queue because its push is still
        // running.
        List<EventContents> inMemory = [.. eventsBeingPushed, .. eventQueue];
        eventsInFile = [];
        foreach (var sample in cachedSamples.samples)
        {
            // Samples are records and compare by name, payload and whole second. On a match the
            // object already in memory is reused, so that a later push of it is recognised in
            // eventsInFile.
            if ((inMemory.Find(known => CreateAnalyticSampleFromEventContents(known) == sample) ?? CreateEventContentsFromSample(sample)) is not { } restored)
                continue;

            // A matched event is used up, so two equal samples pair with two different events
            // instead of the same one twice.
            inMemory.Remove(restored);
            eventsInFile.Add(restored);
        }

        List<EventContents> waiting = [.. eventsInFile.Union(eventQueue).Except(eventsBeingPushed)];
        eventQueue.Clear();
        waiting.ForEach(eventQueue.Enqueue);
    }

    /// <summary>
    /// Null events are logged and left out. The new list is assigned only when it is complete, and
    /// the source of events isn't changed.
    /// </summary>
    private static void OverwriteClientSamplesFromEventQueue(IEnumerable<EventContents> events, CachedAnalyticsEventSamples cachedSamples) =>
        cachedSamples.samples = [.. events.Select(CreateAnalyticSampleFromEventContents).OfType<AnalyticsEventSampleSerializable>()];

    private static void CreateAndAddClientSampleFromEventContents(EventContents contents, CachedAnalyticsEventSamples cachedSamples) =>
        cachedSamples.samples.Add(CreateAnalyticSampleFromEventContents(contents)!);

    private static AnalyticsEventSampleSerializable? CreateAnalyticSampleFromEventContents(EventContents? contents)
    {
        if (contents == null)
        {
            log.Warn($"{nameof(CreateAnalyticSampleFromEventContents)}: Cannot create event sample from null contents def");
            return null;
        }

        // The ticks are taken as UTC whatever the kind of the date, and fractions of a second are
        // lost. An event without a timestamp gets tick zero, which is a negative Unix time, so the
        // next load discards it as invalid.
        var time = new DateTimeOffset(contents.OriginalTimestamp.GetValueOrDefault().Ticks, TimeSpan.Zero);
        return new(contents.Name, contents.PayloadJSON, time.ToUnixTimeSeconds());
    }

    private static EventContents? CreateEventContentsFromSample(AnalyticsEventSampleSerializable? sample)
    {
        if (sample == null)
        {
            log.Warn($"{nameof(CreateEventContentsFromSample)}: Cannot create event from null sample");
            return null;
        }

        // The namespace isn't stored in the file and is filled in from the constant. A blank
        // payload becomes an empty JSON object.
        return new()
        {
            EventNamespace = EventNamespace,
            Name = sample.EventName,
            PayloadJSON = string.IsNullOrWhiteSpace(sample.EventPayloadJSON) ? "{}" : sample.EventPayloadJSON,
            OriginalTimestamp = DateTimeOffset.FromUnixTimeSeconds(sample.Timestamp).UtcDateTime,
        };
    }
}
