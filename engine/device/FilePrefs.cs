/*
 * Keeps preferences in memory and mirrors them to a JSON file. The constructor reads the file
 * once, and all getters then answer from the dictionary. Set and Delete must run on the main
 * thread; a real change marks the data as changed and schedules one delayed Save. Dispose saves at
 * once what is still waiting.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>Preferences in one JSON file. It is replaced as a whole, half a second after a change and at the end.</summary>
public sealed class FilePrefs : IPrefs, IDisposable
{
    private static readonly TimeSpan saveDelay = TimeSpan.FromSeconds(0.5);

    private readonly string path;
    /// <summary>
    /// Holds only boxed int, float and string values, which Set and Read both enforce.
    /// </summary>
    private readonly Dictionary<string, object> values;
    private bool isChanged;

    public FilePrefs(string path)
    {
        this.path = path;
        values = Read();
    }

    public IReadOnlyCollection<string> Keys => values.Keys;

    /// <summary>
    /// The stored type must match: a float gives the fallback here, whereas GetFloat also accepts
    /// an int.
    /// </summary>
    public int GetInt(string key, int fallback = 0) => values.GetValueOrDefault(key) is int value ? value : fallback;

    public float GetFloat(string key, float fallback = 0) => values.GetValueOrDefault(key) switch
    {
        float value => value,
        int value => value,
        _ => fallback,
    };

    public string? GetString(string key, string? fallback = null) => values.GetValueOrDefault(key) as string ?? fallback;

    public bool HasKey(string key) => values.ContainsKey(key);

    public void Set<T>(string key, T value)
    {
        World.RequireMainThread();
        ArgumentException.ThrowIfNullOrEmpty(key);
        if (value is not (int or float or string))
            throw new ArgumentException($"The preference {key} must be an int, a float or a text, not {value?.GetType().Name ?? "nothing"}.", nameof(value));
        // Boxed values are equal only if their types are too, so replacing the int 1 by the float
        // 1 counts as a change.
        if (value.Equals(values.GetValueOrDefault(key)))
            return;
        values[key] = value;
        SaveSoon();
    }

    public void Delete(string key)
    {
        World.RequireMainThread();
        if (values.Remove(key))
            SaveSoon();
    }

    public void Dispose() => Save();

    private void SaveSoon()
    {
        // Changes during the delay join the save that is already scheduled; they don't restart the
        // wait.
        if (isChanged)
            return;
        isChanged = true;
        Wait().Forget();

        async FrameTask Wait()
        {
            await FrameTask.Delay(saveDelay, DelayKind.Real);
            Save();
        }
    }

    private void Save()
    {
        // A delayed save that comes after Dispose finds nothing to do.
        if (!isChanged)
            return;
        isChanged = false;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // The text goes to a second file first, so a write that breaks off leaves the previous
        // preferences intact.
        var next = path + ".new";
        File.WriteAllText(next, JsonConvert.SerializeObject(new SortedDictionary<string, object>(values, StringComparer.Ordinal), Formatting.Indented));
        File.Move(next, path, overwrite: true);
    }

    private Dictionary<string, object> Read()
    {
        if (!File.Exists(path))
            return [];
        try
        {
            var found = new Dictionary<string, object>();
            // Without this setting, a text that looks like a date would become a date token and be
            // rejected below.
            using var reader = new JsonTextReader(File.OpenText(path)) { DateParseHandling = DateParseHandling.None };
            foreach (var member in JObject.Load(reader).Properties())
                found[member.Name] = member.Value.Type switch
                {
                    JTokenType.Integer => (int)member.Value,
                    JTokenType.Float => (float)member.Value,
                    JTokenType.String => (string)member.Value!,
                    _ => throw new FormatException($"{member.Name} is no preference."),
                };
            return found;
        }
        catch (Exception error) when (error is JsonException or FormatException or OverflowException)
        {
            // The reader has been disposed by now, so the file is closed and can be moved. The
            // game goes on with empty preferences.
            var aside = path + ".damaged";
            File.Move(path, aside, overwrite: true);
            EngineLog.Write(LogKind.Warning, $"The preferences were damaged and lie in {aside} now: {error.Message}");
            return [];
        }
    }
}
