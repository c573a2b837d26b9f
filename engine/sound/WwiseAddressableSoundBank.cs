/*
 * Loads the events of a bank by language and prepares their samples. Load picks "SFX" and the
 * current language, then LoadAll gives each its own AssetLoad, which Data exposes as a handle. The
 * languages are awaited in turn, and loadState sums up the result once all have finished.
 */
namespace Trailvex.Engine;

/// <summary>The sounds that are loaded together.</summary>
public class WwiseAddressableSoundBank : Asset
{
    /// <summary>The language key of sounds that are not speech.</summary>
    public const string WithoutWords = "SFX";

    /// <summary>The bank's events by language; non-speech events are under "SFX".</summary>
    public Dictionary<string, List<AssetReference<SoundEvent>>> Languages = [];

    private readonly OrderedDictionary<string, AssetHandle<Asset>> data = [];
    private BankLoadState loadState;

    /// <summary>The load of each language, "SFX" first; its handle is not valid before it has begun.</summary>
    public IReadOnlyDictionary<string, AssetHandle<Asset>> Data
    {
        get
        {
            // True sorts above false, so descending order puts "SFX" first. TryAdd keeps handles
            // that a load has already stored.
            foreach (var language in Languages.Keys.OrderByDescending(language => language == WithoutWords))
                data.TryAdd(language, default);
            return data;
        }
    }

    public BankLoadState LoadState => loadState;

    internal void Load()
    {
        // LoadFailed passes this check, so a failed bank can be loaded again, with new handles.
        if (loadState is BankLoadState.Loading or BankLoadState.Loaded)
            return;
        loadState = BankLoadState.Loading;
        LoadAll([.. Data.Keys.Where(language => language == WithoutWords || language == SoundEngine.CurrentLanguage)]).Forget();
    }

    private async Task LoadAll(string[] languages)
    {
        // Handles for all chosen languages are stored before the first await, so they are in Data
        // when Load returns.
        var loads = languages.ToDictionary(language => language, _ => new AssetLoad<Asset>());
        foreach (var (language, load) in loads)
            data[language] = new(load);
        var hasFailed = false;
        foreach (var (language, load) in loads)
        {
            // Caught per language, so one failure does not stop the next language from loading.
            try
            {
                await LoadSounds(Languages[language], load);
                load.Succeed(this, []);
            }
            catch (Exception error)
            {
                hasFailed = true;
                EngineLog.Exception(error, this);
                load.Fail(error);
            }
        }
        loadState = hasFailed ? BankLoadState.LoadFailed : BankLoadState.Loaded;
    }

    private static async Task LoadSounds(List<AssetReference<SoundEvent>> events, AssetLoad<Asset> load)
    {
        // ToArray starts every event's load at once; the loop then awaits them in list order, so 3
        // of 4 gives 0.75.
        var sounds = events.Select(async reference => await (await reference.LoadAsync()).PrepareAsync()).ToArray();
        for (var i = 0; i < sounds.Length; i++)
        {
            await sounds[i];
            load.Progress = (i + 1f) / sounds.Length;
        }
    }
}
