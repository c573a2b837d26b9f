namespace Trailvex.Client.PlayerScreens;

/// <summary>How a craft has ended.</summary>
public enum CraftingResultState
{
    Success = 0,
    InsufficientResources = 1,
    UnexpectedCraftingResult = 2,
    Cancelled = 3,
    FatalError = 4,
}
