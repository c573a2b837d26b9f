namespace Trailvex.Client.UI;

/// <summary>How the panel system's components and assets refer to other assets.</summary>
public enum AssetReferenceMode
{
    Direct = 0,

    /// <summary>Loaded on first use.</summary>
    Address = 1,
}
