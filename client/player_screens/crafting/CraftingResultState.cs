/*
 * Numbers the possible outcomes of a craft, with 0 for success.
 */
namespace Trailvex.Client.PlayerScreens;

public enum CraftingResultState
{
    Success = 0,
    InsufficientResources = 1,
    UnexpectedCraftingResult = 2,
    Cancelled = 3,
    FatalError = 4,
}
