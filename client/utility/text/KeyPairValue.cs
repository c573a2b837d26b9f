namespace Trailvex.Client.Utility;

/// <summary>A text and the key that stands for it.</summary>
public class KeyPairValue
{
    public string Key = "";
    public string Value = "";
}
