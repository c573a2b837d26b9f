namespace Trailvex.Client.Store;

// The completed tutorials, which are kept with the player's user data.
public partial class TutorialController
{
    /// <summary>Raised once for each tutorial that <see cref="MarkAsCompleted(Tutorial)"/> or its array form adds to the player's list.</summary>
    [NotAuthored] public Action<Tutorial>? TutorialCompleted;

    private List<Tutorial> Completed => playerCustomDataController.CompletedTutorials ??= [];

    public bool IsCompleted(Tutorial? tutorial)
    {
        if (tutorial != null)
            return Completed.Contains(tutorial);
        log.Error("Cannot evaluate a null tutorial for completion");
        return false;
    }

    public bool IsNotCompleted(Tutorial? tutorial) => !IsCompleted(tutorial);

    public void MarkAsCompleted(Tutorial tutorial)
    {
        CurrentActive = null;
        if (!TryAddCompleted(tutorial))
            log.Warn($"Tutorial {tutorial.Name} is already completed");
        playerCustomDataController.MarkTutorialsChanged();
    }

    /// <summary>Skips null entries, and saves once.</summary>
    public void MarkAsCompleted(params Tutorial?[] tutorials)
    {
        CurrentActive = null;
        foreach (var tutorial in tutorials.OfType<Tutorial>())
        {
            if (!TryAddCompleted(tutorial))
                log.Warn($"Tutorial {tutorial.Name} is already completed, ignoring");
        }

        playerCustomDataController.MarkTutorialsChanged();
    }

    public void MarkAsUncomplete(Tutorial? tutorial)
    {
        if (tutorial == null)
            log.Warn("Cannot uncomplete a null tutorial!");
        else if (Completed.Remove(tutorial))
            playerCustomDataController.MarkTutorialsChanged();
        else
            log.Warn("Tutorial was never completed in the first place!");
    }

    public void MarkCompletedByName(string? name)
    {
        if (string.IsNullOrWhiteSpace(name))
            log.Error("string is empty, null, or just whitespace!");
        else if (GetTutorialByName(name) is { } tutorial)
            MarkAsCompleted(tutorial);
        else
            log.Error($"string: {name} is not found in any tutorials!");
    }

    /// <summary>Clears all completions, without waiting for the tutorials to load.</summary>
    public void MarkAllAsUncompleted() => MarkAll(asCompleted: false).Forget();

    /// <summary>
    /// Closes the tutorial panel and completes all tutorials, without waiting for them to load. Doesn't raise <see cref="TutorialCompleted"/>.
    /// </summary>
    public void MarkAllAsCompleted()
    {
        CurrentActive = null;
        if (TutorialStack?.CurrentTopPanel != null)
            TutorialStack.Pop();
        MarkAll(asCompleted: true).Forget();
    }

    private async FrameTask MarkAll(bool asCompleted)
    {
        if (tutorials == null)
            await LoadTutorials();
        Completed.Clear();
        if (asCompleted)
            Completed.AddRange(tutorials!);
        playerCustomDataController.MarkTutorialsChanged();
    }

    private bool TryAddCompleted(Tutorial tutorial)
    {
        if (Completed.Contains(tutorial))
            return false;
        Completed.Add(tutorial);
        TutorialCompleted?.Invoke(tutorial);
        return true;
    }
}
