using Trailvex.Client.Player;

namespace Trailvex.Client.Store;

// What the player has been through is kept with the user data.
public partial class TutorialController
{
    /// <summary>Raised once for each tutorial that is new to the player's list.</summary>
    [NotAuthored] public Action<Tutorial>? TutorialCompleted;

    public bool IsCompleted(Tutorial? tutorial)
    {
        if (tutorial != null)
            return Completed.Contains(tutorial);
        log.Error("Cannot evaluate a null tutorial for completion");
        return false;
    }

    public bool IsTutorialActive(Tutorial? tutorial) => tutorial == CurrentActive;

    public void MarkAsCompleted(params Tutorial[] tutorials)
    {
        CurrentActive = null;
        foreach (var tutorial in tutorials)
        {
            if (Completed.Contains(tutorial))
            {
                log.Warn($"Tutorial {tutorial.Name} is already completed, ignoring");
                continue;
            }

            Completed.Add(tutorial);
            TutorialCompleted?.Invoke(tutorial);
        }

        PlayerCustomDataController.Instance.MarkTutorialsChanged();
    }

    private static List<Tutorial> Completed => PlayerCustomDataController.Instance.CompletedTutorials ??= [];
}
