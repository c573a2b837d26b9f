using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>A minimal localisation table: looks texts up by key.</summary>
public class MockLocalizationController : GameController<MockLocalizationController>
{
    public KeyPairValue[] Dictionary = [];

    /// <summary>A missing key returns a conspicuous placeholder.</summary>
    public string Get(string value)
    {
        foreach (var entry in Dictionary)
            if (entry.Key == value)
                return entry.Value;
        return $"→{value}←";
    }
}
