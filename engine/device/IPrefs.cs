namespace Trailvex.Engine;

/// <summary>Small persistent settings.</summary>
public interface IPrefs
{
    int GetInt(string key, int fallback = 0);
    float GetFloat(string key, float fallback = 0);
    string? GetString(string key, string? fallback = null);

    /// <summary>Stores an int, a float or a string; any other type throws.</summary>
    void Set<T>(string key, T value);

    bool HasKey(string key);
    void Delete(string key);
}
