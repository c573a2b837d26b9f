/*
 * Turns the stored text of two user data keys into live collections and writes the tutorials back.
 * SetupCollections needs the user data, so its bootstrapping operation runs in the phase after the
 * one that fetches it.
 */
using Newtonsoft.Json;
using Trailvex.Client.Host;
using Trailvex.Client.Store;

namespace Trailvex.Client.Player;

// The keys that hold more than one value: their owners change the collections in place and write them back.
public partial class PlayerCustomDataController
{
    private const char TutorialSeparator = ',';

    public List<Tutorial>? CompletedTutorials { get; set; }

    /// <summary>By item id.</summary>
    public Dictionary<string, StockLimitDetails>? StorePurchaseHistory { get; set; }

    public void SetupCollections()
    {
        if (CurrentUserData == null)
            throw new UnhandledGameStateException("Cannot setup collections since we never received user data!");

        // Missing or empty text must skip Split, which would return one empty name. Names that
        // match no tutorial are dropped by OfType.
        var names = GetCurrentUserData(nameof(CompletedTutorials)) is { Length: > 0 } text ? text.Split(TutorialSeparator) : [];
        CompletedTutorials = [.. names.Select(TutorialController.Instance.GetTutorialByName).OfType<Tutorial>()];
        StorePurchaseHistory = GetCurrentUserData(nameof(StorePurchaseHistory), ReadPurchaseHistory, []);
    }

    /// <summary>
    /// Call this after changing CompletedTutorials: it saves the whole list as one comma-separated
    /// value and doesn't wait for the backend.
    /// </summary>
    public void MarkTutorialsChanged() =>
        UpdateUserData(nameof(CompletedTutorials), string.Join(TutorialSeparator, (CompletedTutorials ?? []).Select(tutorial => tutorial.Name))).Forget();

    private FrameTask SetupCollectionsAsync()
    {
        SetupCollections();
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// Unreadable JSON gives an empty history, so that bad stored text doesn't stop
    /// SetupCollections.
    /// </summary>
    private static Dictionary<string, StockLimitDetails> ReadPurchaseHistory(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, StockLimitDetails>>(text) ?? [];
        }
        catch (JsonException e)
        {
            log.Error("The player's purchase history can't be read. Starting a new one.", e);
            return [];
        }
    }
}
