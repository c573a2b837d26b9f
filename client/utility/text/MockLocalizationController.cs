using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>Stands in for a translation: looks texts up by their key.</summary>
public class MockLocalizationController : GameController<MockLocalizationController>
{
    public KeyPairValue[] Dictionary = [];

    /// <summary>A key without a text stands out on the screen.</summary>
    public string Get(string value)
    {
        foreach (var entry in Dictionary)
            if (entry.Key == value)
                return entry.Value;
        return $"→{value}←";
    }
}
